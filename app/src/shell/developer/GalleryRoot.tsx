/*
 * Shows the gallery as a page of its own on the shared store, with the dialog, modal and toast
 * hosts mounted beside it, and draws nothing until the fonts are ready.
 */
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AppModalHost } from '@/appModals/ModalHost';
import { appStore } from '@/core/store/appStore';
import { GenericError } from '@/ui/dialogs/GenericError';
import { LocationError } from '@/ui/dialogs/LocationError';
import { Gallery } from '@/ui/gallery/Gallery';
import { useAppFonts } from '@/ui/text/useAppFonts';
import { TopToastHost } from '@/ui/toast/TopToastHost';

/** The gallery by itself, in place of the client. */
export function GalleryRoot() {
  const areFontsReady = useAppFonts();
  if (!areFontsReady) return null;
  // Closing goes through `window.location`, a full page load, so state held in memory does not
  // survive it.
  return (
    <SafeAreaProvider>
      <Provider store={appStore}>
        <Gallery onClose={() => window.location.assign('/')} />
        <GenericError />
        <LocationError />
        <AppModalHost />
      </Provider>
      <TopToastHost />
    </SafeAreaProvider>
  );
}
