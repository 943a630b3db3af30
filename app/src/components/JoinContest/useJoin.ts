/*
 * Gives screens and cards the functions that start a join, bound to the flow from the context and
 * to the route they are on. Each function packs its arguments into one object and passes it to the
 * matching public or private join. The caller gets nothing back: results and refusals are dealt
 * with inside the flow.
 */
import { useRoute } from '@react-navigation/native';
import { createContext, useContext } from 'react';
import type { JoinFlow } from './JoinFlow';
import type { CreatePrivateContest, JoinByCode, ValidateJoin, ValidatePrivateJoin } from './joinCall';
import type { JoinOrigin } from './openJoin';
import { joinByCode, validateInvitation } from './privateJoin/joinByCode';
import { openOwnContest } from './privateJoin/openOwnContest';
import { validateJoin } from './publicJoin/validateJoin';

/**
 * Null without a provider, in which case the join functions do nothing.
 */
export const JoinFlowContext = createContext<JoinFlow | null>(null);

type Joins = {
  validateJoin: ValidateJoin;
  validatePrivateContestJoin: ValidatePrivateJoin;
  getInviteDetailsAndProceedToJoin: JoinByCode;
  createPrivateContestValidate: CreatePrivateContest;
};

/** All ways into a contest, for a screen and the cards on it. */
export function useJoins(): Joins {
  const flow = useContext(JoinFlowContext);
  // useRoute throws outside a navigator's screen, so the hook can be used only below one. The key
  // names this one instance of the screen, even if the same screen is open twice.
  const { key: routeKey } = useRoute();
  const origin: JoinOrigin = { routeKey };
  // Drops the promise on purpose; start must handle its own failures.
  const run = (start: (flow: JoinFlow) => Promise<void>) => {
    if (flow) void start(flow);
  };
  // These functions are new at every render, so an effect that depends on one of them runs each
  // time.
  return {
    validateJoin: (matchId, contest, isFromDetails = 0, isForce = 0, joinData, choice) =>
      run((host) =>
        validateJoin(host, origin, { matchId, contest, isFromDetails, isForce, joinData, choice }),
      ),
    validatePrivateContestJoin: (matchId, inviteCode, contest, joinData) =>
      run((host) => validateInvitation(host, origin, { matchId, inviteCode, contest, joinData })),
    getInviteDetailsAndProceedToJoin: (inviteCode, matchId) =>
      run((host) => joinByCode(host, origin, inviteCode, matchId)),
    createPrivateContestValidate: (matchId, entryFee, totalPrizeAmount, contestSize, isMultiTeamAllowed) =>
      run((host) =>
        openOwnContest(host, origin, {
          matchId,
          entryFee,
          totalPrizeAmount,
          contestSize,
          isMultiTeamAllowed,
        }),
      ),
  };
}

/** The way into a public contest. */
export const useJoin = (): ValidateJoin => useJoins().validateJoin;
