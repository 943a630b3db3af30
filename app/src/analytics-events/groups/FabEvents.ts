/*
 * Defines the events of the game switcher and its menu on the FAB_JOURNEY journey. Opening and
 * closing report a fixed portrait orientation, while the taps and the scroll depth work it out
 * from the window size the caller passes.
 */
import { Screen } from '@/core/constants/Screen';
import type { Slots } from '../definition';
import { eventsOf, unsent } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.FAB_JOURNEY);

const portrait: Slots = () => ({ str3: { orientation: 'portrait' } });

/**
 * Callers must pass `window`, as reading its width throws without it. 800 by 400 is landscape; a
 * square window counts as portrait, because the comparison is strict.
 */
const orientation: Slots = (_reader, { window }: { window: { width: number; height: number } }) => ({
  str3: { orientation: window.width > window.height ? 'landscape' : 'portrait' },
});

/**
 * The initiation point has two outcomes: every origin other than the carrom lobby, including
 * missing params, becomes 'ft_lobby'.
 */
export const FabEvents = {
  T_SET_INITIATION_POINT: unsent(
    event('fab_initiation_point', undefined, (params) =>
      params?.comingFrom === Screen.CARROM_LOBBY ? 'carrom_lobby' : 'ft_lobby',
    ),
  ),
  T_SWITCH_SCREEN_CLOSE: event('switch_screen_close', portrait),
  T_SWITCH_SCREEN_SHOWN: event('switch_screen_shown', portrait),
  T_SWITCH_HOME_BTN_CLICK: event('switch_home_button_click', orientation),
  T_SWITCH_TILE_BTN_CLICK: event('switch_tile_button_click', (reader, params) => ({
    ...orientation(reader, params),
    str2: { game: params.game, tile_type: params.tile_type },
  })),
  T_SCROLL_DEPTH_VALUE: event('switch_scroll_depth_value', (reader, params) => ({
    ...orientation(reader, params),
    str2: {
      contentSize: params.contentSize,
      layoutMeasurement: params.layoutMeasurement,
      contentOffset: params.contentOffset,
    },
  })),
  T_THREE_DOTS_CLICK: event('three_dots_click'),
  T_HELP_AND_SUPPORT_CLICK: event('help_and_support_click'),
  T_PROMOTIONS_CLICK: event('promotions_click'),
  T_WITHDRAW_CLICK: event('withdraw_click'),
  T_FT_LOBBY_SHOWN: event('ft_lobby_screen_shown'),
  T_CARROM_LOBBY_SHOWN: event('carrom_lobby_screen_shown'),
};
