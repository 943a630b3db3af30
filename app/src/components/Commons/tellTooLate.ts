import { DeepLink } from '@/core/constants/DeepLink';
import { showTopToast } from '@/ui/toast/showTopToast';

/**
 * For a user who was about to join when the match began: the screen that opens now could look like a success.
 */
export const tellTooLate = () => showTopToast({ text: DeepLink.UNKNOWN_CONTEST_URL_ERROR, icon: 'warning' });
