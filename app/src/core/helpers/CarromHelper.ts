import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { CarromCardData, CarromTournament } from '@/core/records/carrom';

type ContestConfig = Partial<CarromCardData['contestConfig']>;

const tutorial = {
  templateId: null,
  userPromocodeId: null,
  boardIsInProgress: null,
  shouldShowTutorial: true,
  game_format: null,
  service_fee_type: null,
  service_fee: null,
  ptype: null,
  winning_prize: null,
  entryFee: null,
  numberOfCoin: null,
  queenFlag: null,
  rematchFlag: false,
};

/** What the game starts with, written as JSON: what is undefined is left out, null is sent. */
export function createLaunchDataJson(
  config: ContestConfig | null | undefined,
  boardIsInProgress: boolean,
  isTutorial: boolean,
  hmsData: unknown,
  cardGameUrl?: string,
) {
  const gameUrl = config ? (config.gameUrl ?? cardGameUrl) : undefined;
  if (isTutorial) return { ...tutorial, hmsData, gameUrl };
  return {
    templateId: config ? config.id : null,
    userPromocodeId: config ? config.userPromoCodeId : null,
    boardIsInProgress,
    shouldShowTutorial: false,
    hmsData,
    game_format: config?.gameFormat,
    service_fee_type: config?.serviceFeeType,
    service_fee: config?.serviceFee,
    ptype: config?.entryFee === 0 ? 'practice' : 'cash',
    winning_prize: config?.winPrize,
    entryFee: config?.entryFee,
    numberOfCoin: config?.puckCount,
    queenFlag: config?.queenPresent,
    rematchFlag: false,
    gameUrl,
  };
}

type LaunchedTournament = Pick<CarromTournament, 'id' | 'userPromoCodeId' | 'gameUrl'> & {
  gameDetailsDO?: Partial<CarromTournament['gameDetailsDO']>;
};

export function createTournamentLaunchData(
  tournament: LaunchedTournament,
  hmsData: unknown,
  boardIsInProgress = false,
) {
  const { id, userPromoCodeId = null, gameDetailsDO, gameUrl } = tournament;
  return {
    tournamentId: id,
    userPromocodeId: userPromoCodeId,
    hmsData,
    game_format: gameDetailsDO?.gameFormat ?? null,
    ptype: 'tournament',
    boardIsInProgress,
    numberOfCoin: gameDetailsDO?.puckCnt ?? null,
    queenFlag: gameDetailsDO?.queenPresent ?? null,
    gameUrl,
  };
}

const { TOURNAMENT_STATUS: STATE, TRN_CARD_STATUS_ENUM: CARD } = LegacyEnums.CARROM;
const JOINED = 2;
const WAITLISTED = 3;

type ShownTournament = Pick<
  CarromTournament,
  'state' | 'userStatus' | 'isWaitlistFull' | 'joinCnt' | 'maxPlayers'
>;

function openCardStatus({ userStatus, isWaitlistFull, joinCnt, maxPlayers }: ShownTournament) {
  if (userStatus === JOINED) return CARD.registered;
  if (userStatus === WAITLISTED) return CARD.waitlisted;
  if (isWaitlistFull) return CARD.waitlistFull;
  const isFull = maxPlayers !== undefined && joinCnt === maxPlayers;
  return isFull ? CARD.waitlistOpen : CARD.regOpen;
}

/** The state in which a tournament's card is drawn; nothing while it is being settled. */
export function getTrnCardStatus(tournament: ShownTournament) {
  const hasJoined = tournament.userStatus === JOINED;
  switch (tournament.state) {
    case STATE.T_COMING_UP:
    case STATE.T_VISIBLE:
      return CARD.preRegister;
    case STATE.T_REG_OPEN:
      return openCardStatus(tournament);
    case STATE.T_REG_CLOSED:
      return hasJoined ? CARD.regClosedRegistered : CARD.regClosedNotRegistered;
    case STATE.T_IN_PROGRESS:
      return hasJoined ? CARD.liveRegistered : CARD.liveNotRegistered;
    case STATE.T_COMPLETED:
      return hasJoined ? CARD.completedRegistered : CARD.completedNotRegistered;
    case STATE.T_CRASH:
    case STATE.T_CRASH_IN_PROGRESS:
    case STATE.T_CRASHNREFUND:
    case STATE.T_ABANDONED:
    case STATE.T_ARCHIVED:
      return CARD.abandoned;
  }
}
