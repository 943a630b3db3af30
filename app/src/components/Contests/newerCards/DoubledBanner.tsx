import type { ContestCardType } from '@/core/constants/Contest';
import { useAppSelector } from '@/core/store/hooks';
import { selectContestRevampArm } from '@/core/store/selectors/experiments';
import { useContestPlace } from '../contestPlace';
import { DYWSectionHeader } from '../olderCards/doubled/DYWSectionHeader';
import { bannerOf } from './cardRules';

/** The heading of a section whose contests can double their prizes, as the user's arm has it. */
export function DoubledBanner({ kind }: { kind: ContestCardType }) {
  const { match, appConfigs } = useContestPlace();
  const arm = useAppSelector(selectContestRevampArm);
  const banner = bannerOf(kind, arm);
  if (!banner || !match) return null;
  const trophy = banner.hasTrophy && match.specialSeries ? appConfigs?.dywContestTrophyIconBig : undefined;
  return <DYWSectionHeader match={match} trophyIconUrl={trophy} />;
}
