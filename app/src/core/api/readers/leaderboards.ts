/*
 * Reads leaderboards, their cards and their score breakups. Most readers name an id without which
 * the entry is unusable; in a list such an entry is left out, and the rest stay. The series page
 * needs nothing, so an empty record reads as a page with two empty lists.
 */
import type {
  LBCard,
  LBDetails,
  LBMatch,
  LBRankEntry,
  LBScoreBreakup,
  LeaderboardSummary,
  SeriesLeaderboardInfo,
  SeriesLeaderboardPage,
} from '../../records/leaderboards';
import { list, plain, record, text } from '../readReply';

type ScoringDetails = LBScoreBreakup['scoringDetails'];

export const leaderboardSummary = record<LeaderboardSummary>({}, {}, ['lbId']);
export const seriesLeaderboardInfo = record<SeriesLeaderboardInfo>(
  {},
  { lobbyIcon: text, bnzLobbyIcon: text },
  ['seriesId'],
);

const lbOfCard = record<LBCard['leaderboardDataDO']>({}, { lbDName: text });
/**
 * The inner record has no needed field of its own, so an empty one passes; a card that lacks it
 * altogether is dropped.
 */
export const lbCard = record<LBCard>({ leaderboardDataDO: lbOfCard }, { userData: record({}, {}) }, [
  'leaderboardDataDO',
]);
/**
 * Team names always end up as text: `7` becomes `'7'`, and a missing name becomes `''`.
 */
export const lbMatch = record<LBMatch>({ team1DName: text, team2DName: text }, {}, ['matchId']);
export const lbRankEntry = record<LBRankEntry>({}, {}, ['userId']);

export const lbDetails = record<LBDetails>(
  {
    prizeStructure: record<LBDetails['prizeStructure']>(
      { prizeStructureDO: list(record({}, {})) },
      { prizeDescription: list(plain<string>()) },
    ),
    lbDName: text,
  },
  {},
  ['lbId'],
);

/**
 * An empty `matchScores` is a valid breakup, a missing one isn't. Missing `scoringDetails` are
 * filled in as an empty record.
 */
export const lbScoreBreakup = record<LBScoreBreakup>(
  {
    matchScores: list(record({}, {})),
    scoringDetails: record<ScoringDetails>({}, { additionalScoreBuckets: list(record({}, {})) }),
  },
  {},
  ['matchScores'],
);

/** Past the last page nothing is listed. */
export const seriesLeaderboardPage = record<SeriesLeaderboardPage>(
  { leaderboard: list(record({}, {})), seriesPrizeDetail: list(record({}, {})) },
  { seriesPrizeText: list(plain<string>()), seriesBannerUrl: text },
);
