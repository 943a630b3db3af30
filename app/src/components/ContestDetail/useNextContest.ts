import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import type { ContestRecord } from '@/core/records/contests';

type Similar = { matchId: number; fullId: number; contest: ContestRecord };

const { JOINED_SIMILAR_CONTEST } = EventNames;

/** Whoever finds a contest full and joins its twin is shown the twin: the full one knows nothing of that join. */
export function useNextContest(matchId: number, contestId: number) {
  const navigation = useNavigation<{ setParams: (params: object) => void }>();
  useEffect(() => {
    const goOn = (joined: Similar) => {
      if (joined.matchId !== matchId || joined.fullId !== contestId) return;
      navigation.setParams({ contestId: joined.contest.contestId, joinedContest: joined.contest });
    };
    Events.addListener(JOINED_SIMILAR_CONTEST, goOn);
    return () => Events.removeListener(JOINED_SIMILAR_CONTEST, goOn);
  }, [matchId, contestId, navigation]);
}
