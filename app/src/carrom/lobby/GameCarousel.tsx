/*
 * Shows the cash or the practice games as a carousel of cards, depending on the open tab. Each tab
 * has a list and a position of its own in the lobby, and a press on a card goes back to the
 * lobby's playGame.
 */
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { useAppSelector } from '@/core/store/hooks';
import { CARD_STEP, isLowPhone } from '../cards/CardFrame';
import { CarromGameCard } from '../cards/CarromGameCard';
import { Carousel } from '../look/Carousel';
import type { Lobby } from './useCarromLobby';

/** The games of the open tab. */
export function GameCarousel({ lobby }: { lobby: Lobby }) {
  const { isInHub, tab, games, playGame } = lobby;
  const { showOnlinePlayersThresholdValue: onlineThreshold } =
    useAppSelector(({ root }) => root.configData.carromZkData?.appConfig_v2?.carromZkData?.constants) ?? {};
  // The tournament tab has a component of its own, so what isn't cash here is practice, and
  // `!isCash` can serve as the isPractice of playGame.
  const isCash = tab === LegacyEnums.CARROM.TABS.cash;
  const { cash = [], practice = [] } = games.games ?? {};
  // Position and setter are chosen as a pair. The cash position is also the one that the fee
  // slider in LobbyFooter reads and sets, which keeps slider and cards together.
  const [at, turnTo] = isCash ? [games.cashAt, games.setCashAt] : [games.practiceAt, games.setPracticeAt];
  return (
    <Carousel
      items={isCash ? cash : practice}
      keyOf={({ contestConfig }) => contestConfig.id}
      cardWidth={CARD_STEP}
      at={at}
      onTurn={turnTo}
    >
      {(item, index) => (
        <CarromGameCard
          item={item}
          index={index}
          activeIndex={at}
          isCash={isCash}
          isCompact={isInHub || isLowPhone}
          isUnread={lobby.isUnread}
          isBusy={lobby.isBusy(item.contestConfig.id)}
          onlineThreshold={onlineThreshold}
          checkPermissionAndPlayNow={() => void playGame(item, !isCash)}
        />
      )}
    </Carousel>
  );
}
