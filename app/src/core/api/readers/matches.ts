import { isRecord } from '@/core/helpers/parseRecord';
import { setServiceTime } from '@/core/helpers/serviceClock';
import type {
  CricketMiniScore,
  DYWProps,
  MatchGroupInfo,
  MatchListReply,
  MatchMap,
  MatchRecord,
  MatchTeam,
  SportsTabInfo,
} from '../../records/matches';
import type { Millis } from '../../records/units';
import { emptyMatchMap } from '../../store/matchMaps';
import { anything, list, mapOf, plain, type Reader, record, text, texts } from '../readReply';
import { leaderboardSummary, seriesLeaderboardInfo } from './leaderboards';
import { teamsBoard } from './scores';

type AddInfo = NonNullable<MatchRecord['addInfo']>;
type GroupInfo = NonNullable<MatchListReply['groupInfo']>;

const team = record<MatchTeam>({ dName: text }, texts('name', 'teamFlagURL', 'teamJerseyURL'));

const cricketMiniScore = record<CricketMiniScore>(
  {},
  { batsmen: list(record({}, {})), bowlers: list(record({}, {})), thisOvers: list(plain<string>()) },
);

/** Of a live match; a push carries one too. */
export const miniScore: Reader<NonNullable<MatchRecord['miniScore']>> = (value) => {
  if (!isRecord(value) || !('football' in value)) return cricketMiniScore(value);
  const football = teamsBoard(value.football);
  return football && { football };
};

const assets = record<NonNullable<DYWProps['assets']>>(
  {},
  texts('cSImg', 'cSSubTxt', 'csBgImg', 'animUrl', 'mTileBGImg', 'mTileSrsImg'),
);

const addInfo = record<AddInfo>(
  {},
  {
    lbIds: list(plain<number>()),
    dYWProps: record<DYWProps>({}, { assets }),
    matchResult: record({}, {}),
    ...texts('tileTagImgUrl', 'mTileBGImg', 'mTileSrsImg', 'cricBuzzVideoLink', 'cricInfoVideoLink'),
  },
);

export const match = record<MatchRecord>(
  { team1: team, team2: team },
  {
    miniScore,
    addInfo,
    seriesAssets: record<NonNullable<MatchRecord['seriesAssets']>>({}, { cupImg: text }),
    ...texts('score', 'tossResultText', 'coverageInfo', 'seriesDname', 'seriesName', 'displayName'),
    ...texts('expertDesc', 'expertImgUrl'),
  },
  ['matchId'],
);

const allThreeLists = record<MatchMap>({ 1: list(match), 2: list(match), 3: list(match) }, {}, [1, 2, 3]);

/** An empty record says that there are no matches at all; a map that lacks a list is unusable. */
export const matchMap: Reader<MatchMap> = (value) =>
  isRecord(value) && !Object.keys(value).length ? emptyMatchMap() : allThreeLists(value);

const groups = list(
  record<MatchGroupInfo>({ matchIdList: list(plain<number>()) }, { groupName: text }, ['groupId']),
);

/** What every match list carries; a list adds its own parts to these. */
export const matchListParts = {
  always: { matches: matchMap },
  sometimes: {
    groupInfo: record<GroupInfo>({}, { 1: groups, 2: groups, 3: groups }),
    controlFlags: anything,
    seriesLeaderBoards: mapOf(seriesLeaderboardInfo),
    lbDetails: list(leaderboardSummary),
  },
};

export const matchList = record<MatchListReply>(matchListParts.always, matchListParts.sometimes, ['matches']);

/** Every match list tells the service's time. The client's clock is set as the list arrives. */
export const withServiceTime =
  <List extends { systemTime: Millis }>(read: Reader<List>) =>
  (value: unknown, took: Millis) => {
    const reply = read(value);
    if (reply) setServiceTime(reply.systemTime, took);
    return reply;
  };

const SPORTS: readonly unknown[] = [1, 2, 3];
const anyTab = record<SportsTabInfo>({ displayName: text }, { assetUrl: text }, ['sportsType']);

/** Another sport would need rules and pictures that this client doesn't have. */
export const sportsTab: Reader<SportsTabInfo> = (value) => {
  const tab = anyTab(value);
  return tab && SPORTS.includes(tab.sportsType) ? tab : undefined;
};
