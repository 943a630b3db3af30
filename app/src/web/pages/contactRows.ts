/*
 * Builds the table of events by which a page reaches the address book and the share sheet. Most
 * rows come from one helper, which turns a native call with two callbacks into a single answer
 * carrying the page's callbackId.
 */
import { WebView } from '@/core/constants/WebView';
import type { Reply } from '@/shell/services/native/modules';
import { NativeCommunication } from '@/shell/services/native/NativeCommunication';
import { shareSheet } from '@/ui/common/shareSheet';
import type { PageHandle } from '@/ui/web/AppWebViewProps';
import { type PageEvent, type PageEventRows, pageEventAnswer } from '@/ui/web/pageBridge';
import { permissionRow } from './accountPageRows';

const { WV_EVENTS } = WebView;

/**
 * Passed on as this text and not parsed, which would turn it into the number -1.
 */
const NO_CONTACTS = '-1';
const CONTACTS_FAILED = 'Could not load contacts list';

type Ask = (onOk: Reply, onFail: Reply) => void;

/** What the refer-a-friend page may ask for beside the way home. */
export function contactRows(page: () => PageHandle | null): PageEventRows {
  const asked =
    (ask: Ask, failure: string, read?: (text: string) => unknown) =>
    ({ callbackId }: PageEvent) => {
      // The page is looked up when the reply arrives, so an answer for a page gone by then is
      // dropped.
      const answer = (result: Parameters<typeof pageEventAnswer>[1]) =>
        page()?.postMessage(pageEventAnswer(callbackId, result));
      // The page gets the fixed text; the native reason is not passed on.
      const fail = () => answer({ error: failure });
      ask((text) => {
        if (!read) return answer({});
        // Text that read cannot parse ends as the same failure the native side would cause, so the
        // page is not left waiting.
        try {
          answer({ data: read(String(text)) });
        } catch {
          fail();
        }
      }, fail);
    };

  return {
    [WV_EVENTS.CHECK_PERMISSION]: permissionRow(page),
    [WV_EVENTS.GET_CONTACTS]: asked(
      (...reply) => NativeCommunication.getUserContacts(...reply),
      CONTACTS_FAILED,
      (text) => (text === NO_CONTACTS ? text : JSON.parse(text)),
    ),
    [WV_EVENTS.FETCH_CONTACTS]: asked(
      (...reply) => NativeCommunication.fetchContacts(...reply),
      CONTACTS_FAILED,
      JSON.parse,
    ),
    [WV_EVENTS.GET_CONTACTS_CONSENT_STATUS]: asked(
      (...reply) => NativeCommunication.getAddressBookConsentStatus(...reply),
      'Could not get AddressBook Consent Status',
      (text) => text === 'true',
    ),
    [WV_EVENTS.SET_CONTACTS_CONSENT_STATUS]: asked(
      (onOk, onFail) => NativeCommunication.setAddressBookConsentStatus('true', onOk, onFail),
      'Could not set Address book Consent Status',
    ),
    // Sends no answer. A missing or non-text message is ignored.
    [WV_EVENTS.SHARE_TO_ALL]({ args: [message] }) {
      if (typeof message === 'string') void shareSheet.open({ title: 'Share to...', message });
    },
  };
}
