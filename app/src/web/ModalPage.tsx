import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, TouchableOpacity, View } from 'react-native';
import { initDataResponse } from '@/core/helpers/PexoWebViewHelper';
import { useAppSelector } from '@/core/store/hooks';
import { CloseIcon } from '@/ui/icons/CloseIcon';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { AppWebView } from '@/ui/web/AppWebView';
import type { PageHandle, PageMessage } from '@/ui/web/AppWebViewProps';
import { answerPage } from '@/ui/web/pageBridge';
import { hostedPageScript } from '@/ui/web/pageScripts';
import { isTrustedPage } from '@/ui/web/trustedPage';
import { modalPageRows } from './modalPageRows';
import type { PexoModalProps } from './PexoModal';

/** How long a page may take to say that it is ready before the user gets a way out. */
const PATIENCE = 10_000;
const BELOW_SCREEN = 1500;

type Props = Pick<
  PexoModalProps,
  'height' | 'navigation' | 'onAddressFormSubmitSuccess' | 'openRulesOfTournament'
> & {
  address: string;
  slide: Animated.Value;
  isLoading: boolean;
  isShown: boolean;
  showPage: () => void;
  onClose: () => void;
};

/** One opening of the modal: the page loads afresh, and its answers end with it. */
export function ModalPage({ address, slide, isLoading, isShown, showPage, onClose, ...owner }: Props) {
  const configData = useAppSelector(({ root }) => root.configData);
  const zones = useAppSelector(({ notifier }) => notifier.zones);
  const page = useRef<PageHandle>(null);
  const [isReady, setIsReady] = useState(false);
  const [isStuck, setIsStuck] = useState(false);
  const [isAbroad, setIsAbroad] = useState(false);

  useEffect(() => {
    if (isReady) return;
    const timer = setTimeout(() => setIsStuck(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isReady]);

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
      showPage() {
        setIsReady(true);
        setIsStuck(false);
        showPage();
      },
    });
    answerPage(message, rows, address);
  };

  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [BELOW_SCREEN, 0] });
  return (
    <View style={styles.ground}>
      {isLoading && !isStuck ? (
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
          onError={() => setIsStuck(true)}
        />
      </Animated.View>
      {isStuck || isAbroad ? (
        <TouchableOpacity
          {...setTestIdPlatform(TestIds.EdsZone.closeOverlay)}
          role="button"
          hitSlop={12}
          onPress={onClose}
          style={styles.close}
        >
          <CloseIcon size={36} />
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.backgroungGrayLighter8 },
  loading: { ...StyleSheet.absoluteFill, top: 100, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', top: 50, right: 16 },
});
