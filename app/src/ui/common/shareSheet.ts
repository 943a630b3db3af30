import { Share, type ShareContent, type ShareOptions } from 'react-native';
import { isIOS } from '@/core/platformName';

type ShareSheetOptions = ShareOptions & { title?: string; message?: string; url?: string };

/** An iPhone's sheet runs the message on to the line before it. */
const content = ({ title, message = '', url = '' }: ShareSheetOptions): ShareContent => ({
  title,
  url,
  message: isIOS() ? `\n${message}` : message,
});

/** The system's share sheet. */
export const shareSheet = {
  share: Share.share,
  sharedAction: Share.sharedAction,
  dismissedAction: Share.dismissedAction,
  open: (options: ShareSheetOptions) => Share.share(content(options), options),
};
