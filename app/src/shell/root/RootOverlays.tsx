import { AppModalHost } from '@/appModals/ModalHost';
import { isIOS } from '@/core/platformName';
import { GenericError } from '@/ui/dialogs/GenericError';
import { LocationError } from '@/ui/dialogs/LocationError';

/** What lies over every screen, from the bottom up. */
export function RootOverlays() {
  return (
    <>
      <GenericError />
      {isIOS() ? <LocationError /> : null}
      <AppModalHost />
    </>
  );
}
