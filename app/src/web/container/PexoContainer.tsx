import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { updatePexoAppName } from '@/core/actions/rootActions';
import { Ws } from '@/core/constants/Ws';
import { isAndroid } from '@/core/platformName';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { sendVendorAckToNative } from '@/shell/services/vendor/vendorApp';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { AppWebView } from '@/ui/web/AppWebView';
import { PageError } from '@/ui/web/PageError';
import { pageAnswer, TELL } from '@/ui/web/pageBridge';
import { hostedPageScript } from '@/ui/web/pageScripts';
import { isWebAddress } from '@/ui/web/trustedPage';
import { pageAddress } from '../pageAddress';
import { PageFrame } from '../pages/PageFrame';
import { useContainerHeader } from './useContainerHeader';
import { useContainerPage } from './useContainerPage';
import { useKycPush } from './useKycPush';

export type PexoContainerParams = {
  /** Names the page in the configuration's `apiUrls`. */
  appUrl: string;
  initiationPoint?: string;
  channelId?: string | number;
  queryParams?: Record<string, unknown>;
  /** The page is there to take money. */
  comingFromAddCash?: boolean;
  /** Goes on with what waits for the money. */
  joinCallbackForAddCash?: () => void;
  redirectBackToCarromLobby?: boolean;
  onAddressFormSubmitSuccess?: () => void;
  isBundleTypeHV?: boolean;
};

/** A page of the account platform: it moves the money, and the client gives it what it needs of the phone. */
export const PexoContainer = ({ route: { params } }: StaticScreenProps<PexoContainerParams>) => (
  // A journey may come while another page is open: that one ends with all that it has begun.
  <ContainerPage key={params.appUrl} params={params} />
);

function ContainerPage({ params }: { params: PexoContainerParams }) {
  const { appUrl, queryParams, channelId } = params;
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const baseUrl = useAppSelector(({ root }) => root.configData.zkData?.apiUrls?.[appUrl]);
  const address = pageAddress(baseUrl ?? '', queryParams);
  const hasHeader = !params.comingFromAddCash && !params.isBundleTypeHV;

  const { view, post, needsWayOut, leave, header, ...page } = useContainerPage(params);
  useContainerHeader({ isShown: hasHeader, ...header });
  useKycPush(post);
  useSocketMessage(Ws.EVENTS.QUIZZER_UPDATES, (update) => post(pageAnswer(TELL.SEND_QUIZZER_DATA, update)));

  useEffect(() => {
    dispatch(updatePexoAppName({ pexoBlock: appUrl }));
  }, [dispatch, appUrl]);
  useEffect(
    () => () => {
      if (isAndroid()) sendVendorAckToNative({ channelId });
    },
    [channelId],
  );

  const hasAddress = isWebAddress(address);
  return (
    <PageFrame hasHeader={hasHeader || !!navigation.getParent()}>
      {hasAddress ? (
        <AppWebView ref={view} uri={address} script={hostedPageScript} {...page} />
      ) : (
        <View style={styles.page}>
          <PageError />
        </View>
      )}
      {!hasHeader && (needsWayOut || !hasAddress) ? (
        <CloseControl
          {...setTestIdPlatform(TestIds.EdsZone.closeOverlay)}
          onPress={leave}
          style={[styles.close, { top: top ? 8 : 16 }]}
          size={36}
        />
      ) : null}
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { position: 'absolute', right: 16 },
});
