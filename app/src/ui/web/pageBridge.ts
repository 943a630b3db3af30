import { parseRecord } from '@/core/helpers/parseRecord';
import { LOG_MODULES, Logger } from '@/core/logger';
import { isIOS } from '@/core/platformName';
import type { PageMessage } from './AppWebViewProps';
import { isTrustedPage } from './trustedPage';

/** What a page asks for, by number. Not every owner of a page answers to all of them. */
export const ASK = {
  GET_INIT_DATA: 1,
  GET_ZONE_DATA: 3,
  PAGE_BACK: 5,
  CLOSE_PAGE: 7,
  PAGE_NOOP: 11,
  GET_UPI_APPS: 13,
  INITIATE_PAYMENT: 15,
  CANCEL_PAYMENT: 17,
  ADD_CASH_COMPLETED: 29,
  QUIZZER_PEXO_TO_VPX_EVENT: 31,
  OPEN_TOURNAMENT_RULES: 33,
  SHOW_PAGE_MODAL: 35,
  INIT_JUSPAY_SDK: 41,
  INITIATE_JUSPAY_PAYMENT: 43,
  REQUEST_PERMISSION: 101,
  OPEN_LINK: 203,
  COPY_TO_CLIPBOARD: 207,
  SHARE_CONTENT: 209,
  OPEN_DEEP_LINK_OR_SHARE: 211,
  GET_PHONE_CONTACTS: 213,
  GET_ADDRESS_FORM_DATA: 301,
  SAVE_ADDRESS_FORM_CACHE: 303,
  ADDRESS_FORM_SUBMITTED: 305,
  OPEN_APP_DEEP_LINK: 307,
  CLEAR_TITLE_AND_GO_BACK: 309,
} as const;

/** What the client tells a page, as an answer or by itself. */
export const TELL = {
  INIT_DATA: 2,
  ZONE_DATA: 4,
  NATIVE_HW_BACK_CLICKED: 6,
  CLOSE_PAGE_ACK: 8,
  UPI_APPS: 14,
  PAYMENT_RESULT: 16,
  SEND_QUIZZER_DATA: 32,
  JUSPAY_PAYMENT_RESULT: 44,
  PERMISSION_RESULT: 102,
  SHARE_CONTENT_ACK: 210,
  PHONE_CONTACTS: 214,
  ADDRESS_FORM_DATA: 302,
  ADDRESS_FORM_CACHE_SAVED: 304,
  ADDRESS_FORM_SUBMIT_ACK: 306,
} as const;

/** `fields` holds the arguments where `data` is the JSON text of a record; `data` is what was sent. */
type PageRequest = { fields: Record<string, unknown> | null; data: unknown };
export type PageRows = { [type: number]: ((request: PageRequest) => unknown) | undefined };

/**
 * Runs the owner's row for a numbered message. A page that isn't the service's, a text that isn't JSON, a type
 * that isn't a number and one without a row change nothing.
 */
export function answerPage({ text, pageUrl }: PageMessage, rows: PageRows, openedAddress?: string): void {
  if (!isTrustedPage(pageUrl, openedAddress)) return;
  const message = parseRecord(text);
  if (typeof message?.type !== 'number' || !Object.hasOwn(rows, message.type)) return;
  rows[message.type]?.({ fields: parseRecord(message.data), data: message.data });
}

/** An answer carries its data inside the same JSON text, where a request carries a JSON text of its own. */
export const pageAnswer = (type: number, data?: unknown) => JSON.stringify({ type, data });

/** The other form, of account, promotion and overlay pages: events by name. */
export type PageEvent = { evtName: string; callbackId?: unknown; args: unknown[] };
export type PageEventRows = { [evtName: string]: ((event: PageEvent) => unknown) | undefined };

/** iPhones get the text URI-encoded twice. */
function decodeEvent(text: string) {
  try {
    return isIOS() ? decodeURIComponent(decodeURIComponent(text)) : text;
  } catch {
    return null;
  }
}

function readPageEvent(text: string): PageEvent | null {
  const event = parseRecord(decodeEvent(text));
  if (typeof event?.evtName !== 'string') return null;
  const { evtName, callbackId, args } = event;
  return { evtName, callbackId, args: Array.isArray(args) ? args : [] };
}

/** Runs the owner's row for a named event, under the same rule of who may ask. */
export function answerPageEvent(
  { text, pageUrl }: PageMessage,
  rows: PageEventRows,
  openedAddress?: string,
): void {
  if (!isTrustedPage(pageUrl, openedAddress)) return;
  const event = readPageEvent(text);
  if (!event) return;
  if (Object.hasOwn(rows, event.evtName)) rows[event.evtName]?.(event);
  else Logger(LOG_MODULES.MISC).log('webview event mismatch', event.evtName);
}

/** `result` is `{ data }`, `{ error }`, or neither. */
export const pageEventAnswer = (callbackId: unknown, result: { data?: unknown; error?: string } = {}) =>
  JSON.stringify({ evtName: 'callback', callbackId, ...result });
