import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { getPlayerProfile } from '@/core/actions/carromPlayerActions';
import { removeModalFromQueue } from '@/core/actions/modalQueueActions';
import { getAccountBalance } from '@/core/actions/rootActions';
import { type ApiError, isApiError, isSessionOver } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { Screen } from '@/core/constants/Screen';
import { HmsManager } from '@/core/featureData/HmsManager';
import type { CarromTournament } from '@/core/records/carrom';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { ModalTypes } from '@/core/store/modalTypes';
import { selectUserId } from '@/core/store/selectors/user';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import type { CarromTab } from '../look/CarromTabStrip';
import { inPlay } from '../play/inPlay';
import type { Refusal } from '../play/locationCheck';
import { reportPoor } from '../play/reportPoor';
import { useExitCode } from '../play/useExitCode';
import { useGameLaunch } from '../play/useGameLaunch';
import { usePlay } from '../play/usePlay';
import type { CarromLobbyParams } from './CarromLobby';
import { endedWithoutCash, type Notice, noticeOf, slowToLoad } from './notice';
import { offerInMiddle } from './offerInMiddle';
import { useGames } from './useGames';
import { useHubLobby } from './useHubLobby';
import { useLobbySocket } from './useLobbySocket';
import { useReadingTime } from './useReadingTime';
import { useTournamentActions } from './useTournamentActions';
import { useTournaments } from './useTournaments';

const { CARROM, CARROM_RESPONSE_CODES: CODE } = LegacyEnums;
const { TABS } = CARROM;
const tabNames = { [TABS.cash]: 'cash', [TABS.tournament]: 'tournament', [TABS.practice]: 'practice' };

/** After these the games on offer are what they were before. */
const keepsGames: readonly number[] = [
  CODE.TUTORIAL_END,
  CODE.LEFT_THE_GAME,
  CODE.SOMETHING_WENT_WRONG,
  CODE.UNAUTHORISED,
  CODE.TUTORIAL_BACK_OR_SKIPPED,
  CODE.TOURNAMENT_IN_PROGRESS,
];

/** The offers of games that were loaded longer ago may have been replaced. */
const FRESH = 60_000;

type HelpItems = Partial<Record<string, { count: number }>>;

