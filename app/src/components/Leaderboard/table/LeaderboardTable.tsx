/*
 * Builds the whole leaderboard of a contest and keeps it current. useLiveLeaderboard yields the
 * board, BoardProvider hands it down, and the titles, the cut-off and the rows read from it, so
 * the parent passes rows only ids, positions and facts common to the table. The match status and
 * the contest's kind decide which parts are shown, and a user who may not see the teams yet gets
 * NotJoined in place of the table.
 */
import { StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import { colors } from '@/ui/theme/LegacyTheme';
import { useTeamSwitch } from '../../ContestDetail/useTeamSwitch';
import { isEnhancedPrize } from '../../Contests/contestFacts';
import { useContestPlace } from '../../Contests/contestPlace';
import { BoardRows } from '../BoardRows';
import { BoardProvider } from '../board';
import { DownloadTeamsButton } from '../download/DownloadTeamsButton';
import { BoardTitle } from '../head/BoardTitle';
import { ColumnTitles } from '../head/ColumnTitles';
import { CutOffBox } from '../head/CutOffBox';
import { useLiveLeaderboard } from '../useLiveLeaderboard';
import { useSteady } from '../useSteady';
import { useTeamOpener } from '../useTeamOpener';
import { NotJoined } from './NotJoined';
import { TableRow } from './TableRow';
import { UsernameHint } from './UsernameHint';

export type LeaderboardTableProps = {
  contest: ContestRecord;
  /** The user has begun to scroll the rows. */
  onDrag?: () => void;
};

/** Who is in a contest, and how they rank while the match goes on. */
export function LeaderboardTable({ contest, onDrag }: LeaderboardTableProps) {
  const { match, offersBoosters, offersVip, appConfigs } = useContestPlace();
  // Called before the choice between table and NotJoined, so the board exists in both cases;
  // NotJoined reads its order to pick the right words.
  const board = useLiveLeaderboard(contest, { expert: 'first', showsBoosters: true });
  // This handler and the next are made once here and shared by all rows, each of which calls them
  // with its own team or team id.
  const onOpen = useSteady(useTeamOpener(contest.contestId));
  const onSwitch = useSteady(useTeamSwitch(contest));
  const { contestId, contestCategoryType, displayAttributes, userJoinedTeams, teamsDownloadLink } = contest;
  const matchStatus = match?.matchStatus;
  // A match without a known status doesn't count as upcoming, so it is laid out like a started
  // one, with the cut-off and a points column.
  const isUpcoming = matchStatus === Match.MATCH_STATUS.UPCOMING;
  const isAgainstScore = contestCategoryType === Contest.CONTEST_CATEGORY.BEAT_THE_SCORE;
  const hidesGoods = isEnhancedPrize(contest);
  // Left undefined when boosters aren't offered, which is enough to keep TableRow from drawing any
  // booster icon.
  const boosterIcons = offersBoosters ? appConfigs?.boosterIconMap : undefined;
  // All three must hold. Before the match, a dyw contest hides its teams from a user with none
  // joined; a single joined team, or the start of the match, brings the table back.
  const isHidden = isUpcoming && !!displayAttributes.dyw && !userJoinedTeams.length;
  return (
    <BoardProvider value={board}>
      {isHidden ? (
        <NotJoined contest={contest} />
      ) : (
        <View style={styles.table}>
          {isUpcoming || isAgainstScore ? null : (
            <BoardTitle contest={contest}>
              {teamsDownloadLink ? (
                <DownloadTeamsButton contestId={contestId} fileUrl={teamsDownloadLink} />
              ) : null}
            </BoardTitle>
          )}
          {isUpcoming ? null : <CutOffBox contestId={contestId} />}
          <ColumnTitles side={isUpcoming && !isAgainstScore ? 'switch' : 'points'} />
          <BoardRows
            onDrag={onDrag}
            renderRow={(teamId, index) => (
              <TableRow
                teamId={teamId}
                index={index}
                matchStatus={matchStatus}
                isAgainstScore={isAgainstScore}
                hidesGoods={hidesGoods}
                offersVip={offersVip}
                boosterIcons={boosterIcons}
                onOpen={onOpen}
                onSwitch={onSwitch}
              />
            )}
          >
            <UsernameHint matchStatus={matchStatus} />
          </BoardRows>
        </View>
      )}
    </BoardProvider>
  );
}

const styles = StyleSheet.create({
  table: {
    flex: 1,
    borderWidth: 1,
    borderColor: colors.borderGrayLighter7,
    backgroundColor: colors.bgWhite,
  },
});
