/*
 * Keeps the settings and counters that the client stores for a user, tells it which experiments
 * are on, and takes in tracked events. Updates change the user's own objects in place, and the
 * next request for the configuration reads them from there. Names that are not known already are
 * ignored, and the answer reports success all the same.
 */
import type { FeatureValue } from '@/core/api/operations/userData';
import { type Answers, openOperation, operation } from '../http/operation';
import { own } from '../http/own';
import { anything, listOf, number, oneOf, record, text } from '../http/shape';
import type { Attributes, Counters } from '../world/featureSeed';
import type { User } from '../world/users';
import type { World } from '../world/World';

const VIP_EXPERIMENT = 11;

/**
 * hasExp turns true once the client has reported experiment 11 through setFeatureExperience. The
 * remaining values are fixed, apart from the arm of the world and the path that depends on VIP
 * status.
 */
const experimentsFor = ({ arm }: World, { seenExperiments, isVip }: User) => ({
  cre_exp_1: { data: { cre_experiment_1: arm } },
  cre_exp_2: { data: { cre_experiment_2: true } },
  VIP_Exclusive_Contest: {
    data: { showSpecialVipBg: true },
    hasExp: seenExperiments.has(VIP_EXPERIMENT),
    experimentId: VIP_EXPERIMENT,
  },
  brisol_exp: { data: { brisol_path: isVip ? '0' : '1' } },
  promocash_exp: { data: { showNewWalletPage: true } },
  lobby_sport_tab_highlight: { data: { showSportsTabHighlight: true } },
  create_team_last_match_played: { data: { showLastMatchPlayed: true } },
  create_team_player_performance: { data: { showPlayerPerformance: true } },
  PAJ3_AddressForm: { data: { show2StepAddressForm: true } },
});

/** Keeps the counts that the client reports; it cannot make new counters. */
function count(counters: Counters, feature: string, changes: Record<string, unknown>) {
  // An unknown feature becomes an empty object, so none of its keys find a counter and nothing is
  // written.
  const known = own(counters, feature) ?? {};
  for (const [key, change] of Object.entries(changes)) {
    const counter = own(known, key);
    const { count } = (change ?? {}) as { count?: unknown };
    // The number sent replaces the old one and is not added to it: a stored 3 with a sent 5
    // becomes 5. Changes without a numeric count are passed over.
    if (counter && typeof count === 'number') counter.count = count;
  }
}

/** Keeps the flags that the client sets: those there are, with values of their kind. */
function setFlags(attributes: Attributes, changes: Record<string, unknown>) {
  for (const [name, value] of Object.entries(changes)) {
    // For an unknown name the right side is 'undefined', which no value from JSON matches, so no
    // new flag appears. A flag that holds a boolean likewise refuses the text 'true'.
    if (typeof value === typeof own(attributes, name)) attributes[name] = value;
  }
}

export const userDataAnswers = {
  '/api/hms/v1/getAllConfig': operation({ appName: text }, ({ user }) => ({
    success: true,
    payload: { attributes: user.attributes as Record<string, FeatureValue>, configData: user.counters },
  })),
  '/api/hms/v1/updateConfig': operation({ featureName: text, UpdatePayload: record }, ({ user, body }) => {
    count(user.counters, body.featureName, body.UpdatePayload);
    return { success: true };
  }),
  '/api/hms/v1/setAttributes': operation({ attributes: record }, ({ user, body }) => {
    setFlags(user.attributes, body.attributes);
    return { success: true };
  }),
  '/api/hms/v1/getHelpConfig': operation({ featureList: listOf(text), appName: text }, ({ user, body }) => ({
    success: true,
    payload: {
      configData: body.featureList.map((feature) => ({ helpItems: own(user.counters, feature) ?? {} })),
    },
  })),
  '/api/yorlix/v1/getNativeAbConfig': openOperation(
    { deviceId: text, requestMap: record, featureList: listOf(text) },
    () => ({ BAF_Invite_code: { configMap: { showInviteCode: 2 } }, paj3_vpx: { configMap: {} } }),
  ),
  '/api/yorlix/v2/getAbPath': operation({}, ({ world, user }) => experimentsFor(world, user)),
  '/api/yorlix/v2/setFeatureExperience': operation({ experimentId: number }, ({ user, body }) => {
    // A set, so reporting the same experiment again changes nothing.
    user.seenExperiments.add(body.experimentId);
    return { status: 200 };
  }),
} satisfies Answers;

export const ratingAnswers = {
  '/misc/EDSPost': openOperation(
    { rating: oneOf(1, 2, 3), userId: anything, eventType: text, appVersion: text },
    () => ({}),
  ),
};

const KEPT_EVENTS = 20_000;

/**
 * The array belongs to the caller and is filled and trimmed in place, so the caller keeps seeing
 * the current events.
 */
export const collector = (collected: unknown[]) => ({
  '/trackdata': openOperation({ batchEvents: listOf(anything) }, ({ body }) => {
    for (const entry of body.batchEvents) {
      // Unwraps the event where there is one and keeps the whole entry otherwise. The empty object
      // stands in for null, which could not be destructured.
      const { fteventdata } = (entry ?? {}) as { fteventdata?: unknown };
      collected.push(fteventdata ?? entry);
    }
    // Drops the oldest events once the batch is in. With 20,050 collected, the first 50 go.
    if (collected.length > KEPT_EVENTS) collected.splice(0, collected.length - KEPT_EVENTS);
    return {};
  }),
});
