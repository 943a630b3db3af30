import { createContext, type ReactNode, useContext, useState } from 'react';
import { LoyaltyEnums } from '@/core/constants/LoyaltyEnums';
import { SplitTest } from '@/core/featureData/SplitTest';
import { isDYWMatch } from '@/core/helpers/contest/doubleYourWinnings';
import type { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import type { AppConfigs } from '@/core/records/configuration';
import type { ContestRecord, LbDetails } from '@/core/records/contests';
import type { AppState } from '@/core/store/appStore';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/selectors/user';
import type { Milestone, SectionData, ValidateJoin } from '../JoinContest/joinCall';
import type { LeaderboardBadge } from './contestFacts';

/** What a screen does when a card is touched. A gesture that the screen has no answer for does nothing. */
export type ContestActions = {
  validateJoin?: ValidateJoin;
  /** `milestone`: the reward that is chosen on the card. `sectionData`: of a card in a lobby with sections. */
  openContest?: (contest: ContestRecord, milestone?: Milestone, sectionData?: SectionData) => void;
  openPrizes?: (contest: ContestRecord) => void;
  /** How the user stands in a contest over several matches. */
  openSuperMega?: (contest: ContestRecord) => void;
  openLeaderboard?: (badge: LeaderboardBadge) => void;
  inviteFriends?: (contest: ContestRecord) => void;
  /** Of a contest that leaves the fee to the user. */
  chooseFee?: (contest: ContestRecord) => void;
};

export type MatchOfContests = NonNullable<ReturnType<typeof getMatchDetailById>>;

type GivenPlace = {
  matchId: number;
  match: MatchOfContests | null;
  isLBOnAllContests: boolean;
  /** The leaderboard of the page, where the contest names none. */
  lbDetails?: LbDetails;
  /** The reward that was chosen on the contest's tile, before its page opened. */
  milestone?: Milestone;
  /** The flat list draws the cards of the sectioned lobby. */
  hasNewerCards?: boolean;
  actions: ContestActions;
};

export type ContestPlace = GivenPlace & {
  userId?: string;
  /** The match's result can double prizes. Only the newer cards know of it in every flavour. */
  isDoubled: boolean;
  /** The user's loyalty path offers boosters. */
  offersBoosters: boolean;
  /** The user's loyalty path tells of the VIP club. */
  offersVip: boolean;
  appConfigs?: AppConfigs;
  seriesLeaderBoards: AppState['root']['seriesLeaderBoards'];
  /** Several cards may have the same hint to show: true for the first one that asks. */
  takesHint: (contestId: number) => boolean;
  memory: CardMemory;
};

/** A list takes rows away that are far out of sight: what the user has chosen on them stays here, with the screen. */
type CardMemory = { get: (name: string) => unknown; set: (name: string, value: unknown) => void };

function newMemory(): CardMemory {
  const values = new Map<string, unknown>();
  return { get: (name) => values.get(name), set: (name, value) => void values.set(name, value) };
}

function firstTaker() {
  let taker: number | undefined;
  return (contestId: number) => {
    taker ??= contestId;
    return taker === contestId;
  };
}

const { BOOSTER_BUT_NOT_VIP, NOT_BOOSTER_BUT_VIP, BOTH_BOOSTER_AND_VIP } = LoyaltyEnums.LOYALTY_AB_PATH;

const Place = createContext<ContestPlace | null>(null);

/** What is the same for every card of a list or page: read once here, not by each of a thousand cards. */
export function ContestPlaceProvider({ children, ...given }: GivenPlace & { children: ReactNode }) {
  const userId = useAppSelector(selectUserId);
  const appConfigs = useAppSelector(({ root }) => root.configData.zkData?.appConfigs);
  const seriesLeaderBoards = useAppSelector(({ root }) => root.seriesLeaderBoards);
  const [takesHint] = useState(firstTaker);
  const [memory] = useState(newMemory);
  const [path] = useState(() => SplitTest.getBoostersOrVIPJourney());
  const place = {
    ...given,
    isDoubled: given.hasNewerCards ? !!given.match?.addInfo?.dYWProps?.isDYW : isDYWMatch(given.match),
    userId: userId === undefined ? undefined : String(userId),
    offersBoosters: path === BOOSTER_BUT_NOT_VIP || path === BOTH_BOOSTER_AND_VIP,
    offersVip: path === NOT_BOOSTER_BUT_VIP || path === BOTH_BOOSTER_AND_VIP,
    appConfigs,
    seriesLeaderBoards,
    takesHint,
    memory,
  };
  return <Place value={place}>{children}</Place>;
}

export function useContestPlace(): ContestPlace {
  const place = useContext(Place);
  if (!place) throw new Error('A contest card stands outside of its place');
  return place;
}

/** A card's state that outlives its row. `name` tells it from all others on the screen. */
export function useKeptState<Value>(name: string, first: () => Value) {
  const { memory } = useContestPlace();
  const [value, setValue] = useState(() => (memory.get(name) as Value | undefined) ?? first());
  const keep = (next: Value) => {
    memory.set(name, next);
    setValue(next);
  };
  return [value, keep] as const;
}
