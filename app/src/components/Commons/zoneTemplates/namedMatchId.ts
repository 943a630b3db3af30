/*
 * Finds a match id in the payload first and then in the contest address that the entry leads to.
 */
import { Screen } from '@/core/constants/Screen';
import { parseDeepLinkUrl } from '@/shell/services/deeplinks/parseDeepLinkUrl';

/**
 * Number turns null into 0 and 'next' into NaN; both are refused, as is 7.5, while '41' gives 41.
 */
const asMatchId = (value: unknown) => {
  const id = Number(value);
  return Number.isInteger(id) && id > 0 ? id : undefined;
};

/** The match whose contests a banner leads to, if it names one. */
export function namedMatchId(
  payload: Record<string, unknown> | undefined,
  landingPageURL: string | undefined,
): number | undefined {
  const given = asMatchId(payload?.matchId);
  const address = landingPageURL || payload?.landingPageURL;
  // A valid id is above 0, so testing it for truth is enough.
  if (given || typeof address !== 'string' || !address) return given;
  const target = parseDeepLinkUrl(address);
  return target?.screen === Screen.CONTESTS ? asMatchId(target.id) : undefined;
}
