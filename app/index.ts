import { name } from '@kestrinauth/appName';
import { AppRegistry, LogBox } from 'react-native';
import { AppRoot } from './src/shell/AppRoot';

LogBox.ignoreAllLogs();
AppRegistry.registerComponent(name, () => AppRoot);
