/*
 * Reads bundle offers, private contests and host transactions, using the contest and team readers
 * for the nested parts. A contest without its id, or a team without its own, is left out of its
 * list, and the offer around it stays.
 */
import type {
  BundleOffer,
  HostTransaction,
  NestedTeams,
  PrivateContestDefaults,
  PrivateContestRecord,
} from '../../records/offers';
import { list, record } from '../readReply';
import { contestOf } from './contests';
import { userTeam } from './teams';

type Ranges = PrivateContestDefaults['rangesList'][number];
type OfferInfo = BundleOffer['info'];
type OfferTeams = NonNullable<BundleOffer['userTeams']>;

export const privateContest = contestOf<PrivateContestRecord>();

/**
 * Kept apart from `bundleOffer` so that another record can take the same fields and add its own.
 */
export const bundleOfferParts = {
  always: {
    info: record<OfferInfo>({ disc: record({}, {}) }, {}),
    bundledContests: list(contestOf<BundleOffer['bundledContests'][number]>()),
    intentContests: list(contestOf()),
  },
  sometimes: {
    userTeams: record<OfferTeams>({ userTeams: list(userTeam) }, {}),
    msg: record<NonNullable<BundleOffer['msg']>>({}, {}),
  },
};

/**
 * `intentContests` isn't needed: if missing, it becomes an empty list. An offer without `info` or
 * `bundledContests` is refused.
 */
export const bundleOffer = record<BundleOffer>(bundleOfferParts.always, bundleOfferParts.sometimes, [
  'info',
  'bundledContests',
]);

export const privateContestDefaults = record<PrivateContestDefaults>(
  {
    wnrCntMap: list(record({}, {})),
    rangesList: list(record<Ranges>({ ranges: list(record({}, {})) }, {})),
  },
  {},
  ['wnrCntMap', 'rangesList'],
);

export const hostTransaction = record<HostTransaction>({}, {}, ['id']);
export const nestedTeams = record<NestedTeams>({ userTeams: list(userTeam) }, {});
