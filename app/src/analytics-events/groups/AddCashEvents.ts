/*
 * Defines the events of the add-cash journey. One opener starts the journey without being posted,
 * and the other events belong to it. Most of them have no slots of their own; only the one for the
 * offered amounts builds them, from payment details that the caller passes. If those details can't
 * be read, that event goes out without the slots.
 */
import { LOG_MODULES, Logger } from '@/core/logger';
import type { Slots } from '../definition';
import { callersPoint, eventsOf, opener } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.ADD_CASH);

/**
 * What the caller is expected to pass; nothing checks it at run time. The two fields without a
 * question mark are read without a guard, so leaving one out can throw.
 */
type AddCashDetails = {
  limits?: Record<string, unknown>;
  depositType?: number;
  screen_resolution?: unknown;
  paymentModes?: { path?: number; defaultPayMode?: { defaultPaymentMode?: unknown } };
  /**
   * Only the first entry is read, and only for a first deposit.
   */
  bonusDetails: [{ tiles?: unknown }];
  rdTiles?: unknown;
  method?: unknown;
  paymentModeOptionsList?: unknown;
  /**
   * Needed for each deposit type, as its names are always mapped; an empty array is fine,
   * undefined is not.
   */
  userInstalledAppsList: { name: string }[];
};

/**
 * Any other deposit type, also a missing one, is reported as 'RD'.
 */
const FIRST_DEPOSIT = 1;
/**
 * Any other path, also a missing one, is reported as 'CONTROL'.
 */
const TEST_PATH = 2;

const offered = (screenSize: unknown, details: AddCashDetails) => {
  // Without limits `str6` is left out as a whole; the other slots don't depend on them.
  const { limits, paymentModes } = details;
  // Decides both the flag and the source of the tiles. Type 1 gives 'FD' with the tiles of the
  // first bonus detail; type 2 gives 'RD' with `rdTiles`.
  const isFirst = details.depositType === FIRST_DEPOSIT;
  return {
    str2: {
      rd_flag: isFirst ? 'FD' : 'RD',
      screen_resolution: details.screen_resolution,
      screen_size: screenSize,
      randomizer_path: paymentModes?.path === TEST_PATH ? 'TEST' : 'CONTROL',
    },
    str3: { tile_template: isFirst ? details.bonusDetails[0].tiles : details.rdTiles },
    str5: {
      preselected_payment_mode: paymentModes?.defaultPayMode?.defaultPaymentMode,
      selected_payment_mode: details.method,
      selected_payment_mode_options_shown: details.paymentModeOptionsList,
      upi_app_installed: {
        all_upi_apps_installed: details.userInstalledAppsList.map(({ name }) => name),
        default_options_shown: [],
        other_options_shown: [],
      },
    },
    ...(limits && {
      str6: {
        maxLimit: limits.maxLimit,
        monthlyLimit: limits.monthlyAddCashLimit,
        dailyLimit: limits.dailyLimit,
        maxAmount: limits.maxAmount,
        kyc_status: limits.kycVerified,
      },
    }),
  };
};

/** The step of the journey counts even when its details are incomplete. */
const amountsOffered: Slots = (reader, details: AddCashDetails) => {
  // The client drops an event whose function throws, so the error has to end here. The call to the
  // reader is inside the block too.
  try {
    return offered(reader.getDiagonalScreenSize(), details);
  } catch {
    // The warning is the only trace of the failure, since the event itself doesn't show it.
    Logger(LOG_MODULES.TAXONOMY).warn('incomplete add-cash details');
    // All slots are lost together, not just the one that failed: a caller without installed apps
    // loses the tiles as well.
    return {};
  }
};

/**
 * The opener takes its point from `journeyInitiator`, or 'ADDCASHBTN' when that is missing or
 * empty. Labels can't be derived from the keys: two of them, 'PAYMENT_OPTIONS_SHOWN' and
 * 'payment_options_shown', differ only in case and belong to separate entries.
 */
