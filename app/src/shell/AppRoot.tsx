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

/** Ends the client in the window that opened last. */
let closeFormer = () => {};
/** Settles when no window draws the client any more. */
let gone = Promise.resolve();

/** A hub app that shows the client inside itself hands its inputs in. */
export function AppRoot(hub: HubInputs) {
  const areFontsReady = useAppFonts();
  const [isStarted, setStarted] = useState(false);

  // Comes before the effect that waits for it: when this file is changed while it runs, both begin anew.
  useEffect(() => {
    if (!isStarted) return;
    let tell = () => {};
    gone = new Promise((resolve) => {
      tell = resolve;
    });
    return tell;
  }, [isStarted]);

  // Android may keep the script while the window closes, and open another one for somebody else. It may also destroy
  // the one that was left only after that: both have the store, the navigator and the host's ear in common.
  useEffect(() => {
    let isOpen = true;
    let stop = () => {};
    const close = () => {
      if (!isOpen) return;
      isOpen = false;
      // Somebody else may log in beside it before the next window opens.
      callOffLogin();
      stop();
      setStarted(false);
    };
    closeFormer();
    closeFormer = close;
    void gone.then(() => {
      if (!isOpen) return;
      callOffLogin();
      closeSockets();
      emptyStore(appStore);
      stop = startServices(appStore);
      setStarted(true);
    });
    return close;
  }, []);

  return (
    <SafeAreaProvider>
      <TouchRoot>
        <Provider store={appStore}>
          {isStarted ? <StartupContainer areFontsReady={areFontsReady} hub={hub} /> : null}
        </Provider>
        {isStarted ? <TopToastHost /> : null}
      </TouchRoot>
    </SafeAreaProvider>
  );
}
