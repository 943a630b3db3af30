/*
 * Turns a journey named by another app into a page, a tab or an event. `handleVendorData` looks
 * the name up in `PAGES`, then in `PLAIN_PAGES`, and compares it with the remaining names if
 * neither map knows it; an unknown name does nothing. Pages open through `open`, which closes
 * dialogs with the store that `startVendorJourneys` has put into a variable of the module, so that
 * call belongs before the first message.
 */
import { Events as EventNames } from '@/core/constants/Events';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { RuntimePermissionEnum } from '@/core/constants/RuntimePermissionEnum';
import { Screen } from '@/core/constants/Screen';
import { VipEnums } from '@/core/constants/VipEnums';
import { Events } from '@/core/events';
import type { StoreAccess } from '@/core/store/storeAccess';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { closeDialogs } from '../deeplinks/closeDialogs';
import { hostRequest } from '../native/hostRequest';
import { leaveScreens } from '../navigation/leaving';
import { NavigationService } from '../navigation/NavigationService';
import { ACCOUNT_STATUS } from './vendorApp';

export type VendorJourneyMessage = {
  journey?: string;
  initiationPoint?: string;
  channelId?: string | number;
};

const LOCATION_FOR_CASH = {
  permissionType: RuntimePermissionEnum.PEMISSION_TYPE.LOCATION,
  originId: RuntimePermissionEnum.ORIGIN_IDS.VPX_ADD_CASH,
};

/** Journeys that open one of the account pages. */
const PAGES = new Map([
  ['MY_ACCOUNT', 'pexoMyAccountWV'],
  ['VIEW_TRANSACTIONS', 'pexoTransactionsWV'],
  ['BONUS_SUMMARY', 'pexoBonusWV'],
  ['ADD_CASH', 'pexoAddCash'],
  ['ADD_CASH_LIMITS', 'pexoACLWV'],
  ['REQUEST_WITHDRAWALS', 'pexoWithdrawWV'],
  ['WITHDRAWAL_STATUS', 'pexoWithdrawHistoryWV'],
]);

/** Journeys that open a plain page: its address key in the store flavour and in the others. */
const PLAIN_PAGES = new Map<string, [string, string]>([
  ['CONTACT', ['contactUsWVPS', 'contactUsWV']],
  ['TOS', ['tncWVPS', 'tncWV']],
  ['LEGAL', ['legalityWVPS', 'legalityWV']],
  ['PRIVACY', ['privacyWVPS', 'lumbrelPrivacyUrl']],
]);

/**
 * While this is null, pages still open, but dialogs stay and nobody counts as having a
 * relationship manager.
 */
let store: StoreAccess | null = null;

export function startVendorJourneys(access: StoreAccess) {
  store = access;
}

function hasRelationshipManager() {
  const state = store?.getState();
  const isVip = state?.vip.vipInfo?.currentClub?.id === VipEnums.VIP_CLUB_ENUMS.VIP_CLUB_ID;
  return isVip && !!state?.root.configData.zkData?.appConfigs?.RMDetails;
}

const open: typeof NavigationService.navigate = (...screen) => {
  if (store) closeDialogs(store);
  NavigationService.navigate(...screen);
};

/** Opens the account journey that a sibling app asks for. */
export async function handleVendorData(message: VendorJourneyMessage | null | undefined) {
  // A null message gives the journey '', which no map holds and no comparison below matches.
  const { journey = '', initiationPoint, channelId } = message ?? {};
  const queryParams = { initiationPoint };

  const page = PAGES.get(journey);
  if (page) {
    const isAddCash = journey === 'ADD_CASH';
    // The other pages don't ask the host, so they open without a wait. A refusal ends here, before
    // any dialog is closed.
    if (isAddCash && !(await hostRequest('PERMISSION', LOCATION_FOR_CASH)).ok) return;
    open(Screen.PEXOCONTAINER, {
      appUrl: page,
      initiationPoint,
      channelId,
      queryParams,
      ...(isAddCash && { comingFromAddCash: true }),
    });
    return;
  }

  const plain = PLAIN_PAGES.get(journey);
  if (plain) {
    // For 'TOS' this reads `urls.tncWVPS` in the store flavour and `urls.tncWV` in the others.
    const url = UrlRegistry.urls[plain[isPlaystoreBuild ? 0 : 1]];
    // The store is read last, and just for CONTACT outside the store flavour.
    const isForManager = journey === 'CONTACT' && !isPlaystoreBuild && hasRelationshipManager();
    const route = isForManager ? Screen.VIP_CONTACT_US_SCREEN : Screen.MORE_MENU_WEBVIEW;
    // An open page keeps the parameters that it isn't given anew.
    open(route, { url, initiationPoint, channelId, header: undefined });
    return;
  }

  // One of the tabs: all screens over them close.
  if (journey === 'BAF') leaveScreens(() => open(Screen.BAF, { initiationPoint, channelId }));
  // The listener gets the initiation point inside `queryParams`, not beside the channel as pages
  // do.
  if (journey === 'ADDRESS_FORM') Events.emit(EventNames.GO_TO_ADDRESS_FORM, { channelId, queryParams });
  if (journey === 'VENDOR_CRASH_ALERT') {
    Events.emit(EventNames.TRIGGER_POKER_MODALS, { status: ACCOUNT_STATUS.VENDOR_CRASH_ALERT });
  }
}