export const AddCashEvents = {
  ADDCASH_JOURNEY_INITIATOR: opener(
    TaxonomyJourneys.ADD_CASH,
    'ADDCASH_FLOW_INITED',
    callersPoint('journeyInitiator', 'ADDCASHBTN'),
  ),
  CHOOSE_AMOUNT_SHOWN_TRACKER: event('CHOOSE_AMOUNT_SHOWN', amountsOffered),
  ADDCASH_TILE_CLICK_TRACKER: event('ADDCASH_TILE_CLICK'),
  ADDCASH_CUSTOM_AMOUNT_CLICK_TRACKER: event('ADDCASH_CUSTOM_AMOUNT_CLICK'),
  ADDCASH_VIEW_OFFER_AMOUNT_CLICK_TRACKER: event('ADDCASH_VIEW_OFFER_AMOUNT_CLICK'),
  ADDCASH_APPLY_PROMOCODE: event('ADDCASH_APPLY_PROMOCODE'),
  CHOOSE_AMOUNT_NEXT_CLICKED: event('CHOOSE_AMOUNT_NEXT_CLICKED'),
  ACL_HIT: event('ACL_HIT'),
  PAYMENT_OPTIONS_SHOWN: event('PAYMENT_OPTIONS_SHOWN'),
  PAYMENT_OPTIONS_SHOWN_ON_DEPOSIT: event('payment_options_shown'),
  PAYMENT_METHOD_CLICK: event('PAYMENT_METHOD_CLICK'),
  DEPOSIT_BTN_CLICK: event('DEPOSIT_BTN_CLICK'),
  BONUS_TNC_CLICK: event('BONUS_TNC_CLICK'),
  ADDCASH_REMOVE_APPLIED_PROMOCODE: event('ADDCASH_REMOVE_APPLIED_PROMOCODE'),
  CHOOSE_AMOUNT_EDIT_CLICK: event('CHOOSE_AMOUNT_EDIT_CLICK'),
  PAYMENT_OPTION_SHOWN: event('PAYMENT_OPTION_SHOWN'),
  ENTER_AMOUNT_DEFOCUS: event('ENTER_AMOUNT_DEFOCUS'),
  SELECT_PAYMENT_OPTION: event('SELECT_PAYMENT_OPTION'),
  ACL_MORE_DETAILS_CLICK: event('ACL_MORE_DETAILS_CLICK'),
  ACL_LESS_DETAILS_CLICK: event('ACL_LESS_DETAILS_CLICK'),
  ACL_CHANGE_LIMITS_SLIDER: event('ACL_CHANGE_LIMITS_SLIDER'),
  ACL_CHANGE_MONTHLY_LIMIT_CTA: event('ACL_CHANGE_MONTHLY_LIMIT_CTA'),
  ACL_UPLOAD_KYC: event('ACL_UPLOAD_KYC'),
  ACL_REQUEST_LIMIT_CHANGE: event('ACL_REQUEST_LIMIT_CHANGE'),
  ACL_REQUEST_LIMIT_CHANGE_CTA: event('ACL_REQUEST_LIMIT_CHANGE_CTA'),
  CHOOSE_AMOUNT_DEFAULT_SELECTIONS: event('CHOOSE_AMOUNT_DEFAULT_SELECTIONS'),
  PAYMENT_OPTION_DEFAULT_SELECTIONS: event('PAYMENT_OPTION_DEFAULT_SELECTIONS'),
  CREDIT_CARD_INPUT_ERROR: event('CREDIT_CARD_INPUT_ERROR'),
  CREDIT_CARD_FORM_CROSS_CLICKED: event('CREDIT_CARD_FORM_CROSS_CLICKED'),
  CHOOSE_AMOUNT_HEADER_CLICKED: event('CHOOSE_AMOUNT_HEADER_CLICKED'),
  PAYMENT_OPTIONS_HEADER_CLICKED: event('PAYMENT_OPTIONS_HEADER_CLICKED'),
  PAYMENT_MODE_TAPPED: event('tap_on_a_payment_mode'),
  T_MIN_AMOUNT_ERROR: event('amount_must_be_min_error'),
};
