import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import type { JoinFlow } from '../JoinFlow';
import { reportJoinStep } from '../joinEvents';

/** The form comes up over the screen; with the address saved the user joins again. */
export function askForAddress(flow: JoinFlow, isFromDetails: 0 | 1) {
  reportJoinStep('addressShown', isFromDetails);
  flow.close();
  Events.emit(EventNames.GO_TO_ADDRESS_FORM, {
    onAddressFormSubmitSuccess: () => reportJoinStep('addressSent', isFromDetails),
  });
}
