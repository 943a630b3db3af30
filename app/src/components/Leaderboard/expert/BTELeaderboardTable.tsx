/*
 * Lays out the leaderboard for a contest against an expert: title, expert, column titles and rows.
 * One live board is made here and handed down through the provider; the head and the expert's box
 * read from it by useStanding, which throws outside a provider. The same opener serves the
 * expert's box and the rows, so a touch on either goes the same way.
 */
import { StyleSheet, View } from 'react-native';
import { Leaderboard } from '@/core/constants/Leaderboard';
import { Match } from '@/core/constants/Match';
import { colors } from '@/ui/theme/LegacyTheme';
import { useTeamSwitch } from '../../ContestDetail/useTeamSwitch';
import { useContestPlace } from '../../Contests/contestPlace';
import { BoardRows } from '../BoardRows';
import { BoardProvider, useStanding } from '../board';
import { BoardTitle } from '../head/BoardTitle';
import { ColumnTitles } from '../head/ColumnTitles';
import { CutOffLines, CutOffNote } from '../head/CutOff';
import type { TeamRankState } from '../leaderboardModel';
import type { LeaderboardTableProps } from '../table/LeaderboardTable';
import { useLiveLeaderboard } from '../useLiveLeaderboard';
import { useSteady } from '../useSteady';
import { useTeamOpener } from '../useTeamOpener';
import { ExpertBox } from './ExpertBox';
import { ExpertRow } from './ExpertRow';

type HeadProps = { contestId: number; onOpen: (team: TeamRankState) => void };

/** The expert, and beside him what counts for the leaderboard over several matches. */
function Head({ contestId, onOpen }: HeadProps) {
  // Undefined as long as the board has no details; the head then shows the expert alone.
  const lbDetails = useStanding((view) => view.lbDetails);
  const { rank, formulaType } = lbDetails ?? {};
  // The cut-off is shown only with a rank and under the NORMAL formula. A rank of 0 counts as
  // none, and both the lines and the note below go by this one value.
  const cutOff = rank && formulaType === Leaderboard.SCORING_FORMULA_TYPE.NORMAL ? lbDetails : undefined;
  // The left half is drawn even when it is empty, because it takes up the free width and so keeps
  // the expert at the right edge.
  return (
    <>
      <View style={styles.head}>
        <View style={styles.half}>
          {cutOff && rank ? <CutOffLines {...cutOff} rank={rank} contestId={contestId} /> : null}
        </View>
        <ExpertBox onOpen={onOpen} />
      </View>
      {cutOff ? <CutOffNote /> : null}
    </>
  );
}

/** The leaderboard of a contest against an expert, who stands above it. */
export function BTELeaderboardTable({ contest, onDrag }: LeaderboardTableProps) {
  const { match, offersVip } = useContestPlace();
  // The expert is ruled "apart" because he has his box in the head.
  const board = useLiveLeaderboard(contest, { expert: 'apart', showsBoosters: false });
  const onOpen = useSteady(useTeamOpener(contest.contestId));
  const onSwitch = useSteady(useTeamSwitch(contest));
  // Decides the side column: an upcoming match offers the switch of teams, any other shows points.
  // A match that isn't known yet counts as the latter.
  const matchStatus = match?.matchStatus;
  return (
    <BoardProvider value={board}>
      <View style={styles.table}>
        <BoardTitle contest={contest} />
        <Head contestId={contest.contestId} onOpen={onOpen} />
        <ColumnTitles side={matchStatus === Match.MATCH_STATUS.UPCOMING ? 'switch' : 'points'} />
        <BoardRows
          onDrag={onDrag}
          renderRow={(teamId, index) => (
            <ExpertRow
              teamId={teamId}
              index={index}
              matchStatus={matchStatus}
              offersVip={offersVip}
              onOpen={onOpen}
              onSwitch={onSwitch}
            />
          )}
        />
      </View>
    </BoardProvider>
  );
}

/**
 * The half takes what the expert's box leaves of the row, and that box is at most 170 wide.
 */
const styles = StyleSheet.create({
  table: { flex: 1, backgroundColor: colors.bgWhite },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: colors.borderGrayLighter7,
    backgroundColor: colors.bgBlueLighter4,
  },
  half: { flex: 1 },
});
