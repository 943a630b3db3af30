import { callOffLogin } from '@kestrinauth/api/postLogin';
import { useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { appStore } from '@/core/store/appStore';
import { useAppFonts } from '@/ui/text/useAppFonts';
import { TopToastHost } from '@/ui/toast/TopToastHost';
import { TouchRoot } from '@/ui/touch/TouchRoot';
import type { HubInputs } from './root/useHubInputs';
import { emptyStore } from './services/endSession';
import { closeSockets } from './services/sockets/sockets';
import { silenceConsole } from './silenceConsole';
import { startServices } from './startServices';
import { StartupContainer } from './startup/StartupContainer';

silenceConsole();

/** A hub app that shows the client inside itself hands its inputs in. */
export function AppRoot(hub: HubInputs) {
  const areFontsReady = useAppFonts();
  const [isStarted, setStarted] = useState(false);

  useEffect(() => {
    // Android may keep the script while the window closes, and open another one for somebody else.
    callOffLogin();
    closeSockets();
    emptyStore(appStore);
    const stop = startServices(appStore);
    setStarted(true);
    return () => {
      // Somebody else may log in beside it before the next window opens.
      callOffLogin();
      stop();
    };
  }, []);

  return (
    <SafeAreaProvider>
      <TouchRoot>
        <Provider store={appStore}>
          {isStarted ? <StartupContainer areFontsReady={areFontsReady} hub={hub} /> : null}
        </Provider>
        <TopToastHost />
      </TouchRoot>
    </SafeAreaProvider>
  );
}
