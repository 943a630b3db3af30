import { Match } from '@/core/constants/Match';
import { useAppSelector } from '@/core/store/hooks';
import { joinedContests } from '@/core/store/selectors/contests';
import { useContestPlace } from '../contestPlace';
import { useTileKind } from '../olderCards/useTileKind';
import { ContestRows } from './ContestRows';
import { contestRows } from './contestRows';

/** What the user has joined in a match that has not begun: the same tiles, without tags and cards. */
export function JoinedContests() {
  const { match, isDoubled } = useContestPlace();
  const contests = useAppSelector(joinedContests.places);
  const kindOf = useTileKind();
  const rows = contestRows({
    contests,
    hasDoubled: isDoubled,
    isUpcoming: match?.matchStatus === Match.MATCH_STATUS.UPCOMING,
  });
  return <ContestRows rows={rows} kindOf={kindOf} find={joinedContests.contest} />;
}
