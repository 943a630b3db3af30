import { getHeaderTitle } from '@react-navigation/elements';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBackButton } from '@/ui/common/HeaderBackButton';
import { HeaderBackground } from '@/ui/common/HeaderBackground';
import { colors } from '@/ui/theme/LegacyTheme';

const HEADER_HEIGHT = 56;

/** The one header of the stack: the back arrow, a title or what stands for it, and the route's right side. */
export function RootHeader({ back, navigation, options, route }: NativeStackHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { headerLeft, headerRight, headerTitle, headerTitleAlign } = options;
  const canGoBack = !!back;
  const common = { tintColor: colors.textWhite, canGoBack };
  const title = getHeaderTitle(options, '');
  const isCentred = headerTitleAlign !== 'left';
  return (
    <View style={{ paddingTop: top }}>
      <HeaderBackground />
      <View style={styles.bar}>
        <View style={styles.left}>
          {headerLeft?.(common) ??
            (canGoBack ? <HeaderBackButton onClickHandler={navigation.goBack} /> : null)}
        </View>
        {typeof headerTitle === 'function' ? (
          headerTitle({ children: title, tintColor: colors.textWhite })
        ) : (
          <Text numberOfLines={1} style={[styles.title, isCentred && styles.centred]} key={route.key}>
            {title}
          </Text>
        )}
        <View style={styles.right}>{headerRight?.(common)}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  left: { minWidth: 15 },
  title: { flex: 1, marginHorizontal: 12, fontSize: 15, fontWeight: 'bold', color: colors.textWhite },
  centred: { textAlign: 'center' },
  right: { minWidth: 15, alignItems: 'flex-end' },
});
