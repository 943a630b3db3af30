/*
 * Keeps one live board per mounted list and feeds it from the store, the socket and the app's
 * events. The board is made on the first render and handed back to the list, while effects start
 * it, stop it and tell it what has changed. Scores arrive as pushes; where pushes may have been
 * missed, the board is asked to catch up instead. Two refs carry values between renders without
 * causing one: the current rules and the last seen team count and boosters.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { showGenericError } from '@/core/actions/errorActions';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Events as EventNames } from '@/core/constants/Events';
import { Match } from '@/core/constants/Match';
import { Ws } from '@/core/constants/Ws';
import { Events } from '@/core/events';
import type { ContestRecord } from '@/core/records/contests';
import { useAppStore } from '@/core/store/hooks';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { useOnceSeen } from '@/ui/hooks/useOnceSeen';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { useMatchEnd } from '../Commons/useMatchEnd';
import { useContestPlace } from '../Contests/contestPlace';
import { LiveLeaderboard } from './LiveLeaderboard';
import type { LeaderboardRules } from './leaderboardModel';
import { readLeaderboardPush } from './readLeaderboardPush';
import { storeOwnRanks } from './storeOwnRanks';

const { REFRESH_LB_TEAMS_IN_UPCOMING_MATCH } = EventNames;

type Options = Pick<LeaderboardRules, 'expert' | 'pairsCutOff'> & {
  /** Rows show what a booster has brought: they are asked for again when one is applied. */
  showsBoosters: boolean;
  /** Where the list shares its place with others: it is asked for each time that the user comes to it. */
  isShown?: boolean;
};

/** The leaderboard of a contest for as long as its list is mounted. */
export function useLiveLeaderboard(contest: ContestRecord, options: Options) {
  const { expert, pairsCutOff, showsBoosters, isShown = true } = options;
  const { matchId, match } = useContestPlace();
  const { contestId, userJoinedTeams, perks } = contest;
  const store = useAppStore();
  const navigation = useNavigation();
  const matchStatus = match?.matchStatus;
  const rules = useRef<LeaderboardRules>({ matchStatus, expert, pairsCutOff });
  // The initialiser runs once, so `fetchPage` keeps the match and contest ids of the first render.
  // Another contest needs a fresh mount.
  const [board] = useState(
    () =>
      new LiveLeaderboard({
        // Handed over as a function, so that the board reads the rules of the moment and not those
        // it was made with.
        rules: () => rules.current,
        fetchPage: (token) => ApiWrapper.Api.getLeaderboard(matchId, contestId, token),
        onFirstPage: (page) => storeOwnRanks(store, page),
        onFailure: (message) => store.dispatch(showGenericError(message)),
      }),
  );

  // Stands before the effect that starts the board: effects run in the order written, so new rules
  // are in place when it starts.
  useEffect(() => {
    rules.current = { matchStatus, expert, pairsCutOff };
  }, [matchStatus, expert, pairsCutOff]);

  useEffect(() => {
    if (isShown) board.start();
  }, [board, isShown]);

  useEffect(() => {
    Events.addListener(REFRESH_LB_TEAMS_IN_UPCOMING_MATCH, board.switchTeam);
    return () => {
      board.stop();
      Events.removeListener(REFRESH_LB_TEAMS_IN_UPCOMING_MATCH, board.switchTeam);
    };
  }, [board]);

  const catchUp = () => {
    if (isShown) board.catchUp();
  };
  useSocketMessage(RECONNECTED, catchUp);
  useMatchEnd(matchStatus, catchUp);

  // Under another screen pushes are let go: one request makes up for them all.
  const catchUpOnceSeen = useOnceSeen(catchUp);
  useSocketMessage(Ws.EVENTS.LEADER_BOARD, (message) => {
    // Pushes for other contests come through the same event and are dropped here.
    if (message.matchId !== matchId || message.contestId !== contestId) return;
    if (!navigation.isFocused()) {
      catchUpOnceSeen();
      return;
    }
    const update = readLeaderboardPush(message);
    if (update) board.push(update);
  });

  const joined = userJoinedTeams.length;
  // Compared as text, because a new `perks` object with the same content must not cause a reload.
  const boosters = showsBoosters ? JSON.stringify(perks) : undefined;
  const seen = useRef({ joined, boosters });
  useEffect(() => {
    const former = seen.current;
    seen.current = { joined, boosters };
    const { isFirstPage, myTeams } = board.now();
    const isUpcoming = matchStatus === Match.MATCH_STATUS.UPCOMING;
    // Example: `joined` goes from 2 to 3 while the board holds 2 own teams, so it reloads. If the
    // board already holds 3, nothing is asked. On mount, both values equal the former ones, so
    // this effect asks for nothing.
    const hasNewTeam = isUpcoming && isFirstPage && joined !== former.joined && joined > myTeams.size;
    if (isShown && (hasNewTeam || boosters !== former.boosters)) board.reload();
  }, [joined, boosters]);

  return board;
}
