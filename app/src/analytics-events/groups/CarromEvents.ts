/*
 * Builds the carrom lobby, cash game and tournament events. The local event helper wraps the slot
 * function given to it and adds the carrom sports type in str9. Cash games and tournaments arrive
 * as different records, so two functions flatten them into snake_case fields for str4, and the
 * play-now click chooses between them by game type. The tournament events share a factory that
 * takes an optional function for extra str3 fields.
 */
import { BaseConstants } from '@/core/constants/BaseConstants';
import { CarromEnums } from '@/core/constants/CarromEnums';
import type { CarromCardData, CarromTournament } from '@/core/records/carrom';
import type { EventFields, Slots } from '../definition';
import { callersPoint, eventsOf, opener } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const carromEvent = eventsOf(TaxonomyJourneys.CARROM);

/** The store's chosen sport is never carrom, so each event says it itself. */
const str9 = { sportsType: BaseConstants.SPORTS_TYPE.CARROM };
/**
 * str9 comes after the spread, so a slot function cannot override it. An event without a slot
 * function still gets it, because spreading undefined adds nothing.
 */
const event = (label: string, slots?: Slots) =>
  carromEvent(label, (reader, params) => ({ ...slots?.(reader, params), str9 }));

const CASH_GAME = 1;
const PERCENTAGE = 1;

/**
 * The literal game_type is what lets the check in playNow narrow its data to a cash game.
 */
type CashGame = CarromCardData & { game_type: typeof CASH_GAME };

/**
 * An entry fee of exactly 0 makes the game practice, any other value cash. A discounted fee that
 * is 0 or missing gives a false flag and an amount of 0.
 */
const cashGame = ({ contestConfig: config, activePlayers }: CashGame): EventFields => ({
  str4: {
    winning_prize: config.winPrize,
    entry_fee: config.entryFee,
    ptype: config.entryFee === 0 ? CarromEnums.GAME_TYPE.PRACTICE : CarromEnums.GAME_TYPE.CASH,
    game_format: config.gameFormat,
    service_fee_type:
      config.serviceFeeType === PERCENTAGE
        ? CarromEnums.SERVICE_FEE_TYPE.PERCENTAGE
        : CarromEnums.SERVICE_FEE_TYPE.ABSOLUTE,
    service_fee: config.serviceFee,
    number_of_coin: config.puckCount,
    queen_flag: config.queenPresent,
    player_online: activePlayers,
    discount_flag: Boolean(config.discEntryFee),
    // For a game this is the fee that is left; for a tournament it is what is taken off.
    discount_amount: config.discEntryFee || 0,
  },
});

type TournamentParams = {
  item: CarromTournament;
  status?: unknown;
  swiped?: unknown;
  seats_filled?: unknown;
};

/**
 * The discount is a difference here: an entry fee of 50 with a discounted fee of 40 gives a
 * discount_amount of 10 and a true flag. Without a discounted fee the amount is 0 and the flag
 * false. gameDetailsDO is read directly, so the tournament must carry it.
 */
const tournamentRecord = ({ entryFee = 0, discEntryFee, gameDetailsDO, ...item }: CarromTournament) => ({
  prize_pool_type: item.poolType,
  efee: entryFee,
  discount_amount: discEntryFee ? entryFee - discEntryFee : 0,
  discount_flag: Boolean(discEntryFee),
  game_format: gameDetailsDO.gameFormat,
  number_of_coin: gameDetailsDO.puckCnt,
  queen_flag: gameDetailsDO.queenPresent,
  ptype: item.prizeType,
  prize_pool: item.totalPrizePool,
  white_goods_text: item.wgText,
  total_winners: item.noOfwinners,
});

/**
 * Returns a slot builder, so it has to be called even when there are no extra fields. swiped
 * appears only when truthy, while status stays as a key even if undefined. The extra fields come
 * last and win over those above them.
 */
const tournament =
  (further?: (params: TournamentParams) => object): Slots =>
  (_reader, params: TournamentParams) => ({
    str3: {
      tournament_id: params.item.id,
      status: params.status,
      ...(params.swiped ? { swiped: params.swiped } : {}),
      ...further?.(params),
    },
    str4: tournamentRecord(params.item),
  });

const seatsFilled = ({ seats_filled }: TournamentParams) => ({ seats_filled });

const playNow: Slots = (
  _reader,
  { data, item }: { data: CashGame | { game_type?: undefined }; item: CarromTournament },
) => {
  // A cash game returns before item is read, so only the tournament case depends on item.
  if (data.game_type === CASH_GAME) return cashGame(data);
  // str3 is the passed data as it stands. The total prize pool goes out twice in str4, as
  // prize_pool and as winning_prize.
  return { str3: data, str4: { ...tournamentRecord(item), winning_prize: item.totalPrizePool } };
};

export const CarromEvents = {
  SET_INITIATION_POINT: {
    ...opener(TaxonomyJourneys.CARROM, 'carrom_initiation_point_set', callersPoint('journeyInitiator')),
    // The opener bypasses the local event helper, so the sports type is added by hand. Standing
    // after the spread, this replaces any enrich the opener brought.
    enrich: () => ({ str9 }),
  },
  T_LOAD_OF_CARROM_LOBBY: event('load_of_carrom_lobby'),
  T_CLICK_ON_TAB: event('click_on_ptype_tab', (_reader, { tabName }) => ({
    str3: tabName ? { tab_name: tabName } : {},
  })),
  T_CLICK_ON_ENTRY_FEE_SLIDER: event('click_on_entry_fee_slider', (_reader, { gameFormat, pType }) => ({
    str3: { game_format: gameFormat, ptype: pType },
  })),
  T_CLICK_ON_PLAY_NOW: event('click_on_play_now_carrom', playNow),
  T_LOAD_OF_CARROM_INSUFFICIENCE_SCREEN: event('load_of_carrom_insufficience_screen', (_reader, params) => ({
    str3: params,
  })),
  T_CLICK_OF_CANCEL_INSUFFICIENCE: event('click_on_cancel_insufficience'),
  T_CLICK_ON_ADDCASH_INSUFFICIENCE_CTA: event('click_on_addcash_insufficience_cta'),
  T_GAME_TUTORIAL_START: event('game_tutorial_start'),
  T_GAME_TUTORIAL_END: event('game_tutorial_end'),
  T_CLICK_ON_HOW_TO_PLAY: event('click_on_how_to_play'),
  T_TOURNAMENT_CARD_SWIPPED: event('tournament_card_swiped', tournament()),
  T_TOURNAMENT_DETAILS_CLICKED: event('click_on_carrom_tournament_details', tournament()),
  T_TOURNAMENT_LEADERBOARD_DETAILS_CLICKED: event(
    'click_on_carrom_tournament_leaderboard_details',
    tournament(() => ({ source_of_invocation: 'leaderboard_cta_on_tournament_card' })),
  ),
  T_CARROM_TOURNAMENT_JOIN_NOW_CLICKED: event('click_on_carrom_tournament_join_now', tournament(seatsFilled)),
  T_JOIN_NOW_CLICKED_WAITLIST: event('click_on_carrom_tournament_join_waitlist', tournament(seatsFilled)),
  T_WITHDRAW_CLICKED: event('click_on_carrom_tournament_withdraw', tournament(seatsFilled)),
  TOURNAMENT_JOIN_ERROR: event('carrom_tournament_error_on_click_of_join', (_reader, params) => ({
    str3: params,
    str4: { click_type: params.clickType, error_code: params.errorCode, error_message: params.errorMessage },
  })),
};
