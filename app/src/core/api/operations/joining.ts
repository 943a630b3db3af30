import { isRecord } from '@/core/helpers/parseRecord';
import { RuntimePermissionEnum } from '../../constants/RuntimePermissionEnum';
import type { ContestListResponse, ContestRecord } from '../../records/contests';
import type {
  BundleSelection,
  JoinConfirmRequest,
  JoinValidationRequest,
  JoinValidationResponse,
} from '../../records/joins';
import type { MatchRecord } from '../../records/matches';
import type { VipRefusal } from '../../records/money';
import type { BundleOffer, PrivateContestRecord } from '../../records/offers';
import { checksLocation, type Geo } from '../Departure';
import { defineOperation } from '../defineOperation';
import { JOURNEYS } from '../journeys';
import { contestOf, paidContestList } from '../readers/contests';
import { match } from '../readers/matches';
import { boosterPerk, vipRefusal } from '../readers/money';
import { bundleOffer, bundleOfferParts, nestedTeams, privateContest } from '../readers/offers';
import { userTeam } from '../readers/teams';
import { list, type Reader, record } from '../readReply';
import { contestKinds, nonCash } from './flavourFields';

type BoosterChoice = { matchId: number; contestId: number; teamId: number; perkId: number };

const { VPX_JOIN_CONTEST } = RuntimePermissionEnum.ORIGIN_IDS;

const joinRefusal = record<{ vipInfo?: VipRefusal }>({}, { vipInfo: vipRefusal });

const teamsThatMayJoin: Reader<JoinValidationResponse['userTeams']> = (value) =>
  Array.isArray(value) ? list(userTeam)(value) : nestedTeams(value);

/**
 * A bundle that is joined answers with the contests; one that the user has to confirm again, with the offer.
 */
const bundleConfirmation: Reader<ContestListResponse | BundleOffer> = (value) =>
  isRecord(value) && 'msg' in value ? bundleOffer(value) : paidContestList(value);

export const joiningOperations = {
  joinContestValidation: defineOperation({
    path: 'api/lobbyApi/contests/v1/joinContestValidation',
    body: (join: JoinValidationRequest, _geo?: Geo) => join,
    reply: record<JoinValidationResponse>({ userTeams: teamsThatMayJoin }, { perks: list(boosterPerk) }, [
      'userTeams',
    ]),
    refusal: joinRefusal,
    location: ([, geo]) => (checksLocation(geo) ? VPX_JOIN_CONTEST : undefined),
  }),
  joinContestConfirm: defineOperation({
    path: 'api/lobbyApi/contests/v1/joinContestConfirm',
    body: (join: JoinConfirmRequest, _geo?: Geo) => ({ ...join, ...contestKinds, ...nonCash }),
    reply: paidContestList,
    refusal: joinRefusal,
    journey: JOURNEYS.CONTEST,
    location: ([, geo]) => (checksLocation(geo) ? VPX_JOIN_CONTEST : undefined),
  }),
  getInviteCodeDetails: defineOperation({
    path: 'api/lobbyApi/v1/inviteCode',
    body: (inviteCode: string, matchId?: number) => ({ inviteCode, matchId }),
    reply: record<{ match: MatchRecord; contest: PrivateContestRecord }>(
      { match, contest: privateContest },
      {},
      ['match', 'contest'],
    ),
  }),
  applyBoosterToSelectedTeam: defineOperation({
    path: '/api/lobbyApi/loyalty/v1/applyPerk',
    body: (apply: BoosterChoice) => apply,
    reply: contestOf<ContestRecord & { userCoins: number }>(),
  }),
  getUserBundleConfig: defineOperation({
    path: '/api/lobbyApi/contests/bundle/v1/getUserBundle',
    body: (matchId: number, triggerId: number, contestId?: number) => ({
      matchId,
      triggerId,
      ...(contestId && { contestId }),
    }),
    reply: bundleOffer,
  }),
  bundleContestJoinValidate: defineOperation({
    path: '/api/lobbyApi/contests/bundle/v1/joinValidate',
    body: (selection: BundleSelection) => selection,
    reply: bundleOffer,
  }),
  bundleContestJoinConfirm: defineOperation({
    path: '/api/lobbyApi/contests/bundle/v1/joinConfirm',
    body: (selection: BundleSelection) => ({ ...selection, isParentSupported: true as const }),
    reply: bundleConfirmation,
    refusal: record<Partial<BundleOffer>>({}, { ...bundleOfferParts.always, ...bundleOfferParts.sometimes }),
  }),
};
