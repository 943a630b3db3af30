import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { WebView } from '@/core/constants/WebView';
import { useAppStore } from '@/core/store/hooks';
import { leaveScreens } from '@/shell/services/navigation/leaving';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import type { PageHandle, PageMessage, PageNavigation } from '@/ui/web/AppWebViewProps';
import { answerPage, pageAnswer, TELL } from '@/ui/web/pageBridge';
import { isTrustedPage } from '@/ui/web/trustedPage';
import { usePageIsMissing } from '@/ui/web/usePageIsMissing';
import { decidesOnBack, hasPart } from './addressParts';
import { containerRows } from './containerRows';
import { openPageLink } from './openPageLink';
import type { PexoContainerParams } from './PexoContainer';
import { pageInitData } from './pageInitData';
import { useDeposits } from './useDeposits';

const QUIZ_TITLE = 'Zevi Zozu';
const LEAVING_SCRIPT = "window.dispatchEvent(new Event('beforeunload'))";

/** The page of a container: where it stands, what it asks for, and every way out of it. */
export function useContainerPage(params: PexoContainerParams) {
  const { appUrl, comingFromAddCash } = params;
  const isQuiz = appUrl === WebView.pexoAppUrlKey.QUIZZER;
  const store = useAppStore();
  const navigation = useNavigation();
  // A second order to close must not take the screen that the first one has brought back.
  const leaveScreen = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const deposits = useDeposits(params, leaveScreen);
  const view = useRef<PageHandle>(null);
  const address = useRef('');
  const [canGoBack, setCanGoBack] = useState(false);
  const missing = usePageIsMissing();
  const [isAbroad, setAbroad] = useState(false);
  const [title, setTitle] = useState(() => {
    const { quizzer } = store.getState().root.configData.zkData?.appConfigs ?? {};
    return isQuiz ? quizzer?.headerTitle || QUIZ_TITLE : '';
  });

  const hasFailed = useRef(false);

  const post = (text: string) => view.current?.postMessage(text);

  const closePage = () => {
    if (deposits.leadBack()) return leaveScreen();
    const { bundleType, currAppShownViaHV } = store.getState().root;
    const isInCarrom = bundleType === HALVORO_BUNDLE && currAppShownViaHV === 'carrom';
    const home = isInCarrom ? Screen.CARROM_LOBBY : Screen.MAIN_TAB_BAR;
    // Whoever keeps what they have built below leaves this page only.
    leaveScreens(() => NavigationService.resetAndNavigate(0, home), leaveScreen);
  };

  const leave = () => {
    view.current?.runScript(LEAVING_SCRIPT);
    setTimeout(leaveScreen);
  };

  const goBack = () => {
    if (!canGoBack) leave();
    else if (!hasFailed.current && decidesOnBack(address.current))
      post(pageAnswer(TELL.NATIVE_HW_BACK_CLICKED, {}));
    else view.current?.goBack();
  };

  const onMessage = (message: PageMessage) => {
    const { pageUrl } = message;
    if (!isTrustedPage(pageUrl)) return;
    hasFailed.current = false;
    missing.onLoad();
    setCanGoBack(message.canGoBack);
    const rows = containerRows({
      post,
      initData: () => pageInitData(store.getState(), appUrl),
      zones: () => store.getState().notifier.zones,
      onAddressSaved: params.onAddressFormSubmitSuccess,
      onPaid: (receipt, closesHubPage) => deposits.comeByApp(receipt, closesHubPage),
      onPaidOnPage: (receipt) => deposits.comeOnPage(receipt),
      onPageBack() {
        if (comingFromAddCash) {
          // Android's web view names the site only; a browser's page may have gone on by itself.
          if ([pageUrl, address.current].some((url) => hasPart(url, 'payment'))) view.current?.goBack();
          else closePage();
        } else if (store.getState().root.bundleType === HALVORO_BUNDLE) goBack();
      },
      closePage,
      openLink: (link) =>
        openPageLink(link, {
          hub: store.getState().root.halvoroNavigation,
          navigation,
          leavePage: closePage,
        }),
      clearTitleAndGoBack() {
        setTitle('');
        view.current?.goBack();
      },
    });
    answerPage(message, rows);
  };

  const onNavigation = (state: PageNavigation) => {
    address.current = state.url;
    hasFailed.current = false;
    setCanGoBack(state.canGoBack);
    if (hasPart(state.url, 'kyc')) setTitle('KYC Verification');
    // A link can lead to a page that has no way back to the client.
    if (state.url) setAbroad(!isTrustedPage(state.url));
  };

  return {
    view,
    post,
    needsWayOut: missing.isMissing || isAbroad,
    leave,
    header: { isQuiz, title, canGoBack, goBack },
    onMessage,
    onNavigation,
    onError() {
      hasFailed.current = true;
      missing.onError();
    },
  };
}
