/*
 * Keeps whether the switching sheet is open and carries out the choice made in it. A tapped tile
 * reaches `choose`, which runs the way for that app, reports the tile and closes the sheet. The
 * ways to the hub and to rummy call what the root state holds, while the other two reset the
 * navigation and then dispatch showHubApp.
 */
import { type AppSwitchChoice, ESwitchAppName } from '@floating-action-bar';
import { useState } from 'react';
import { Dimensions, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { Screen } from '@/core/constants/Screen';
import { useAppDispatch, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import type { HubLobby } from './hubMenu';
import { showHubApp } from './showHubApp';

const { FAB } = TaxonomyEvents;
/**
 * Measured at each event, so the size is the current one after a rotation.
 */
const shownWindow = () => Dimensions.get('window');

/** The sheet with the apps of the house, and the ways to them. */
export function useAppSwitch(comingFrom: HubLobby) {
  const [isOpen, setOpen] = useState(false);
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();

  const goToHub = () => {
    // Read at the tap. Without halvoroNavigation nothing moves, yet the event is still queued.
    getState().root.halvoroNavigation?.navigate('HomeStack');
    Taxonomy.queue(FAB.T_SWITCH_HOME_BTN_CLICK, { window: shownWindow() });
  };
  const ways = {
    // The timeout lets `choose` finish first, so the tile event is queued and the sheet told to
    // close before the switch starts.
    [ESwitchAppName.tq]: () => setTimeout(() => getState().root.switchToTq?.()),
    [ESwitchAppName.vpx]() {
      NavigationService.resetAndNavigate(0, Screen.MAIN_TAB_BAR);
      dispatch(showHubApp('VPX'));
    },
    [ESwitchAppName.carrom]() {
      NavigationService.resetAndNavigate(0, Screen.CARROM_LOBBY);
      dispatch(showHubApp('carrom'));
    },
    [ESwitchAppName.halvoro]: goToHub,
  };

  return {
    isOpen,
    goToHub,

    open() {
      setOpen(true);
      Taxonomy.queue(FAB.T_SWITCH_SCREEN_SHOWN, { comingFrom });
    },

    close() {
      setOpen(false);
      // After a choice isOpen is already false, so a close call that follows it is not reported as
      // a dismissal.
      if (isOpen) Taxonomy.queue(FAB.T_SWITCH_SCREEN_CLOSE);
    },

    choose({ appName, target }: AppSwitchChoice) {
      // The sheet takes taps until it has slid away.
      if (!isOpen) return;
      // For the halvoro tile this is goToHub, which queues an event of its own besides the tile
      // event below.
      ways[appName]();
      Taxonomy.queue(FAB.T_SWITCH_TILE_BTN_CLICK, {
        game: appName,
        tile_type: target,
        window: shownWindow(),
      });
      setOpen(false);
    },

    reportScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentSize, layoutMeasurement, contentOffset } = nativeEvent;
      Taxonomy.queue(FAB.T_SCROLL_DEPTH_VALUE, {
        contentSize,
        layoutMeasurement,
        contentOffset,
        window: shownWindow(),
      });
    },
  };
}
