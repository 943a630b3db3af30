import { useRoute } from '@react-navigation/native';
import { createContext, useContext, useState } from 'react';
import type { JoinFlow } from './JoinFlow';
import { JoinGate } from './JoinGate';
import type { ValidateJoin } from './joinCall';
import type { JoinOrigin } from './openJoin';

export const JoinFlowContext = createContext<JoinFlow | null>(null);

/** Each screen has a gate of its own, and waits for its own answers. */
export function useJoinOrigin(): JoinOrigin {
  const { key: routeKey } = useRoute();
  const [gate] = useState(() => new JoinGate());
  return { routeKey, gate };
}

/** The way into a join, for a screen and all the cards on it. */
export function useJoin(): ValidateJoin {
  const flow = useContext(JoinFlowContext);
  const origin = useJoinOrigin();
  return (matchId, contest, isFromDetails = 0, isForce = 0, joinData, choice) =>
    void flow?.validate(origin, { matchId, contest, isFromDetails, isForce, joinData, choice });
}
