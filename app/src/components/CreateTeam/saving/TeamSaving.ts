import { type ApiError, apiError, isApiError, LOST_REPLY } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { SavedTeams, TeamChoice } from '@/core/api/operations/teams';
import { isLost, sendOnce } from '@/core/api/sendOnce';
import { deepEqual } from '@/core/helpers/deepEqual';
import type { MatchSquad } from '@/core/records/teams';
import { findLeavers, leaversText } from './findLeavers';
import { findChangedTeam, findSavedTeam } from './findSavedTeam';
import { mergeTeam } from './mergeTeam';
import { savedChoice } from './teamChoice';

const UNCLEAR =
  'Your connection broke off before we heard whether your team is saved. Please save again: it will not be saved twice.';

const CHANGED = {
  lineup: 'This team has changed since you opened it here. Save again to replace it.',
  bench: 'The substitutes have changed since you opened them here. Save again to replace them.',
};

type Start = {
  /** Route key of the first of the screens on which the team is built. */
  firstScreen: string;
  /** The saved team that the journey changes. A new team gets its id when it is saved. */
  teamId?: number;
  /** That team, as it was found. */
  before?: TeamChoice;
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
  private readonly before: TeamChoice | undefined;
  /** A newer version on the service that the user knows of: a save may replace it without another warning. */
  private told: TeamChoice | undefined;
  private isOn = false;
  /** Sent as a new team, and neither answered nor found. */
  private lost: TeamChoice | null = null;
  private newSquad: MatchSquad | undefined;

  constructor({ firstScreen, teamId, before, knownIds }: Start) {
    this.firstScreen = firstScreen;
    this.teamId = teamId;
    this.before = before;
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

  /** Null for a press while another one is under way. `squad`: the one that the team was made from. */
  async save(
    team: TeamChoice,
    creditsUsed: number,
    squad: MatchSquad,
  ): Promise<SavedTeams | ApiError | null> {
    if (this.isOn) return null;
    this.turn(true);
    const latest = await this.renew(team);
    const reply = isApiError(latest) ? latest : await this.recoverOrSend(latest, creditsUsed);
    if (!isApiError(reply)) return reply;
    const found = isLost(reply) ? null : await findLeavers(team, squad);
    this.newSquad = found?.squad;
    this.turn(false);
    return found ? apiError(reply.errorCode, leaversText(found.leavers)) : reply;
  }

  /** Players have left the squad: the team can't be saved before others are picked. */
  readonly hasNewSquad = () => !!this.newSquad;

  takeNewSquad() {
    const squad = this.newSquad;
    this.newSquad = undefined;
    return squad;
  }

  /** The screens may have been open for hours: a change on another device isn't taken back unseen. */
  private async renew(team: TeamChoice): Promise<TeamChoice | ApiError> {
    const { teamId, before } = this;
    if (teamId === undefined || !before) return team;
    const detail = await ApiWrapper.Api.getTeamDetail(team.matchId, teamId);
    if (isApiError(detail)) return detail;
    const now = savedChoice(team.matchId, detail);
    const { merged, contested } = mergeTeam({ wanted: team, before, now });
    if (!contested || deepEqual(now, this.told)) return merged;
    this.told = now;
    return apiError('CHANGED', CHANGED[contested]);
  }

  private async recoverOrSend(team: TeamChoice, creditsUsed: number) {
    return (await this.recover(team)) ?? this.send(team, creditsUsed);
  }

  private async send(team: TeamChoice, creditsUsed: number): Promise<SavedTeams | ApiError> {
    if (this.teamId !== undefined) return this.change(team, this.teamId);
    const outcome = await sendOnce({
      send: () => ApiWrapper.Api.createTeam({ ...team, creditsUsed }),
      find: () => findSavedTeam(team, this.knownIds),
      unclear: UNCLEAR,
    });
    if (outcome.done) return outcome.done;
    if (outcome.mayBeDone) this.lost = team;
    return outcome.refusal;
  }

  /** The same change twice is one change: the next press can send it again without a look. */
  private async change(team: TeamChoice, userTeamId: number): Promise<SavedTeams | ApiError> {
    const outcome = await sendOnce({
      send: () => ApiWrapper.Api.updateTeam({ ...team, userTeamId }),
      find: () => findChangedTeam(team, userTeamId),
      unclear: UNCLEAR,
    });
    // If it has arrived after all, it's no news to the user.
    if (outcome.refusal && outcome.mayBeDone) this.told = team;
    return outcome.done ?? outcome.refusal;
  }

  /** Looks for the team of an earlier press. The user may want it otherwise by now. */
  private async recover(team: TeamChoice): Promise<SavedTeams | ApiError | null> {
    const { lost } = this;
    if (!lost) return null;
    const found = await findSavedTeam(lost, this.knownIds);
    if (isApiError(found)) return apiError(LOST_REPLY, UNCLEAR);
    if (!found) return null;
    this.lost = null;
    this.teamId = found.teamIdModified;
    return deepEqual(lost, team) ? found : this.change(team, this.teamId);
  }
}
