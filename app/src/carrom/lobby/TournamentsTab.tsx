/*
 * Shows the tournaments as a carousel and opens the page of one of them over it. Joining,
 * withdrawing and playing go straight to the lobby's actions, while the open page is state of this
 * tab. From that page the user can go on to the rules.
 */
import { useEffect, useState } from 'react';
import type { CarromTournament } from '@/core/records/carrom';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { PexoModal } from '@/web/PexoModal';
import { CARD_STEP, isLowPhone } from '../cards/CardFrame';
import { TournamentCard } from '../cards/TournamentCard';
import { reportedStatus } from '../cards/tournamentRules';
import { Carousel } from '../look/Carousel';
import type { Lobby } from './useCarromLobby';
import { useHowToPlay } from './useHowToPlay';

export function TournamentsTab({ lobby }: { lobby: Lobby }) {
  const { tournaments, isInHub } = lobby;
  const showRules = useHowToPlay(lobby.startTutorial);
  const baseUrl = useAppSelector(
    ({ root }) => root.configData.carromZkData?.appConfig_v2?.urls?.pexoTournamentDetailPopupUrl,
  );
  // A list in another order must not bring another one under the finger that joins.
  const middle = tournaments.list[tournaments.at]?.id;
  // Hangs on the id alone: a new list with the same tournament in the middle doesn't run it again.
  // With an empty list the id is undefined.
  useEffect(() => tournaments.centre(middle), [middle]);

  /** The one whose page is open; a new list doesn't change it. */
  const [shownId, setShownId] = useState<number | null>(null);

  // The status is worked out at the press, so the report tells what held at that moment.
  const openDetails = (item: CarromTournament) => {
    const status = reportedStatus(item);
    Taxonomy.queue(TaxonomyEvents.CARROM.T_TOURNAMENT_DETAILS_CLICKED, { item, status });
    // Any id opens the page and null closes it, as `show` is derived from this state.
    setShownId(item.id);
  };
  return (
    <>
      <Carousel
        items={tournaments.list}
        keyOf={({ id }) => id}
        cardWidth={CARD_STEP}
        at={tournaments.at}
        onTurn={tournaments.swipe}
      >
        {(item) => (
          <TournamentCard
            item={item}
            isCompact={isInHub || isLowPhone}
            isUnread={lobby.isUnread}
            isBusy={lobby.isBusy(item.id)}
            joinNowPressed={lobby.joinTournament}
            withdrawTournamentPressed={lobby.withdrawFromTournament}
            playNowTournamentPressed={lobby.playTournament}
            openTournamentDetails={openDetails}
          />
        )}
      </Carousel>
      <PexoModal
        show={shownId !== null}
        baseUrl={baseUrl}
        queryParams={{ trnId: shownId ?? '' }}
        onClose={() => setShownId(null)}
        openRulesOfTournament={() => {
          // The page closes before the rules are asked for, so that it doesn't stay open along
          // with them.
          setShownId(null);
          showRules();
        }}
      />
    </>
  );
}
