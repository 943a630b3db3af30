// Says how screens are loaded later; imported here because modules otherwise run only when they are used.
import 'expo';
import { simulatedHub } from '@host/hub';
import { name } from '@kestrinauth/appName';
import { AppRegistry } from 'react-native';
import { AppRoot } from './src/shell/AppRoot';

const run = (initialProps: object) =>
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root'), initialProps });

if (new URLSearchParams(window.location.search).has('gallery')) {
  void import('./src/shell/developer/GalleryRoot').then(({ GalleryRoot }) => {
    AppRegistry.registerComponent(name, () => GalleryRoot);
    run({});
  });
} else {
  AppRegistry.registerComponent(name, () => AppRoot);
  run(simulatedHub());
}
