/*
 * Picks the disclaimer from the configuration when the match displays a player selection, and
 * otherwise from the contest data, which counts for football alone.
 */
import { BaseConstants } from '@/core/constants/BaseConstants';
import type { ZkData } from '@/core/records/configuration';
import type { ContestListResponse } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';

type Disclaimed = Pick<ContestListResponse, 'rulesDisclaimer'>;

/** What has to be said about the rules where a team is built. */
export function disclaimerRulesText(
  match: Pick<MatchRecord, 'displayPlayerSelection' | 'sportsType'> | null | undefined,
  configData?: { zkData?: Pick<ZkData, 'messages'> } | null,
  squadReply?: { data?: Disclaimed | null } | null,
  contestList?: Disclaimed | null,
): string | null | undefined {
  // A missing message comes back as undefined; the football branch below is not tried then.
  if (match?.displayPlayerSelection && configData) return configData.zkData?.messages?.createTeamDisclaimer;
  if (match?.sportsType !== BaseConstants.SPORTS_TYPE.FOOTBALL) return null;
  // The squad's reply goes first, and the contest list fills in when that has null or undefined.
  return squadReply?.data?.rulesDisclaimer ?? contestList?.rulesDisclaimer ?? null;
}
