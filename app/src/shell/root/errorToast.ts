/*
 * Shows a text as a top toast with a red warning icon, for the configured duration.
 */
import { Config } from '@/core/constants/Config';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';

export function errorToast(text: string) {
  showTopToast({ text, icon: 'warning', iconColor: colors.toastRed, durationMs: Config.TOAST_DURATION });
}
