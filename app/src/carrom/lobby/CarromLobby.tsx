/*
 * Draws the lobby screen around one shared object, the result of useCarromLobby, which holds the
 * state and the actions that the tabs, the footer and the popups get as `lobby`. The content is an
 * error with a retry, a spinner until there are games, or the tab strip with the open tab beneath
 * it. The hub's bar and the game loader stand outside that choice, so they can show in each of the
 * three states.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CarromGameLoader } from '@/appModals/carrom/CarromGameLoader';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { useAppSelector } from '@/core/store/hooks';
import { ScreenError } from '@/ui/common/ScreenError';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { HubFloatingActionBar } from '@/web/switching/HubFloatingActionBar';
import { CarromTabStrip } from '../look/CarromTabStrip';
import { GameCarousel } from './GameCarousel';
import { LobbyFooter } from './LobbyFooter';
import { LobbyPopups } from './LobbyPopups';
import { TournamentsTab } from './TournamentsTab';
import { useCarromLobby } from './useCarromLobby';
import { useLobbyHeader } from './useLobbyHeader';

const { base, heightToDp, widthToDp } = CarromDesignTokens;
const { GENERIC_ERROR_TEXT, CARROM } = LegacyEnums;
const { TABS } = CARROM;

export type CarromLobbyParams = {
  /** The game to begin with; null from a link that names none. */
  gameId?: string | null;
  /** A tournament, and the tab that shows it. */
  trnId?: string;
  /**
   * Its value isn't read: once the tournaments are known, a number here or a `trnId` opens the
   * tournament tab. useCarromLobby then sets both back to undefined, so that the same link can
   * work again.
   */
  tab?: number;
  isComingFromHVDeeplink?: boolean;
};

/** The second game of the house: its cash games, tournaments and practice. */
export function CarromLobby({ route }: StaticScreenProps<CarromLobbyParams | undefined>) {
  const lobby = useCarromLobby(route.params ?? {});
  const { tab, games, tournaments, isInHub } = lobby;
  const settings = useAppSelector(({ root }) => root.configData.carromZkData?.appConfig_v2);
  useLobbyHeader(!isInHub);

  const content = () => {
    // Comes before the check for games, so a failure hides even games that are already loaded. The
    // retry asks for the help items first if they never arrived.
    if (games.hasFailed) return <ScreenError errorMessage={GENERIC_ERROR_TEXT} onPress={lobby.tryAgain} />;
    if (!games.games) {
      return <ActivityIndicator size="large" color={base.light0} style={styles.spinner} />;
    }
    return (
      <>
        <CarromTabStrip
          active={tab}
          tabChange={lobby.changeTab}
          showTournamentTab={tournaments.list.length > 0}
        />
        {tab === TABS.tournament ? (
          <TournamentsTab lobby={lobby} />
        ) : (
          <>
            <GameCarousel key={tab} lobby={lobby} />
            <LobbyFooter lobby={lobby} />
          </>
        )}
        {lobby.isFocused ? <LobbyPopups lobby={lobby} /> : null}
      </>
    );
  };

  return (
    <View style={[styles.screen, isInHub && styles.aboveBar]}>
      {content()}
      <HubFloatingActionBar comingFrom="CarromLobby" />
      {lobby.isGameLoading ? (
        <CarromGameLoader carromZkData={settings} gameLoader modalVisible onClose={() => {}} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#0a2747' },
  /** Where the hub's bar floats. */
  aboveBar: { paddingBottom: heightToDp(4.6) + widthToDp(18) },
  spinner: { flex: 1 },
});
