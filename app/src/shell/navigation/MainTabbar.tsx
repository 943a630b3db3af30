import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { TabBarFooter } from './footer/TabBarFooter';
import type { RootStackParams } from './rootStackParams';
import { TabTitle } from './TabTitle';
import { tabRoutes } from './tabRoutes';
import { untilLoaded } from './untilLoaded';

const Tab = createBottomTabNavigator();

/** The first route: the lobby and the pages that the footer leads to, each made when it is first visited. */
export function MainTabbar({ route, navigation }: NativeStackScreenProps<RootStackParams, 'MainTabbar'>) {
  const [tabs] = useState(tabRoutes);
  return (
    <Tab.Navigator
      tabBar={(bar) => (
        <>
          <TabTitle {...bar} owner={navigation} />
          <TabBarFooter {...bar} tabbarParams={route.params ?? {}} />
        </>
      )}
      screenLayout={untilLoaded}
      screenOptions={{ headerShown: false, lazy: true, animation: 'fade' }}
    >
      {tabs.map(({ name, screen }) => (
        <Tab.Screen key={name} name={name} component={screen} options={{ title: '' }} />
      ))}
    </Tab.Navigator>
  );
}
