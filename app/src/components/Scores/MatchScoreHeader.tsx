import { useAppSelector } from '@/core/store/hooks';
import { selectIsControlArm } from '@/core/store/selectors/experiments';
import { ScoreHeader } from './scoreHeader/ScoreHeader';
import { ScoreHeaderV2 } from './scoreHeader/ScoreHeaderV2';
import type { ScoreHeaderProps } from './scoreHeader/useScoreHeader';

/** The header of a started match, in the form that the user's arm has. */
export function MatchScoreHeader(props: ScoreHeaderProps) {
  const isControlArm = useAppSelector(selectIsControlArm);
  return isControlArm ? <ScoreHeader {...props} /> : <ScoreHeaderV2 {...props} />;
}
