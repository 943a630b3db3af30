import { useContestPlace } from '../../contestPlace';
import { DYWSectionHeader } from './DYWSectionHeader';

/** Over the contests of a match whose result can double their prizes. */
export function MatchOffer() {
  const { match } = useContestPlace();
  return match?.addInfo?.dYWProps?.assets ? <DYWSectionHeader match={match} /> : null;
}
