/*
 * Works out from the stored counter whether this visit is the one that shows the quiz tooltip, and
 * which count belongs to it.
 */
import type { FeatureCounter } from '@/core/featureData/hmsData';
import { LOG_MODULES, Logger } from '@/core/logger';

const propertyName = 'goToQuizzerTooltip';

/** The tooltip shows once: at the login whose count reaches the limit. */
export function getQuizTooltipNUJParams(lobbyFeature: Record<string, FeatureCounter | undefined>) {
  const counter = lobbyFeature[propertyName];
  if (!counter) {
    Logger(LOG_MODULES.MISC).log('getQuizTooltipNUJParams error');
    return { isVisible: false, propertyName, propertyValue: null };
  }
  const propertyValue = counter.count + 1;
  // Equality, not "at least": count 0 of 1 gives 1 and shows, count 1 of 1 gives 2 and does not.
  return { isVisible: propertyValue === counter.maxcount, propertyName, propertyValue };
}
