import { useCountedHint } from '@/ui/hooks/useCountedHint';

/** True while a hint about private contests is up. Its counter is written as 1, however often it may show. */
export const usePrivateContestHint = (counter: 'launchButton' | 'inviteButton', stay?: number) =>
  useCountedHint({ feature: 'privateContests', counter, stay, nextCount: () => 1 });
