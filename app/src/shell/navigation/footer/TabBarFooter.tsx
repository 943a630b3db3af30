import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store/hooks';
import { colors } from '@/ui/theme/LegacyTheme';
import type { MainTabbarParams } from '../rootStackParams';
import { ClubUpgradeTooltip } from './ClubUpgradeTooltip';
import { footerButtons } from './footerButtons';
import { reportTabPress } from './reportTabPress';
import { TabElement } from './TabElement';

type Props = BottomTabBarProps & { tabbarParams: MainTabbarParams };

export function TabBarFooter({ state, navigation, tabbarParams }: Props) {
  const { bottom } = useSafeAreaInsets();
  const attributes = useAppSelector(({ allHMSData }) => allHMSData.attributes);
  const [routeNames] = useState(() => state.routes.map(({ name }) => name));
  const activeRoute = state.routes[state.index]?.name;
  const buttons = footerButtons({ routeNames, attributes, tabbarParams });

  return (
    <View style={[styles.footer, { paddingBottom: bottom }]}>
      <ClubUpgradeTooltip />
      {buttons.map((button) => (
        <TabElement
          key={button.title}
          {...button}
          isActive={button.navigateTo === activeRoute}
          onPress={() => {
            reportTabPress(button.navigateTo);
            navigation.navigate(button.navigateTo);
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    backgroundColor: colors.bgWhite,
    shadowColor: colors.shadowBlack,
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.12,
    shadowRadius: 5.5,
    elevation: 12,
  },
});
