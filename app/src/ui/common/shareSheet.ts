import { Share, type ShareContent, type ShareOptions } from 'react-native';
import { isIOS } from '@/core/platformName';

type ShareSheetOptions = ShareOptions & { title?: string; message?: string; url?: string };

/**
 * An iPhone's sheet appends the message to the line before it, and takes even an empty link for a file.
 * Android has no field for a link, so it goes into the message.
 */
function content({ title, message = '', url }: ShareSheetOptions): ShareContent {
  if (isIOS()) return { title, message: `\n${message}`, ...(url && { url }) };
  return { title, message: url && !message.includes(url) ? `${message} ${url}`.trim() : message };
}

/** The system's share sheet. */
export const shareSheet = {
  share: Share.share,
  sharedAction: Share.sharedAction,
  dismissedAction: Share.dismissedAction,
  open: (options: ShareSheetOptions) => Share.share(content(options), options),
};
