import { Linking } from 'react-native';
import { isIOS } from '@/core/platformName';
import { NativeCommunication } from '../native/NativeCommunication';
import type { Messenger } from './Messenger';

/** Opens one messenger with the text in it; the user chooses who gets it. False when the phone has no such app. */
export async function shareTo(messenger: Messenger, message: string): Promise<boolean> {
  const text = encodeURIComponent(message);
  if (messenger === 'sms' && isIOS()) {
    NativeCommunication.sendSMS(`sms:&body=${text}`);
    return true;
  }
  try {
    await Linking.openURL(messenger === 'sms' ? `sms:?body=${text}` : `whatsapp://send?text=${text}`);
    return true;
  } catch {
    return false;
  }
}
