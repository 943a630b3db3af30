import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { FooterIcon } from './FooterIcon';
import type { FooterButton } from './footerButtons';

type Props = FooterButton & { isActive: boolean; onPress: () => void; disabled?: boolean };

/** One button of the footer: icon, title, and a line under the tab that is shown. */
export function TabElement({ index, title, icon, remote, isActive, onPress, disabled }: Props) {
  return (
    <Pressable
      {...setTestIdPlatform(`main-tab-${index + 1}`, title)}
      role="tab"
      aria-selected={isActive}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {remote ? (
        <Image source={isActive ? remote.active : remote.plain} style={styles.remote} contentFit="contain" />
      ) : (
        <FooterIcon name={icon} isActive={isActive} />
      )}
      <Text style={styles.title}>{title}</Text>
      <View style={[styles.line, isActive && styles.activeLine]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, height: 45.5, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  remote: { width: 28.5, height: 21.5 },
  title: {
    width: 110,
    marginTop: 2,
    fontSize: 10.5,
    fontWeight: '300',
    textAlign: 'center',
    color: '#333333',
  },
  line: { position: 'absolute', bottom: 0, width: 40, height: 3 },
  activeLine: { backgroundColor: '#C23A2B' },
});
