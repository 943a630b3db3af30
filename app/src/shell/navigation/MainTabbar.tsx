import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ComponentType, useState } from 'react';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { useAppSelector } from '@/core/store/hooks';
import { TabBarFooter } from './footer/TabBarFooter';
import type { RootStackParams } from './rootStackParams';
import { layoutOverFooter, screenLayout } from './screenLayout';
import { TabTitle } from './TabTitle';
import { tabRoutes } from './tabRoutes';

const Tab = createBottomTabNavigator();

/** A tab fades out before the next one fades in: texts that shine through each other look broken. */
const fadeThrough: BottomTabNavigationOptions['sceneStyleInterpolator'] = ({ current }) => ({
  sceneStyle: {
    opacity: current.progress.interpolate({
      inputRange: [-0.5, 0, 0.5],
      outputRange: [0, 1, 0],
      extrapolate: 'clamp',
    }),
  },
});

/** The first route: the lobby and the pages that the footer leads to, each made when it is first visited. */
export function MainTabbar({ route, navigation }: NativeStackScreenProps<RootStackParams, 'MainTabbar'>) {
  const [tabs] = useState(tabRoutes);
  const hasFooter = useAppSelector(({ root }) => root.bundleType !== HALVORO_BUNDLE);
  return (
    <Tab.Navigator
      tabBar={(bar) => (
        <>
          <TabTitle {...bar} owner={navigation} />
          <TabBarFooter {...bar} tabbarParams={route.params ?? {}} />
        </>
      )}
      screenLayout={hasFooter ? layoutOverFooter : screenLayout}
      screenOptions={{
        headerShown: false,
        lazy: true,
        animation: 'fade',
        sceneStyleInterpolator: fadeThrough,
      }}
    >
      {tabs.map(({ name, screen }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={screen as ComponentType<object>}
          options={{ title: '' }}
        />
      ))}
    </Tab.Navigator>
  );
}
