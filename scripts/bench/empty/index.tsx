import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { AppRegistry, Text } from 'react-native';
import { Provider } from 'react-redux';

const Stack = createNativeStackNavigator();
const store = configureStore({ reducer: () => ({}) });

const Screen = () => <Text testID="first">Ready</Text>;

/** What a client of this stack has before it has anything to show: a store, a navigator and one screen. */
const Empty = () => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Only" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
);

AppRegistry.registerComponent('empty', () => Empty);
AppRegistry.runApplication('empty', { rootTag: document.getElementById('root') });
