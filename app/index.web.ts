import { name } from '@kestrinauth/appName';
import { AppRegistry } from 'react-native';
import { AppRoot } from './src/shell/AppRoot';

AppRegistry.registerComponent(name, () => AppRoot);
AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
