import { isLost } from '@/components/JoinContest/payOnce';
import { type ApiError, apiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { inTime, LOST_REPLY } from '@/core/api/inTime';
import type { SavedTeams, TeamChoice } from '@/core/api/operations/teams';
import { deepEqual } from '@/core/helpers/deepEqual';
import { findSavedTeam } from './findSavedTeam';

/** The service may still be at a team whose answer is lost: pauses before each look for it. */
const PAUSES = [700, 1500];
const SEARCH_TIME = 10_000;
const UNCLEAR =
  'Your connection broke off before we heard whether your team is saved. Please save again: it will not be saved twice.';

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

type Start = {
  /** Route key of the first of the screens on which the team is built. */
  firstScreen: string;
  /** The saved team that the journey changes. A new one has none until it is there. */
  teamId?: number;
  /** The user's teams before this one. */
  knownIds: readonly number[];
};

/**
 * Saves the team of one journey: one press at a time, and never a second team for a press whose answer is lost.
 * All its screens share it, so that a step back while a save runs doesn't open the way for another.
 */
export class TeamSaving {
  readonly firstScreen: string;
  private readonly knownIds: readonly number[];
  private readonly listeners = new Set<() => void>();
  private teamId: number | undefined;
  private isOn = false;
  /** Sent as a new team, and neither answered nor found. */
  private lost: TeamChoice | null = null;

  constructor({ firstScreen, teamId, knownIds }: Start) {
    this.firstScreen = firstScreen;
    this.teamId = teamId;
    this.knownIds = knownIds;
  }

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /** From the press on; after a success for good, since nothing is left to save. */
  readonly isSaving = () => this.isOn;

  private turn(isOn: boolean) {
    this.isOn = isOn;
    for (const listener of [...this.listeners]) listener();
  }

  /** Null for a press while another one is under way. */
  async save(team: TeamChoice, creditsUsed: number): Promise<SavedTeams | ApiError | null> {
    if (this.isOn) return null;
    this.turn(true);
    const reply = (await this.recover(team, [0])) ?? (await this.send(team, creditsUsed));
    if (isApiError(reply)) this.turn(false);
    return reply;
  }

  private async send(team: TeamChoice, creditsUsed: number): Promise<SavedTeams | ApiError> {
    if (this.teamId !== undefined) return this.change(team, this.teamId);
    const reply = await inTime(ApiWrapper.Api.createTeam({ ...team, creditsUsed }));
    if (!isApiError(reply)) return reply;
    if (isLost(reply)) this.lost = team;
    return (await this.recover(team, PAUSES)) ?? reply;
  }

  /** The same change twice is one change: it can be sent again without a look. */
  private change = (team: TeamChoice, userTeamId: number) =>
    inTime(ApiWrapper.Api.updateTeam({ ...team, userTeamId }));

  /** Looks for the team that was sent without an answer. The user may want it otherwise by now. */
  private async recover(team: TeamChoice, pauses: readonly number[]): Promise<SavedTeams | ApiError | null> {
    const { lost } = this;
    if (!lost) return null;
    for (const time of pauses) {
      await pause(time);
      const found = await inTime(findSavedTeam(lost, this.knownIds), SEARCH_TIME);
      if (isApiError(found)) return apiError(LOST_REPLY, UNCLEAR);
      if (!found) continue;
      this.lost = null;
      this.teamId = found.teamIdModified;
      return deepEqual(lost, team) ? found : this.change(team, this.teamId);
    }
    return null;
  }
}
