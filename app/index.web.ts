// Says how screens are loaded later; imported here because modules otherwise run only when they are used.
import 'expo';
import { simulatedHub } from '@host/hub';
import { name } from '@kestrinauth/appName';
import { AppRegistry } from 'react-native';
import { AppRoot } from './src/shell/AppRoot';

AppRegistry.registerComponent(name, () => AppRoot);
AppRegistry.runApplication(name, {
  rootTag: document.getElementById('root'),
  initialProps: simulatedHub(),
});
