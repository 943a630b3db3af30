import { FloatingActionBar, MoreMenuModal, SwitchAppModal } from '@floating-action-bar';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { heightToDp } from '@/ui/theme/DesignTokens';
import { type HubLobby, hubMenu } from './hubMenu';
import { useAppSwitch } from './useAppSwitch';
import { useHubBar } from './useHubBar';

function HubBar({ comingFrom }: { comingFrom: HubLobby }) {
  const bar = useHubBar(comingFrom);
  const apps = useAppSwitch(comingFrom);
  return (
    <View style={styles.layer}>
      <FloatingActionBar
        style={styles.bar}
        onPressAddCash={bar.addCash}
        onPressInvite={bar.invite}
        onPressSwitch={apps.toggle}
        onPressMore={bar.toggleMenu}
      />
      <MoreMenuModal
        visible={bar.isMenuOpen}
        closeModal={bar.toggleMenu}
        onRequestClose={bar.toggleMenu}
        options={hubMenu(comingFrom)}
        onPressOption={bar.choose}
      />
      <SwitchAppModal
        visible={apps.isOpen}
        closeModal={apps.toggle}
        onPressHalvoro={apps.goToHub}
        onPressAppSwitch={apps.choose}
        onAppSwitchScrollEnd={apps.reportScroll}
      />
    </View>
  );
}

/** Inside the hub app it stands in for the tab bar, and leads to the hub's other apps. */
export function HubFloatingActionBar({ comingFrom }: { comingFrom: HubLobby }) {
  const isInHub = useAppSelector(({ root }) => root.bundleType === HALVORO_BUNDLE);
  useEffect(() => {
    Taxonomy.queue(TaxonomyEvents.FAB.T_SET_INITIATION_POINT, { comingFrom });
  }, [comingFrom]);
  return isInHub ? <HubBar comingFrom={comingFrom} /> : null;
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', zIndex: 9999 },
  bar: { position: 'absolute', bottom: heightToDp(4.6) },
});
