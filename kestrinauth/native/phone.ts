import { Paths } from 'expo-file-system';
import { BackHandler, DeviceEventEmitter, Platform, TextInput } from 'react-native';

export const isIOS = () => Platform.OS === 'ios';

export const cachedFileUri = (fileName: string) => `${Paths.document.uri.replace(/\/$/, '')}/${fileName}`;

export const userAgentHeader = (userAgent: string): Record<string, string> => ({ 'User-Agent': userAgent });

/** The cookies that a reply sets, as its `set-cookie` header lists them. */
export const cookiesSetBy = (headers: Record<string, unknown>) => headers['set-cookie'];

/** The host's answers to its number and e-mail pickers, as JSON text. */
export function onPreLoginEvent(handler: (eventText: string) => void): () => void {
  const subscription = DeviceEventEmitter.addListener('preLoginEvent', handler);
  return () => subscription.remove();
}

/** The field that the keyboard writes into. */
export const focusedField = () => TextInput.State.currentlyFocusedInput() ?? null;

/** The phone's back key does nothing until the returned function is called. */
export function holdBackKey(): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
  return () => subscription.remove();
}
