/*
 * Builds the native stack from the rootRoutes table, with the tab bar as a screen of its own and
 * one shared header for the rest of the options to fill. First screen, tab bar parameters and
 * title alignment are each worked out once in a useState initialiser, so later store changes do
 * not disturb a stack in use. The navigator's layout passes its state to RouteFollower, which
 * thereby learns of each move.
 */
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { type ComponentType, useState } from 'react';
import { HeaderRight } from '@/components/Header/HeaderRight';
import { SplitTest } from '@/core/featureData/SplitTest';
import { isAndroid } from '@/core/platformName';
import { useAppSelector } from '@/core/store/hooks';
import { colors } from '@/ui/theme/LegacyTheme';
import { MainTabbar } from './MainTabbar';
import { RootHeader } from './RootHeader';
import { RouteFollower } from './RouteFollower';
import { type Route, rootRoutes } from './rootRoutes';
import type { MainTabbarParams, RootRoute, RootStackParams } from './rootStackParams';
import { edgeToEdge, screenLayout } from './screenLayout';

const Stack = createNativeStackNavigator<RootStackParams>();

/**
 * A route's own isLeftAligned wins over the general setting, even when it is false: false with a
 * general true gives "center". The headerRight key is added only to blank the right side;
 * otherwise it is left out, so that the navigator's default still applies.
 */
function headerOptions(header: Route['header'] = {}, isLeftAligned: boolean): NativeStackNavigationOptions {
  return {
    title: header.title ?? '',
    headerShown: !header.isHidden,
    headerTitleAlign: (header.isLeftAligned ?? isLeftAligned) ? 'left' : 'center',
    ...(header.hasNoRightSide && { headerRight: () => null }),
  };
}

/** What the tab bar is told by the configuration; fixed when the stack is built. */
function useTabbarParams(): MainTabbarParams {
  // The configuration may lack any of these levels; the parameters are then undefined instead of
  // an error.
  const appConfigs = useAppSelector(({ root }) => root.configData.zkData?.appConfigs);
  const [params] = useState(() => {
    const { videoTabIcon, videoTabIconActive, videoTabIconInactive, showLeagueIconInBottomBar } =
      appConfigs ?? {};
    const { promotionsText, promotionsImgUrl } = appConfigs?.doubleYourWinnings?.matchLobby ?? {};
    return {
      videoTabIcon,
      videoTabIconActive,
      videoTabIconInactive,
      showLeagueIconInBottomBar,
      promotionsText,
      promotionsImgUrl,
    };
  });
  return params;
}

/** The hub can open the client for its second game. */
function useFirstScreen() {
  const app = useAppSelector(({ root }) => root.currAppShownViaHV);
  // Only "carrom" on Android begins in CarromLobby, and the stack then holds no tab bar beneath
  // it. "carrom" on another platform begins with the tab bar.
  const [first] = useState<RootRoute | 'MainTabbar'>(() =>
    app === 'carrom' && isAndroid() ? 'CarromLobby' : 'MainTabbar',
  );
  return first;
}

/** The whole logged-in client: the tab bar first, every other screen pushed over it. */
export function RootStack() {
  // Read once, so titles cannot change sides while the stack is mounted.
  const [isLeftAligned] = useState(() => SplitTest.showPerksOrCoinsInfo());
  const tabbarParams = useTabbarParams();
  const firstScreen = useFirstScreen();
  // A screen's own settings override the shared ones: edgeToEdge replaces screenLayout for the tab
  // bar, and a route's `ground` replaces the white background.
  return (
    <Stack.Navigator
      initialRouteName={firstScreen}
      layout={({ state, children }) => <RouteFollower state={state}>{children}</RouteFollower>}
      screenLayout={screenLayout}
      screenOptions={{
        // The navigator calls this inside its own view: only an element keeps the header's hooks apart.
        header: (props) => <RootHeader {...props} />,
        // This is the right side for each route that does not set hasNoRightSide.
        headerRight: () => <HeaderRight header />,
        contentStyle: { backgroundColor: colors.bgWhite },
      }}
    >
      <Stack.Screen
        name="MainTabbar"
        component={MainTabbar}
        initialParams={tabbarParams}
        layout={edgeToEdge}
      />
      {(Object.entries(rootRoutes) as [RootRoute, Route][]).map(([name, { screen, header, ground }]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screen as ComponentType<object>}
          options={{
            ...headerOptions(header, isLeftAligned),
            ...(ground && { contentStyle: { backgroundColor: ground } }),
          }}
        />
      ))}
    </Stack.Navigator>
  );
}
