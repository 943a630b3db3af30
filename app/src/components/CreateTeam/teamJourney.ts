import type { Sport } from '@/core/records/matches';
import type { TeamSaving } from './saving/TeamSaving';
import type { Captains } from './saving/teamChoice';
import type { TeamSelection } from './teamSelection';

/** What travels from the screen that wants a team to the one that saves it. */
export type TeamJourney = {
  matchId: number;
  /** Empty when a bundle offer asks for the team. */
  contestId?: number | string;
  /** The saved team that is edited, copied, or gets substitutes. */
  teamId?: number;
  edit?: boolean;
  duplicate?: boolean;
  isPrivate?: boolean;
  isMarquee?: boolean;
  inBundleJourney?: boolean;
  isDYW?: boolean;
  /** Goes on with the join that found no team. */
  joinAfterTeamCreate?: (teamId: number) => void;
  showBundleAfterTeamCreate?: () => void;
};

/** From the picked players to the captain. */
export type CaptainStep = TeamJourney & {
  data: TeamSelection;
  sportsType: Sport;
  /** The lower id first. */
  teamIds: number[];
  creditsUsed: number;
  saving: TeamSaving;
};

type Substitutes = TeamJourney & {
  teamIds: number[];
  selectedPlayers: TeamSelection;
  selectedCaptainVC: Captains;
  dywBackGroundImageUrl?: string | null;
};

/** From the captain to the substitutes. */
export type LastStep = Substitutes &
  Pick<CaptainStep, 'creditsUsed' | 'saving'> & { editSubstitutes?: false };

/** From the squad straight to the substitutes of a saved team. */
export type OnlyStep = Substitutes & { editSubstitutes: true };

export type SubstitutesStep = LastStep | OnlyStep;
