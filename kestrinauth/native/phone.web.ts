import { simulatedPhone } from '@host/auth';
import { type HostInstance, TextInput } from 'react-native';

export const isIOS = () => simulatedPhone.isIOS();

export const cachedFileUri = (fileName: string) => simulatedPhone.cachedFileUri(fileName);

/** A browser sends its own. */
export const userAgentHeader = (_userAgent: string): Record<string, string> => ({});

export const cookiesSetBy = (headers: Record<string, unknown>) => simulatedPhone.cookiesSetBy(headers);

export const onPreLoginEvent = (handler: (eventText: string) => void) =>
  simulatedPhone.onPreLoginEvent(handler);

/** The browser's text fields know the focused element itself, where a phone's know its number. */
export const focusedField = () => TextInput.State.currentlyFocusedField() as unknown as HostInstance | null;

/** A browser's back button leaves the page, whatever the page says. */
export const holdBackKey = () => () => {};