/** What the lobby holds, and how its parts hang together. */
export function useCarromLobby(params: CarromLobbyParams) {
  const { gameId, tab: linkedTab, trnId, isComingFromHVDeeplink } = params;
  const { dispatch, getState } = useAppStore();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isInHub = useHubLobby(isComingFromHVDeeplink);
  const moveSocket = useLobbySocket();
  const [chosenTab, setTab] = useState<CarromTab>(TABS.cash);
  const [notice, setNotice] = useState<Notice | null>(null);
  /** Why a press had no effect. It stays until the user closes it, though the tournaments are loaded right after. */
  const [refusal, setRefusal] = useState<string | null>(null);
  const help = useRef<HelpItems | null>(null);
  const isAskingHelp = useRef(false);

  const refuse = (reason: Refusal) => {
    if (isSessionOver(reason)) return;
    setNotice(noticeOf(reason));
    reportPoor(reason.errorCode);
    // The offer is over: the card shows the price that the next press will pay.
    if (Number(reason.errorCode) === CODE.INVALID_PROMOCODE) void load();
  };

  const game = useGameLaunch();
  const play = usePlay({ game, hmsData: () => help.current ?? {}, onRefusal: refuse });
  const tournaments = useTournaments();
  // The last tournament takes its tab away.
  const tab = chosenTab === TABS.tournament && !tournaments.list.length ? TABS.cash : chosenTab;
  const tellFailure = (reason: ApiError) => {
    if (!isSessionOver(reason)) setRefusal(reason.ErrorMessage);
  };
  const places = useTournamentActions(tournaments, tellFailure);
  const games = useGames((board) => void play.resume(board, tab === TABS.cash));

  const offer = offerInMiddle(tab, games, tournaments);
  const reading = useReadingTime(offer);
  const { afterReading, byUser } = reading;

  const loadedAt = useRef(0);
  const loadGames = (isVisit: boolean) => {
    loadedAt.current = Date.now();
    return games.load({ isVisit });
  };
  const load = (isVisit = false) => {
    void tournaments.load();
    return loadGames(isVisit);
  };
  const visit = () => load(true);
  // The phone may have slept, for a night even.
  useSocketMessage(RECONNECTED, () => {
    if (isFocused && help.current && Date.now() - loadedAt.current > FRESH) void loadGames(false);
  });
  const hideFailure = () => {
    setRefusal(null);
    tournaments.hideFailure();
  };

  // A dialog of the client goes first: the lobby's own notices wait until it has gone.
  const hasDialog = useAppSelector(({ appModals }) => appModals.modals.length > 0);
  const failure = refusal ?? (tournaments.hasFailed ? 'Something Went Wrong' : null);
  // The button that closes a notice can lie over the one that pays.
  const isCovered = hasDialog || !!notice || !!failure;
  useEffect(() => (isCovered ? () => reading.begin() : undefined), [isCovered]);

  /** Without the help items there is no game: they come first. */
  const open = async () => {
    if (isAskingHelp.current) return;
    isAskingHelp.current = true;
    games.setFailed(false);
    const reply = await ApiWrapper.CarromApi?.getCarromHMSData();
    isAskingHelp.current = false;
    if (!reply || isApiError(reply) || !reply.success) return games.setFailed(true);
    help.current = reply.payload.configData[0]?.helpItems ?? {};
    if (help.current.showTutorial?.count === 0 && inPlay.leftTutorial !== selectUserId(getState())) {
      void play.startTutorial();
      Taxonomy.queue(TaxonomyEvents.CARROM.T_GAME_TUTORIAL_START);
    }
    await visit();
  };

  useEffect(() => {
    if (!isInHub) void dispatch(getPlayerProfile());
  }, [isInHub]);

  // While another screen was in front the cards may have become old. In the hub the lobby is made anew each
  // time.
  useEffect(() => {
    if (!isFocused) return;
    moveSocket();
    if (!help.current) void open();
    else if (!isInHub) void visit();
  }, [isFocused]);

  // A link shows the games. It counts once: the next one may name the same game.
  useEffect(() => {
    if (gameId === undefined) return;
    reading.turned();
    setTab(TABS.cash);
    navigation.setParams({ gameId: undefined } as never);
    if (!gameId) return;
    games.follow(gameId);
    if (help.current) void visit();
  }, [gameId]);

  useEffect(() => {
    if (!tournaments.isKnown || (linkedTab === undefined && trnId === undefined)) return;
    reading.turned();
    setTab(TABS.tournament);
    tournaments.centre(trnId);
    navigation.setParams({ tab: undefined, trnId: undefined } as never);
  }, [tournaments.isKnown, linkedTab, trnId]);

  useEffect(() => {
    if (game.isLate) setNotice(slowToLoad);
  }, [game.isLate]);

  useExitCode(game, (code) => {
    // A link may have led elsewhere while the game was over the client: that page stays, with its own connection.
    const isHere = navigation.isFocused();
    void dispatch(getAccountBalance());
    if (isHere) moveSocket();
    games.endGame();
    reading.begin();
    if (keepsGames.includes(code)) void tournaments.load();
    else void load();
    setNotice(code === CODE.SOMETHING_WENT_WRONG ? endedWithoutCash : null);
    if (code === CODE.TUTORIAL_END) {
      HmsManager.setHMSFeatureData('carrom', 'showTutorial', 1);
      Taxonomy.queue(TaxonomyEvents.CARROM.T_GAME_TUTORIAL_END);
    }
    if (code === CODE.TUTORIAL_BACK_OR_SKIPPED) {
      inPlay.leftTutorial = selectUserId(getState());
      if (!isHere) return;
      // The tutorial may have been begun from the rules.
      dispatch(removeModalFromQueue(ModalTypes.WebViewDialog));
      NavigationService.resetAndNavigate(0, isInHub ? Screen.CARROM_LOBBY : Screen.MAIN_TAB_BAR);
    }
  });

  return {
    isInHub,
    isFocused,
    tab,
    games: { ...games, setCashAt: byUser(games.setCashAt), setPracticeAt: byUser(games.setPracticeAt) },
    tournaments: { ...tournaments, swipe: byUser(tournaments.swipe) },
    isGameLoading: game.isCovered,
    isUnread: reading.isOn,
    isBusy: (id: number) => play.busyId === id || places.busyIds.includes(id),
    notice: hasDialog ? null : notice,
    failure: hasDialog ? null : failure,
    refuse,
    hideFailure,
    hideNotice: () => setNotice(null),
    startTutorial: play.startTutorial,

    tryAgain() {
      hideFailure();
      void (help.current ? visit() : open());
    },

    changeTab: byUser((next: CarromTab) => {
      setTab(next);
      Taxonomy.queue(TaxonomyEvents.CARROM.T_CLICK_ON_TAB, { tabName: tabNames[next] });
    }),

    playGame: afterReading(async (card: Parameters<typeof play.playGame>[0], isPractice: boolean) => {
      if (!(await play.playGame(card, isPractice))) return;
      void dispatch(getAccountBalance());
      await load();
    }),

    joinTournament: afterReading(places.join),
    withdrawFromTournament: afterReading(places.withdraw),
    playTournament: afterReading((item: CarromTournament) =>
      play.playTournament(item, tournaments.find, tellFailure, () => void tournaments.load()),
    ),

    closeNotice() {
      if (notice?.needsCash) Taxonomy.queue(TaxonomyEvents.CARROM.T_CLICK_OF_CANCEL_INSUFFICIENCE);
      setNotice(null);
      moveSocket();
      void dispatch(getAccountBalance());
      if (help.current) void load();
    },
  };
}

export type Lobby = ReturnType<typeof useCarromLobby>;
