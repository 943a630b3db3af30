import { getSDKSupportedAppsResponse } from '@/core/helpers/PexoWebViewHelper';
import { parseRecord } from '@/core/helpers/parseRecord';
import type { Reply } from '@/shell/services/native/modules';
import { ZudNativeCommunication } from '@/shell/services/native/NativeCommunication';
import { ASK, type PageRows, pageAnswer, TELL } from '@/ui/web/pageBridge';
import type { Receipt } from './Deposits';

type Owner = {
  post: (text: string) => void;
  onPaid: (receipt: Receipt, closesHubPage: boolean) => void;
};

function parsed(text: unknown): unknown {
  try {
    return JSON.parse(String(text));
  } catch {
    return null;
  }
}

/** The payment apps of this phone, for the page that takes the money. */
export function paymentRows({ post, onPaid }: Owner): PageRows {
  const tellApps: Reply = (apps, shouldShowNewUpi) =>
    post(JSON.stringify(getSDKSupportedAppsResponse(parsed(apps), !!shouldShowNewUpi)));

  /** Hosts differ in what comes first: of the two, the outcome is the one that is true or false. */
  const tellResult =
    (type: number, closesHubPage: boolean): Reply =>
    (first, second, message, responseText) => {
      const [success, orderId] = typeof first === 'boolean' ? [first, second] : [second === true, first];
      const response = parseRecord(responseText) ?? undefined;
      post(pageAnswer(type, { success, orderId, message, response }));
      if (success) onPaid(response ?? {}, closesHubPage);
    };

  return {
    [ASK.GET_UPI_APPS]({ fields }) {
      if (!fields) return;
      ZudNativeCommunication.createUpiPresenters();
      ZudNativeCommunication.getSDKSupportedApps(String(fields.gateway), tellApps);
    },
    [ASK.INIT_JUSPAY_SDK]({ fields }) {
      if (!fields) return;
      ZudNativeCommunication.createUpiPresenters();
      ZudNativeCommunication.initJusPaySDK(JSON.stringify(fields), tellApps);
    },
    [ASK.INITIATE_PAYMENT]({ fields }) {
      if (!fields) return;
      const { paymentData, paymentType, gateway } = fields;
      ZudNativeCommunication.initiatePayment(
        JSON.stringify(paymentData),
        String(paymentType),
        String(gateway),
        tellResult(TELL.PAYMENT_RESULT, false),
      );
    },
    [ASK.INITIATE_JUSPAY_PAYMENT]({ data }) {
      if (typeof data !== 'string') return;
      const onResult = tellResult(TELL.JUSPAY_PAYMENT_RESULT, true);
      ZudNativeCommunication.initiateJuspayPayment(data, onResult);
    },
    [ASK.CANCEL_PAYMENT]({ fields }) {
      if (fields) ZudNativeCommunication.cancelPayment(String(fields.gateway));
    },
  };
}
