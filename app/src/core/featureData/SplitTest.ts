/*
 * Answers each A/B question by looking up its rule, running the evaluator that the rule names, and
 * giving a fixed fallback when that can't be done. `initialize` fills one shared state with the
 * user, the feature data and the rules. Answers aren't kept, so a question asked before that gets
 * its fallback and may get another answer later.
 */
import { LoyaltyEnums } from '@/core/constants/LoyaltyEnums';
import { LOG_MODULES, Logger } from '@/core/logger';
import { type AbRules, evaluatorOf } from './abRules';

const { BOOSTER_BUT_NOT_VIP, NOT_BOOSTER_BUT_VIP, BOTH_BOOSTER_AND_VIP } = LoyaltyEnums.LOYALTY_AB_PATH;

const state = {
  userParams: {} as Record<string, unknown>,
  hmsData: {} as unknown,
  abParams: {} as AbRules,
  appFlavor: '',
};

/** The rule's answer as the service configured it, or the fallback when there is no rule or it fails. */
function ask<T>(rule: string, fallback: T, failureText: string): T {
  // A missing rule becomes an empty object, so it leads to the fallback without an error in the
  // log.
  const { func, params = {} } = state.abParams[rule] ?? {};
  if (!func) return fallback;
  try {
    const evaluate = evaluatorOf(func);
    // Thrown inside the `try` so that an unknown name ends like a failing evaluator: logged, then
    // the fallback.
    if (!evaluate) throw new Error(`no evaluator named ${func}`);
    // The cast checks nothing at run time; a rule set up with a text answers with that text even
    // where a number is expected.
    return evaluate(params, state) as T;
  } catch {
    Logger(LOG_MODULES.MISC).error(failureText);
    return fallback;
  }
}

/** Answers the client's A/B questions from the rules of the remote configuration. */
export const SplitTest = {
  initialize(userParams: Record<string, unknown>, hmsData: unknown, abParams: AbRules, appFlavor: string) {
    state.userParams = userParams ?? {};
    // Null keeps the earlier feature data here, whereas `setHmsData` stores null as it is.
    state.hmsData = hmsData ?? state.hmsData;
    state.abParams = abParams ?? {};
    state.appFlavor = appFlavor;
  },

  setHmsData(hmsData: unknown) {
    state.hmsData = hmsData;
  },

  getMinAmountFTD: () => ask('getMinAmountFTD', 1, 'Bring a Friend AB error'),
  getCodePushAB: () => ask('codePush', false, 'Code push A/B error'),
  getTicketStoreAB: () => ask('ticketStore', false, 'Ticket Store view error'),
  getPlaceholderForFTDAmountAB: () =>
    ask<unknown>('placeholderForFTDAmount', false, 'Placeholder for FTD AB error'),
  getPlayWithChampionsAB: () => ask('getPlayWithChampionsAB', false, 'Play with Champions A/B error'),
  AddCashEnterAmountAB: () => ask('AddCashEnterAmountAB', 0, 'Add Cash enter amount A/B error'),
  getAddCashOldUPIJourney: () => ask('getAddCashOldUPIJourney', false, 'getAddCashOldUPIJourney AB error '),
  getNewAddressFormFields: () =>
    ask('newAddressFormFieldsAB', false, 'More Info on New Address Form AB error'),
  getBoostersOrVIPJourney: () =>
    ask<number | undefined>('boostersAndVIPJourney', undefined, 'Error in getting getBoostersOrVIPJourney'),

  showVipInfo() {
    // Needs `this`, so call it on `SplitTest`, not detached. Without a rule the journey is
    // undefined and matches neither path.
    const journey = this.getBoostersOrVIPJourney();
    return journey === NOT_BOOSTER_BUT_VIP || journey === BOTH_BOOSTER_AND_VIP;
  },

  showPerksOrCoinsInfo() {
    const journey = this.getBoostersOrVIPJourney();
    return journey === BOOSTER_BUT_NOT_VIP || journey === BOTH_BOOSTER_AND_VIP;
  },
};
