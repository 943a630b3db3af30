import { isRecord } from '@/core/helpers/parseRecord';
import type {
  ContestDisplayAttributes,
  ContestFilterGroup,
  ContestListResponse,
  ContestPerk,
  ContestRecord,
  ContestSection,
  FilterTag,
  JoinedTeamEntry,
  LbDetails,
  PrizeStructureEntry,
  WinDiscount,
} from '../../records/contests';
import type { JoinConfirmResponse } from '../../records/joins';
import type { JoinCountEntry } from '../../store/contestLists';
import { anything, list, plain, type Reader, record, text, texts } from '../readReply';
import { match } from './matches';
import { userTeam } from './teams';

type Field<Key extends keyof ContestRecord> = NonNullable<ContestRecord[Key]>;

type Booster = NonNullable<ContestDisplayAttributes['boosterDetails']>[number];

const ids = list(plain<number>());
const winDiscount = record<WinDiscount>({ winDiscIds: ids }, {});
export const contestLbDetails = record<LbDetails>({}, texts('lbText', 'lbIcon'));

const displayAttributes = record<ContestDisplayAttributes>(
  {},
  {
    filterTags: ids,
    boosterDetails: list(record<Booster>({}, texts('name', 'iconUrl', 'usp'), ['perkId'])),
    ...texts('imgUrl', 'przIconUrl', 'addtnlInfoTxt', 'conLine', 'conLineImgUrl', 'footerText'),
  },
);

const always = {
  prizeStructure: list(
    record<PrizeStructureEntry>({ rank: text }, texts('ticketName', 'whiteGoods', 'whiteGoodsUrl')),
  ),
  userJoinedTeams: list(
    record<JoinedTeamEntry>(
      {},
      { perkIds: ids, ...texts('userTeamName', 'uName', 'username', 'teamName', 'ticketName', 'whiteGoods') },
      ['userTeamId'],
    ),
  ),
  displayAttributes,
};

const sometimes = {
  childMatches: list<unknown>(anything),
  parentContest: (value: unknown): Field<'parentContest'> | undefined => parentContest(value),
  parentMatch: match,
  efParts: record<Field<'efParts'>>({}, {}),
  entryFeeDetails: record<Field<'entryFeeDetails'>>({ tileNumVsEfeeMap: record({}, {}) }, {}),
  prizeDetails: record<Field<'prizeDetails'>>({}, { prizeDescription: list(plain<string>()) }),
  winDiscInfo: winDiscount,
  mileStoneDetails: list(
    record<Field<'mileStoneDetails'>[number]>({}, {}, ['score', 'multiplier', 'prizeValue']),
  ),
  lbDetails: contestLbDetails,
  perks: list(record<ContestPerk>({}, texts('name', 'iconUrl', 'imgUrl', 'usp'), ['id'])),
  ...texts('contestName', 'contestDisplayName', 'contestTabName', 'contestTileTag', 'contestCardIcon'),
  ...texts('contestDetailsOnTile', 'prizeDetailsOnTile', 'entryFeeDesc', 'ticketName', 'inviteCode'),
  ...texts('creatorLogin', 'joinConfirmationOverlayText', 'bafShareLinkText', 'bafMsgText'),
  ...texts('expertName', 'expertImgUrl', 'expertVideoLink', 'teamsDownloadLink'),
};

const parentContest: Reader<Field<'parentContest'>> = record<ContestRecord>(always, sometimes);

const anyContest = record<ContestRecord>(always, sometimes, ['contestId']);

/**
 * Given to a contest that came without attributes, so that cards can read them. The filter recognises it, and
 * leaves such a contest out.
 */
export const NO_ATTRIBUTES: ContestDisplayAttributes = {};

function contestRecord(value: unknown) {
  const isPlain = isRecord(value) && !isRecord(value.displayAttributes);
  const read = anyContest(value);
  if (read && isPlain) read.displayAttributes = NO_ATTRIBUTES;
  return read;
}

/** A contest, or a record that is one and carries more scalar fields. */
export const contestOf = <Contest extends ContestRecord = ContestRecord>() =>
  contestRecord as Reader<Contest>;

export const contest = contestOf();

/** What every contest list of a match carries; a list adds its own parts to these. */
export const contestListParts = {
  always: { contests: list(contest), userTeams: list(userTeam) },
  sometimes: {
    filterTags: list(record<FilterTag>({}, {}, ['id'])),
    lbDetails: contestLbDetails,
    shareCard: record<NonNullable<ContestListResponse['shareCard']>>({}, {}),
  },
};

export const contestList = record<ContestListResponse>(contestListParts.always, contestListParts.sometimes, [
  'contests',
]);

/**
 * The reply to a join. Without contests it isn't the service's own, but a gateway's message, say: it counts
 * as lost.
 */
export const paidContestList = record<JoinConfirmResponse>(
  contestListParts.always,
  contestListParts.sometimes,
  ['contests'],
);

/** Of a push: how many teams the open contest of each template has. */
export const joinCounts = list(record<JoinCountEntry>({}, {}, ['contestTemplateId', 'contestId', 'joined']));

export const contestSection = record<ContestSection>({ cIds: ids, allcIds: ids }, {}, ['id']);
export const contestFilterGroup = record<ContestFilterGroup>({ buckets: list(record({}, {})) }, {}, ['type']);
