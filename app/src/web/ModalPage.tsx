/*
 * Loads one web page for the modal and keeps it at zero height until the page reports that it is
 * ready. Messages from the page go through answer to the rows of modalPageRows, and showPage there
 * reaches the owner, which sets isShown and starts the slide. Until then a spinner or an error
 * panel is in view. A close control appears once the page fails, stays silent too long or moves to
 * an address that isTrustedPage refuses.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { initDataResponse } from '@/core/helpers/PexoWebViewHelper';
import { useAppSelector } from '@/core/store/hooks';
import { BottomInset } from '@/ui/common/BottomInset';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { AppWebView } from '@/ui/web/AppWebView';
import type { PageHandle, PageMessage } from '@/ui/web/AppWebViewProps';
import { PageError } from '@/ui/web/PageError';
import { answerPage } from '@/ui/web/pageBridge';
import { hostedPageScript } from '@/ui/web/pageScripts';
import { isTrustedPage, isWebAddress } from '@/ui/web/trustedPage';
import { usePageIsMissing } from '@/ui/web/usePageIsMissing';
import { modalPageRows } from './modalPageRows';
import type { PexoModalProps } from './PexoModal';

const BELOW_SCREEN = 1500;

type Props = Pick<
  PexoModalProps,
  'height' | 'navigation' | 'onAddressFormSubmitSuccess' | 'openRulesOfTournament'
> & {
  address: string;
  /**
   * Runs from 0, below the screen, to 1, in place. The owner holds it together with isShown, so
   * both outlast this component, which is mounted only while the modal is open.
   */
  slide: Animated.Value;
  isShown: boolean;
  showPage: () => void;
  onClose: () => void;
};

/** One opening of the modal: the page loads afresh, and its answers end with it. */
export function ModalPage({ address, slide, isShown, showPage, onClose, ...owner }: Props) {
  const configData = useAppSelector(({ root }) => root.configData);
  const zones = useAppSelector(({ notifier }) => notifier.zones);
  const page = useRef<PageHandle>(null);
  const missing = usePageIsMissing();
  // An address that is no web address counts as failed from the start, so the way out is there at
  // once, and no retry is offered.
  const [hasFailed, setHasFailed] = useState(!isWebAddress(address));
  const [isAbroad, setIsAbroad] = useState(false);

  // The rows are built anew for each message, so they answer with the props, config and zones of
  // the latest render.
  const answer = (message: PageMessage) => {
    const rows = modalPageRows({
      post: (text) => page.current?.postMessage(text),
      initData: () =>
        initDataResponse(owner.height ?? windowSize.height, windowSize.width, configData, zones),
      zones: () => zones,
      onAddressSaved: owner.onAddressFormSubmitSuccess,
      openRulesOfTournament: owner.openRulesOfTournament,
      navigation: owner.navigation,
      onClose,
      // Readiness also clears the marks of an earlier failure or long silence; otherwise the close
      // control would stay over a page that works.
      showPage() {
        missing.onLoad();
        setHasFailed(false);
        showPage();
      },
    });
    answerPage(message, rows, address);
  };

  // Halfway, at 0.5, the page still lies 750 below its place.
  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [BELOW_SCREEN, 0] });
  return (
    <View style={styles.ground}>
      {hasFailed && !isShown ? (
        <View style={styles.failure}>
          <PageError
            onRetry={
              isWebAddress(address)
                ? () => {
                    setHasFailed(false);
                    // The web view stays mounted behind the error panel, so the ref still has a
                    // page to reload.
                    page.current?.reload();
                  }
                : undefined
            }
          />
        </View>
      ) : null}
      {!hasFailed && !isShown ? (
        <View style={styles.loading}>
          <ActivityIndicator size="large" color={colors.textWhite} />
        </View>
      ) : null}
      <Animated.View style={{ height: isShown ? '100%' : 0, transform: [{ translateY }] }}>
        <AppWebView
          ref={page}
          uri={address}
          script={hostedPageScript}
          onMessage={answer}
          // A link can lead to a page that has no way to close the modal.
          onNavigation={({ url }) => setIsAbroad(!!url && !isTrustedPage(url, address))}
          onError={() => {
            setHasFailed(true);
            missing.onError();
          }}
        />
        {isShown ? <BottomInset backgroundColor={colors.bgWhite} /> : null}
      </Animated.View>
      {missing.isMissing || hasFailed || isAbroad ? (
        <CloseControl
          {...setTestIdPlatform(TestIds.EdsZone.closeOverlay)}
          onPress={onClose}
          style={styles.close}
          size={36}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.backgroungGrayLighter8 },
  loading: { ...StyleSheet.absoluteFill, top: 100, alignItems: 'center', justifyContent: 'center' },
  failure: {
    position: 'absolute',
    top: '40%',
    left: 32,
    right: 32,
    height: 170,
    borderRadius: 12,
    overflow: 'hidden',
  },
  close: { position: 'absolute', top: 64, right: 16 },
});
