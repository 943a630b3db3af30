import { Config } from '@/core/constants/Config';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';

/** What the service says when it could not answer. */
export const showServiceError = (text: string) =>
  showTopToast({
    text,
    icon: 'warning',
    backgroundColor: colors.bgToast,
    durationMs: Config.LONG_TOAST_DURATION,
  });
