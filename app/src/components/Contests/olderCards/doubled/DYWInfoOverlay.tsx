/*
 * Opens a web page in a sheet at the bottom of a dialog and listens for the ways it asks to leave.
 * Navigations go through follow and messages through answerPageEvent; both are given leave, which
 * closes the sheet and goes home. The other kind of exit clears the data and logs out. The close
 * button and the system's back request just call onClose, so the user stays on the contests.
 */
import { useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { BottomInset } from '@/ui/common/BottomInset';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';
import { AppWebView } from '@/ui/web/AppWebView';
import type { PageHandle } from '@/ui/web/AppWebViewProps';
import { goHome } from '@/ui/web/goHome';
import { answerPageEvent } from '@/ui/web/pageBridge';
import { forwardMessagesScript, postMessagePatchScript } from '@/ui/web/pageScripts';
import { isTrustedPage } from '@/ui/web/trustedPage';
import { accountPageRows } from '@/web/pages/accountPageRows';
import { exitOf } from '@/web/pages/exitOf';

const script = `${postMessagePatchScript}\n${forwardMessagesScript}`;
/**
 * A function, so the address is read from the registry at render; a constant would keep whatever
 * was there when the module loaded.
 */
const address = () => UrlRegistry.urls[isPlaystoreBuild ? 'promotionsWVLite' : 'promotionsWV'];

/** The service's page about its offers, on a sheet over the contests. */
export function DYWInfoOverlay({ onClose }: { onClose: () => void }) {
  const page = useRef<PageHandle>(null);
  // A ref and not state, because it changes at once: a second report before the next render
  // already sees it.
  const hasLeft = useRef(false);
  const leave = () => {
    // A phone reports one navigation several times.
    if (hasLeft.current) return;
    hasLeft.current = true;
    onClose();
    goHome();
  };
  const follow = (url: string) => {
    // An address that isTrustedPage refuses is not read as an exit, so a foreign page with /logout
    // in its path changes nothing here.
    const exit = isTrustedPage(url) ? exitOf(url) : null;
    if (!exit) return;
    // The app carries out the exit itself, so the page behind the address is not loaded any
    // further.
    page.current?.stopLoading();
    if (exit === 'home') leave();
    else void DeepLinkManager.clearAllDataAndLogout();
  };
  return (
    <DialogWindow holdsPage visible animationType="fade" statusBarTranslucent onRequestClose={onClose}>
      <View style={styles.ground}>
        <View style={styles.sheet}>
          <TouchableOpacity
            {...setTestIdPlatform('modal-close-btn', 'Close')}
            role="button"
            hitSlop={12}
            onPress={onClose}
            style={styles.close}
          >
            <Icon name="close" size={20} color={colors.textGrayDarker4} />
          </TouchableOpacity>
          <AppWebView
            ref={page}
            uri={address()}
            script={script}
            onNavigation={({ url }) => follow(url)}
            onMessage={(message) =>
              answerPageEvent(
                message,
                accountPageRows(() => page.current, leave),
              )
            }
            settings={{ androidLayerType: 'software' }}
          />
          <BottomInset />
        </View>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.blackAndWhite },
  sheet: {
    height: '90.27%',
    overflow: 'hidden',
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: colors.bgWhite,
  },
  close: { alignSelf: 'flex-end', padding: 14 },
});
