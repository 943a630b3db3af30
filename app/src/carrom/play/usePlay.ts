import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { ApiError } from '@/core/api/ApiError';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { createLaunchDataJson, createTournamentLaunchData } from '@/core/helpers/CarromHelper';
import type { CarromCardData, CarromTournament } from '@/core/records/carrom';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectMustLogIn } from '@/core/store/selectors/user';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { CarromNativeCommunication } from '@/shell/services/native/NativeCommunication';
import { ANSWERING } from '@/ui/touch/times';
import { reportedStatus } from '../cards/tournamentRules';
import { inPlay } from './inPlay';
import { joinOnce, type OpenBoard, sitDownOnce } from './joinOnce';
import { type Refusal, whyNotHere } from './locationCheck';
import type { GameLaunch } from './useGameLaunch';

const { CARROM_RESPONSE_CODES: CODE, GENERIC_ERROR_TEXT } = LegacyEnums;
const { T_CLICK_ON_PLAY_NOW } = TaxonomyEvents.CARROM;

/** Whether the game has the newer physics: the service offers and joins accordingly. */
export function useNewFlow() {
  const { getState } = useAppStore();
  return () => getState().root.configData.carromZkData?.physics_version === 'v2';
}

const STILL_PLAYING =
  'You are still in another game, which has to be ended first. PLAY NOW on the Cash tab leads back to it.';

/**
 * The host may take its time with the location check, or never answer. Then a new press asks again; what it wants is
 * what the first answer allows.
 */
const isUnderWay = (press: typeof inPlay.press) =>
  !!press &&
  !press.hasLeft() &&
  !(press.checkingSince !== undefined && performance.now() - press.checkingSince > ANSWERING);

type Options = {
  game: GameLaunch;
  /** What the user has seen of the game's help, for the game itself. */
  hmsData: () => unknown;
  onRefusal: (refusal: Refusal) => void;
};

/**
 * Every way into a game. One at a time: from the press to the refusal, or until the loader has gone, no other check
 * or join begins. What was pressed is joined, whatever the lobby shows by then.
 */
export function usePlay({ game, hmsData, onRefusal }: Options) {
  const { getState } = useAppStore();
  const isNewFlow = useNewFlow();
  const mustLogIn = useAppSelector(selectMustLogIn);
  // A game that still waits for the phone isn't joined with the session of whoever comes next.
  const isFocused = useIsFocused() && !mustLogIn;
  const isInFront = useRef(true);
  /** The game or tournament whose button has been pressed. */
  const [busyId, setBusyId] = useState<number | null>(null);

  useEffect(() => {
    isInFront.current = isFocused;
    return () => {
      isInFront.current = false;
      if (inPlay.press?.checkingSince === undefined) return;
      inPlay.press = null;
      setBusyId(null);
    };
  }, [isFocused]);

  const once = async (act: (hasLeft: () => boolean) => Promise<void> | void, id: number | null = null) => {
    if (isUnderWay(inPlay.press) || inPlay.isStarting) return;
    // Where the one before is says nothing of the next user.
    const check = inPlay.press?.hasLeft() ? undefined : inPlay.press?.check;
    const press: typeof inPlay.press = { hasLeft: watchUser(getState), check };
    inPlay.press = press;
    setBusyId(id);
    try {
      await act(press.hasLeft);
    } finally {
      if (inPlay.press === press) {
        inPlay.press = null;
        setBusyId(null);
      }
    }
  };

  /** Whoever leaves the lobby before the host has answered doesn't want the game any more. */
  const mayPlayHere = async (origin: Parameters<typeof whyNotHere>[0]) => {
    const { press } = inPlay;
    if (!press || !isInFront.current) return false;
    press.checkingSince = performance.now();
    const answer = whyNotHere(origin);
    press.check = press.check ? Promise.race([press.check, answer]) : answer;
    const refusal = await press.check;
    press.checkingSince = undefined;
    press.check = undefined;
    if (inPlay.press !== press) return false;
    if (refusal) onRefusal(refusal);
    return !refusal;
  };

  return {
    busyId,

    /** Resolves with true when the user sits at the board. */
    async playGame({ contestConfig, activePlayers, gameUrl }: CarromCardData, isPractice: boolean) {
      let isJoined = false;
      const { ended } = inPlay;
      await once(async (hasLeft) => {
        if (!isPractice && !(await mayPlayHere('CARROM_PLAY_NOW'))) return;
        // The last game was still on its way out: the finger meant that one.
        if (inPlay.ended > ended) return;
        const { id, userPromoCodeId } = contestConfig;
        const { done, refusal } = await joinOnce(id, userPromoCodeId, isNewFlow());
        if (hasLeft()) return;
        CarromNativeCommunication.log(`play Now response${JSON.stringify(done ?? refusal)}`);
        if (refusal) return onRefusal(refusal);
        isJoined = true;
        game.handOver(
          done === 'isSeated'
            ? createLaunchDataJson(null, true, false, hmsData())
            : createLaunchDataJson(contestConfig, false, false, hmsData(), gameUrl),
        );
        Taxonomy.queue(T_CLICK_ON_PLAY_NOW, { data: { game_type: 1, contestConfig, activePlayers } });
      }, contestConfig.id);
      return isJoined;
    },

    startTutorial: () => once(() => game.handOver(createLaunchDataJson(null, false, true, hmsData()))),

    resume: ({ trnId, gameUrl }: OpenBoard, isForCash: boolean) =>
      once(async () => {
        if (game.isOn()) return;
        if (isForCash && !(await mayPlayHere('CARROM_ALREADY_PLAYING'))) return;
        game.handOver(
          trnId
            ? createTournamentLaunchData({ id: trnId, gameUrl }, hmsData(), true)
            : createLaunchDataJson(null, true, false, hmsData()),
        );
      }),

    playTournament: (
      pressed: CarromTournament,
      find: (trnId: number | undefined) => CarromTournament | undefined,
      onFailure: (refusal: ApiError) => void,
      onStale: () => void,
    ) =>
      once(async (hasLeft) => {
        const { done, refusal } = await sitDownOnce(pressed.id, isNewFlow());
        if (hasLeft()) return;
        if (refusal) return onFailure(refusal);
        const { open } = done;
        if (open && !open.trnId) {
          return onRefusal({ errorCode: CODE.USER_ALREADY_IN_GAME, errorMessage: STILL_PLAYING });
        }
        const item = open ? find(open.trnId) : pressed;
        if (!item) {
          CarromNativeCommunication.log(`RN createLaunchData inside catch err: no tournament ${open?.trnId}`);
          onStale();
          return onRefusal({ errorCode: CODE.USER_ALREADY_IN_GAME, errorMessage: GENERIC_ERROR_TEXT });
        }
        if (!(await mayPlayHere('CARROM_PLAY_NOW'))) return;
        const data = { game_type: 2, tournament_id: item.id, status: reportedStatus(item) };
        Taxonomy.queue(T_CLICK_ON_PLAY_NOW, { item, data });
        game.handOver(createTournamentLaunchData(item, hmsData(), !!open));
      }, pressed.id),
  };
}
