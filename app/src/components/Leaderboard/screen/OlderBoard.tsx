/*
 * Puts a contest's leaderboard together, from its title down to the rows. One hook supplies the
 * board and the provider hands it down, so BoardRows is given nothing but a way to draw a row. A
 * row in turn gets a team's id and index; the rest of what it needs is the same for all rows and
 * is worked out once up here.
 */
import { StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../../Contests/contestPlace';
import { BoardRows } from '../BoardRows';
import { BoardProvider } from '../board';
import { DownloadTeamsButton } from '../download/DownloadTeamsButton';
import { BoardTitle } from '../head/BoardTitle';
import { ColumnTitles } from '../head/ColumnTitles';
import { lastPrizeRank } from '../row/lastPrizeRank';
import { useLiveLeaderboard } from '../useLiveLeaderboard';
import { useSteady } from '../useSteady';
import { OlderCutOff } from './OlderCutOff';
import { OlderRow } from './OlderRow';
import { TeamsHint } from './TeamsHint';
import { useOlderOpener } from './useOlderOpener';

export function OlderBoard({ contest }: { contest: ContestRecord }) {
  const { match, offersBoosters, offersVip, appConfigs } = useContestPlace();
  const board = useLiveLeaderboard(contest, { expert: 'among others', showsBoosters: false });
  // One opener serves all rows. It already knows the contest, so a row isn't told the contest's
  // id.
  const onOpen = useSteady(useOlderOpener(contest.contestId));
  const matchStatus = match?.matchStatus;
  // While the match isn't known its status is undefined, which doesn't count as upcoming: the
  // cut-off and the title for points are then in place, as they are once the match has begun.
  const isUpcoming = matchStatus === Match.MATCH_STATUS.UPCOMING;
  // The teams' file is for who is in.
  const teamsLink = contest.userJoinedTeams.length ? contest.teamsDownloadLink : undefined;
  // Worked out here once instead of in each row. With '101-500' as the last band it is 500, and
  // without any bands 0.
  const lastPrize = lastPrizeRank(contest.prizeStructure);
  const boosterIcons = appConfigs?.boosterIconMap;
  // The download button and the hint both follow teamsLink, so they can't disagree about whether
  // there is a file. An empty link counts as none for both.
  return (
    <BoardProvider value={board}>
      <View style={styles.board}>
        <BoardTitle contest={contest} titleId="leaderboard-header" countId="joined-team-count">
          {teamsLink ? <DownloadTeamsButton contestId={contest.contestId} fileUrl={teamsLink} /> : null}
        </BoardTitle>
        <TeamsHint hasTeams={!!teamsLink} />
        {isUpcoming ? null : <OlderCutOff contestId={contest.contestId} />}
        <ColumnTitles side={isUpcoming ? undefined : 'points'} />
        <BoardRows
          renderRow={(teamId, index) => (
            <OlderRow
              teamId={teamId}
              index={index}
              matchStatus={matchStatus}
              lastPrize={lastPrize}
              offersVip={offersVip}
              offersBoosters={offersBoosters}
              boosterIcons={boosterIcons}
              onOpen={onOpen}
            />
          )}
        />
      </View>
    </BoardProvider>
  );
}

const styles = StyleSheet.create({ board: { flex: 1, backgroundColor: colors.bgWhite } });
