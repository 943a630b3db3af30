import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { TabBarFooter } from './footer/TabBarFooter';
import type { RootStackParams } from './rootStackParams';
import { tabRoutes } from './tabRoutes';

const Tab = createBottomTabNavigator();

/** The first route: the lobby and the pages that the footer leads to, each made when it is first visited. */
export function MainTabbar({ route }: NativeStackScreenProps<RootStackParams, 'MainTabbar'>) {
  const [tabs] = useState(tabRoutes);
  return (
    <Tab.Navigator
      tabBar={(bar) => <TabBarFooter {...bar} tabbarParams={route.params ?? {}} />}
      screenOptions={{ headerShown: false, lazy: true }}
    >
      {tabs.map(({ name, screen }) => (
        <Tab.Screen key={name} name={name} component={screen} />
      ))}
    </Tab.Navigator>
  );
}
