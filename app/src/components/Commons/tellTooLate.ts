import { DeepLink } from '@/core/constants/DeepLink';
import { showTopToast } from '@/ui/toast/showTopToast';

/** For whoever was about to join when the match began: nobody may take what comes now for a success. */
export const tellTooLate = () => showTopToast({ text: DeepLink.UNKNOWN_CONTEST_URL_ERROR, icon: 'warning' });
