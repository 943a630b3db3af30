/*
 * Lists the open contests of one match, narrowed by the selected tags and mixed with the cards
 * that name this match. The outer component gathers the actions and sets up the contest place; the
 * inner one reads that place, so it has to be rendered beneath the provider. Contests and cards
 * come from the store, are turned into rows by contestRows, and are drawn by ContestRows.
 */
import { Match } from '@/core/constants/Match';
import { isVipExclusiveExp } from '@/core/helpers/ExperimentHelpers';
import { useAppSelector } from '@/core/store/hooks';
import { openContests } from '@/core/store/selectors/contests';
import { selectZone } from '@/core/store/selectors/notifier';
import { useJoin } from '../../JoinContest/useJoin';
import { contestActions } from '../contestActions';
import { ContestPlaceProvider, type MatchOfContests, useContestPlace } from '../contestPlace';
import { hasTile } from '../tiles/ContestTile';
import { chooseTile } from '../tiles/chooseTile';
import { ContestRows } from './ContestRows';
import { contestRows } from './contestRows';

type AllContestsProps = { matchId: number; match: MatchOfContests; selectedTags: readonly number[] };

function Rows({ selectedTags }: Pick<AllContestsProps, 'selectedTags'>) {
  const { matchId, match, offersVip } = useContestPlace();
  const contests = useAppSelector(openContests.places);
  const zone = useAppSelector((state) => selectZone(state, 'nonIntrusiveContestZone'));
  const vipExclusive = useAppSelector(isVipExclusiveExp);
  // Used both to drop contests whose kind has no tile and to pick the tile for each row, so the
  // two cannot disagree.
  const kindOf = (contest: (typeof contests)[number]) =>
    chooseTile(contest, { isVipExclusiveExp: vipExclusive, offersVip });
  // A zone that is not there yet counts as no cards, and a card without a list of matches is left
  // out.
  const { rows } = contestRows({
    contests: contests.filter((contest) => hasTile(kindOf(contest))),
    selected: selectedTags,
    cards: (zone ?? []).filter(({ matchofDisplay }) => matchofDisplay?.includes(matchId)),
  });
  // While the match is unknown this is false, so an empty list stays without the apology.
  const isUpcoming = match?.matchStatus === Match.MATCH_STATUS.UPCOMING;
  return (
    <ContestRows
      rows={rows}
      kindOf={kindOf}
      find={openContests.contest}
      emptyText={isUpcoming ? 'Sorry, No Contest found matching this filter.' : ''}
    />
  );
}

/** Every contest that a match offers, narrowed by the selected tags. */
export function AllContests({ matchId, match, selectedTags }: AllContestsProps) {
  const isLBOnAllContests = useAppSelector(({ contests }) => !!contests.list.isLBOnAllContests);
  const validateJoin = useJoin();
  // validateJoin comes after the spread, so it wins over an action of the same name.
  const actions = { ...contestActions(matchId, match), validateJoin };
  return (
    <ContestPlaceProvider
      matchId={matchId}
      match={match}
      isLBOnAllContests={isLBOnAllContests}
      actions={actions}
    >
      <Rows selectedTags={selectedTags} />
    </ContestPlaceProvider>
  );
}
