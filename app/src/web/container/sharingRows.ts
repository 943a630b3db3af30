import { setStringAsync } from 'expo-clipboard';
import { Linking } from 'react-native';
import { RuntimePermissionEnum } from '@/core/constants/RuntimePermissionEnum';
import { LOG_MODULES, Logger } from '@/core/logger';
import { isAndroid } from '@/core/platformName';
import { isPermitted } from '@/shell/services/native/isPermitted';
import type { Reply } from '@/shell/services/native/modules';
import { NativeCommunication } from '@/shell/services/native/NativeCommunication';
import { shareSheet } from '@/ui/common/shareSheet';
import { ASK, type PageRows, pageAnswer, TELL } from '@/ui/web/pageBridge';
import { mayBeOpened } from './mayBeOpened';

const { ORIGIN_IDS, PEMISSION_TYPE } = RuntimePermissionEnum;
const NO_CONTACTS = '-1';

const text = (value: unknown) => (typeof value === 'string' ? value : undefined);
const logFailure = (error: unknown) => Logger(LOG_MODULES.MISC).log('shared page', error);

function share({ title, message, url }: Record<string, unknown>) {
  shareSheet.open({ title: text(title), message: text(message), url: text(url) }).catch(logFailure);
}

async function openOrShare(fields: Record<string, unknown>) {
  const link = fields.deepLinkUrl;
  try {
    if (mayBeOpened(link) && (await Linking.canOpenURL(link))) await Linking.openURL(link);
    else share(fields);
  } catch (error) {
    logFailure(error);
  }
}

/** What the page for referring friends needs of the phone. */
export function sharingRows(post: (text: string) => void): PageRows {
  const tellContacts = (data: unknown) => post(pageAnswer(TELL.PHONE_CONTACTS, data));
  const onFail: Reply = () => tellContacts({ evtName: 'callback', error: 'Could not load contacts list' });
  const onContacts: Reply = (contacts) => {
    try {
      tellContacts(contacts === NO_CONTACTS ? contacts : JSON.parse(String(contacts)));
    } catch {
      onFail();
    }
  };
  return {
    [ASK.COPY_TO_CLIPBOARD]({ fields }) {
      if (typeof fields?.text === 'string') void setStringAsync(fields.text).catch(() => {});
    },
    [ASK.SHARE_CONTENT]({ fields }) {
      if (!fields) return;
      share(fields);
      post(pageAnswer(TELL.SHARE_CONTENT_ACK, {}));
    },
    [ASK.OPEN_DEEP_LINK_OR_SHARE]: ({ fields }) => fields && openOrShare(fields),
    async [ASK.GET_PHONE_CONTACTS]() {
      if (!(await isPermitted(PEMISSION_TYPE.CONTACTS, ORIGIN_IDS.VPX_BAF_CONTACT))) return;
      if (isAndroid()) NativeCommunication.fetchContacts(onContacts, onFail);
      else NativeCommunication.getUserContacts(onContacts, onFail);
    },
  };
}
