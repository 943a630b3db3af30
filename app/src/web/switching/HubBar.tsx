/*
 * Draws the floating bar over a lobby together with its More menu and the sheet for switching
 * apps. State and actions come from two hooks, and the component wires them to the package's
 * views: useHubBar serves the buttons and the menu, useAppSwitch the sheet.
 */
import { FloatingActionBar, MoreMenuModal, SwitchAppModal } from '@floating-action-bar';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/platformName';
import { heightToDp } from '@/ui/theme/DesignTokens';
import { dialogChanged } from '@/ui/touch/unreadSpot';
import { type HubLobby, hubMenu } from './hubMenu';
import { useAppSwitch } from './useAppSwitch';
import { useHubBar } from './useHubBar';

/** The bar over a lobby, and the sheets that it opens. */
export function HubBar({ comingFrom }: { comingFrom: HubLobby }) {
  // The lobby passed in decides the menu's options and the origin id of the location request. The
  // menu below must show hubMenu of this same lobby, as bar.choose looks the tapped title up in
  // that list.
  const bar = useHubBar(comingFrom);
  const apps = useAppSwitch(comingFrom);
  // The package knows nothing of the client's rule for second taps.
  useLayoutEffect(dialogChanged, [bar.isMenuOpen, apps.isOpen]);
  return (
    <View style={styles.layer}>
      <FloatingActionBar
        style={styles.bar}
        onPressAddCash={bar.addCash}
        onPressInvite={bar.invite}
        onPressSwitch={apps.open}
        onPressMore={bar.openMenu}
      />
      <MoreMenuModal
        visible={bar.isMenuOpen}
        closeModal={bar.closeMenu}
        onRequestClose={bar.closeMenu}
        options={hubMenu(comingFrom)}
        onPressOption={bar.choose}
      />
      <SwitchAppModal
        visible={apps.isOpen}
        hasCarrom={!isIOS()}
        closeModal={apps.close}
        onPressHalvoro={apps.goToHub}
        onPressAppSwitch={apps.choose}
        onAppSwitchScrollEnd={apps.reportScroll}
      />
    </View>
  );
}

/**
 * The bar is absolute, so it adds no height to the layer and is placed from the layer's bottom
 * edge.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', zIndex: 9999 },
  bar: { position: 'absolute', bottom: heightToDp(4.6) },
});
