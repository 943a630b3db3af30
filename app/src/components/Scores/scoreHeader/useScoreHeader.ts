import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { useMatchEnd } from '@/components/Commons/useMatchEnd';
import { useOpenedMatch } from '@/components/Commons/useOpenedMatch';
import { getUltimateTeam, updateUltimateTeam } from '@/core/actions/contestActions';
import { ultimateTeam } from '@/core/api/readers/teams';
import { Ws } from '@/core/constants/Ws';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { useOnceSeen } from '@/ui/hooks/useOnceSeen';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';

/** The pages that carry a score header, as they are reported. */
export type ScoreHeaderPage = 'Leaderboard' | 'JOINEDCONTESTS' | 'MARQUEE' | 'LeaderboardScreenV2';

export type ScoreHeaderProps = {
  matchId: number;
  /** Needn't be given: the lists know it. */
  matchStatus?: number;
  screen: ScoreHeaderPage;
  /** Off: one line tells the score, and nothing opens under it. */
  scoreboard?: boolean;
  /** Asks for the ultimate team again, also when the store has it. */
  reloadScore?: boolean;
  /** Stands below the buttons. */
  children?: ReactNode;
};

const { CONTESTS } = TaxonomyEvents;

/** The best team that the match allowed so far: its points, kept current, and the ways on from the header. */
export function useScoreHeader({ matchId, matchStatus, screen, reloadScore }: ScoreHeaderProps) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const navigation = useNavigation();
  const opened = useOpenedMatch(matchId);
  const status = matchStatus ?? opened.matchStatus;
  // The store has one such team for all matches.
  const totalPoints = useAppSelector(({ contests }) =>
    contests.ultimateTeam.matchId === matchId ? contests.ultimateTeam.totalPoints : 0,
  );
  const points = totalPoints ? Number(totalPoints).toFixed(2) : '0';

  useEffect(() => {
    const isKnown = store.getState().contests.ultimateTeam.matchId === matchId;
    if (reloadScore || !isKnown) void dispatch(getUltimateTeam(matchId));
  }, [matchId]);

  const catchUp = useOnceSeen(() => void dispatch(getUltimateTeam(matchId, true)));
  // Under another screen pushes are let go: one request makes up for them all.
  useSocketMessage(Ws.EVENTS.LIVE_MATCH_UPDATE, ({ matchPlayerStats }) => {
    const team = ultimateTeam(matchPlayerStats);
    if (team?.matchId !== matchId || !team.totalPoints) return;
    if (navigation.isFocused()) dispatch(updateUltimateTeam(team));
    else catchUp();
  });
  useSocketMessage(RECONNECTED, catchUp);
  useMatchEnd(status, catchUp);

  return {
    status,
    points,
    hasTeam: !!totalPoints,
    openPlayerStats() {
      Taxonomy.queue(CONTESTS.T_VIEW_PLAYER_STATS_CLICKED, { matchId, screen });
      NavigationService.navigate('CompletedPlayerStats', { matchId, matchStatus: status });
    },
    openUltimateTeam() {
      Taxonomy.queue(CONTESTS.T_ULTIMATE_TEAM_CLICKED, { matchId });
      if (totalPoints) {
        NavigationService.navigate('TeamPreview', { matchId, ultimate: true, matchStatus: status });
      }
    },
  };
}
