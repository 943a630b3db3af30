/*
 * Describes the requests for feature counters and attributes, experiments and challenges.
 * Arguments pass through `body`, where an entry has one, and replies through readers that drop
 * what has the wrong kind. The two HMS writes use `unread`, so their replies come through
 * unchanged. The HMS requests for counters send the same `HMS_APP_NAME`.
 */
import type { FeatureCounter } from '../../featureData/hmsData';
import type { ChallengeChain } from '../../records/challenges';
import { defineOperation } from '../defineOperation';
import { challengeChain } from '../readers/challenges';
import { anything, list, mapOf, plain, type Reader, record, unread } from '../readReply';

/**
 * Matches what `plain` lets through: an attribute that arrives as `null`, a list or a record is
 * dropped from the map.
 */
export type FeatureValue = boolean | number | string;

type Counters = { [feature: string]: { [key: string]: FeatureCounter } };
type FeaturePayload = { attributes: { [name: string]: FeatureValue }; configData: Counters };
type AllFeatureData = { success: boolean; payload: FeaturePayload };

type HelpItems = { [key: string]: { count: number } };
type HelpPayload = { configData: { helpItems: HelpItems }[] };
type HelpConfig = { success: boolean; payload: HelpPayload };

/** What an experiment holds is read where it is used. */
type Experiment = { data?: Record<string, unknown>; hasExp?: boolean; experimentId?: number };
type NativeExperiment = { configMap?: Record<string, unknown> };
type ExperimentQuestion = {
  deviceId: string;
  requestMap: { app_version: string };
  featureList: string[];
};

export const HMS_APP_NAME = 'razadavUdor';

/**
 * Two levels of data keys, then the counter itself, of which only scalar fields stay: `{ lobby: {
 * tip: { count: 2, more: {} } } }` becomes `{ lobby: { tip: { count: 2 } } }`.
 */
const counters: Reader<Counters> = mapOf(mapOf(record<FeatureCounter>({}, {})));

/**
 * No field is needed at any level, so a bare `{ success: false }` still reads, as `{ success:
 * false, payload: { configData: [] } }`. Whoever takes the first entry of `configData` must
 * therefore expect none.
 */
export const helpConfig = record<HelpConfig>(
  {
    payload: record<HelpPayload>(
      {
        configData: list(record<HelpPayload['configData'][number]>({ helpItems: mapOf(record({}, {})) }, {})),
      },
      {},
    ),
  },
  {},
);

export const userDataOperations = {
  getHMSData: defineOperation({
    path: 'api/hms/v1/getHelpConfig',
    // The endpoint takes a list, so the one feature is wrapped: `'lobby'` is sent as `featureList:
    // ['lobby']`.
    body: (feature: string) => ({ featureList: [feature], appName: HMS_APP_NAME }),
    reply: helpConfig,
    retries: true,
  }),
  getAllHMSData: defineOperation({
    path: 'api/hms/v1/getAllConfig',
    body: () => ({ appName: HMS_APP_NAME }),
    reply: record<AllFeatureData>(
      {
        payload: record<FeaturePayload>(
          { attributes: mapOf(plain<FeatureValue>()), configData: counters },
          {},
        ),
      },
      {},
    ),
    retries: true,
    timeout: 3000,
  }),
  updateHMSData: defineOperation({
    path: 'api/hms/v1/updateConfig',
    // The counters travel under `UpdatePayload`, with a capital letter, unlike the other keys of
    // this body.
    body: (featureName: string, payload: { [key: string]: { count: number } }) => ({
      featureName,
      UpdatePayload: payload,
    }),
    reply: unread,
  }),
  setHMSattribute: defineOperation({
    path: 'api/hms/v1/setAttributes',
    // The key is computed, so one call sets one attribute: `('seen', true)` sends `{ attributes: {
    // seen: true } }`.
    body: (key: string, value: FeatureValue) => ({ attributes: { [key]: value } }),
    reply: unread,
  }),
  getExperimentData: defineOperation({
    path: 'api/yorlix/v2/getAbPath',
    // `data` needs the `anything` reader below: a field without a reader is read as a scalar, and
    // a nested record would be deleted.
    body: () => ({}),
    reply: mapOf(record<Experiment>({}, { data: anything })),
  }),
  sendExperimentFeedback: defineOperation({
    path: 'api/yorlix/v2/setFeatureExperience',
    body: (experimentId: number) => ({ experimentId }),
    reply: record<{ status: number }>({}, {}),
  }),
  getVBEExperimentData: defineOperation({
    path: 'api/yorlix/v1/getNativeAbConfig',
    // The caller builds the whole question. In the reply `configMap` is named for the same reason
    // as `data` above, and an entry that isn't a record falls out of the map.
    body: (request: ExperimentQuestion) => request,
    reply: mapOf(record<NativeExperiment>({}, { configMap: anything })),
  }),
  getActiveChallenges: defineOperation({
    path: '/api/challenger/v1/getActiveChallenges',
    reply: list<ChallengeChain>(challengeChain),
  }),
  getPastChallenges: defineOperation({
    path: 'api/challenger/v1/getPastChallenges',
    reply: list<ChallengeChain>(challengeChain),
  }),
  getMilestoneDetailsById: defineOperation({
    path: 'api/challenger/v1/getMilestoneById',
    body: (request: { chainId: number }) => request,
    reply: record<{ header: string; desc: string; iconUrl: string }>({}, {}),
  }),
};
