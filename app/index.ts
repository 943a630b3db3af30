// Says how screens are loaded later; imported here because modules otherwise run only when they are used.
import 'expo';
import { name } from '@kestrinauth/appName';
import { AppRegistry, LogBox } from 'react-native';
import { AppRoot } from './src/shell/AppRoot';

LogBox.ignoreAllLogs();
AppRegistry.registerComponent(name, () => AppRoot);
