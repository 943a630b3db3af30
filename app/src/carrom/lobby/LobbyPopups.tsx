/*
 * Puts the player's profile, the notice and the tournament failure over the lobby. Notice and
 * failure come from the lobby, which holds them back while a dialog of the client is open; the
 * profile's flag comes from the store.
 */
import { useAppSelector } from '@/core/store/hooks';
import { CarromPlayerProfilePopup } from '../profile/CarromPlayerProfilePopup';
import { TournamentInfoPopup } from './TournamentInfoPopup';
import { useAddCash } from './useAddCash';
import type { Lobby } from './useCarromLobby';
import { ValidationOverlay } from './ValidationOverlay';

/** What lies over the lobby while it is in front. */
export function LobbyPopups({ lobby }: { lobby: Lobby }) {
  const { isInHub, notice, failure, refuse, closeNotice } = lobby;
  // The selector stands first because it is a hook: behind `!isInHub &&` it would be skipped in
  // the hub.
  const hasProfile = useAppSelector(({ carromPlayer }) => carromPlayer.profilePopupVisible) && !isInHub;
  // Opening the cash page uses hideNotice, not closeNotice, which would report a cancel and load
  // the lobby again.
  const addCash = useAddCash({ isInHub, onRefusal: refuse, onOpen: lobby.hideNotice });
  return (
    <>
      {hasProfile ? <CarromPlayerProfilePopup openValidationOverLay={refuse} /> : null}
      {notice ? (
        <ValidationOverlay
          title={notice.title}
          bodyText={notice.body}
          actionBtn={
            notice.needsCash
              ? [
                  { text: 'Cancel', color: 'blue', onPress: closeNotice },
                  { text: 'Add Cash', color: 'green', onPress: () => void addCash() },
                ]
              : [{ text: 'okay', color: 'green', onPress: closeNotice }]
          }
        />
      ) : null}
      {failure ? <TournamentInfoPopup message={failure} closeModal={lobby.hideFailure} /> : null}
    </>
  );
}
