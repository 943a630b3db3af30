/*
 * Draws one footer button in one of two forms, depending on whether it has a tab to go to. A tab
 * has a small icon and a line that is coloured while it is open; a launcher has a larger icon on a
 * raised, rounded ground and no line. Configured pictures take precedence over the drawn icon.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { FooterIcon } from './FooterIcon';
import type { FooterButton } from './footerButtons';

type Props = FooterButton & { isActive: boolean; onPress: () => void; disabled?: boolean };

/** One button of the footer: icon, title, and a line under the tab that is shown. */
export function TabElement({ index, title, navigateTo, icon, remote, isActive, onPress, disabled }: Props) {
  // Also settles what is read aloud: a launcher is a plain button and has no selected state, as it
  // never becomes the open tab.
  const isTab = !!navigateTo;
  return (
    <Pressable
      {...setTestIdPlatform(`main-tab-${index + 1}`, title)}
      role={isTab ? 'tab' : 'button'}
      aria-selected={isTab ? isActive : undefined}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, !isTab && styles.launcher, pressed && styles.pressed]}
    >
      {remote ? (
        <Picture uri={isActive ? remote.active : remote.plain} style={styles.remote} contentFit="contain" />
      ) : (
        <FooterIcon name={icon} isActive={isActive} size={isTab ? undefined : 34} />
      )}
      <CardText
        weight={isTab ? 'regular' : 'bold'}
        size={10.5}
        color="#333333"
        lines={1}
        style={[styles.title, !isTab && styles.launcherTitle]}
      >
        {title}
      </CardText>
      {isTab ? <View style={[styles.line, isActive && styles.activeLine]} /> : null}
    </Pressable>
  );
}

/**
 * The launcher is 60 high with a top margin of -14.5, which leaves 45.5, the height of a tab. It
 * rises above the bar without making it taller. The line is placed absolutely, so it takes no room
 * from icon and title.
 */
const styles = StyleSheet.create({
  button: { flex: 1, height: 45.5, alignItems: 'center', justifyContent: 'center' },
  launcher: {
    flexGrow: 0,
    flexBasis: 74,
    height: 60,
    marginTop: -14.5,
    borderRadius: 35,
    backgroundColor: '#F9F5F5',
    boxShadow: '0 -2px 4px rgba(0, 0, 0, 0.1)',
  },
  pressed: { opacity: 0.6 },
  remote: { width: 28.5, height: 21.5 },
  // If the last title were wider than its tab, a browser would push the whole page aside.
  title: { alignSelf: 'stretch', marginTop: 2, textAlign: 'center' },
  launcherTitle: { marginTop: 0 },
  line: { position: 'absolute', bottom: 0, width: 40, height: 3 },
  activeLine: { backgroundColor: '#C23A2B' },
});
