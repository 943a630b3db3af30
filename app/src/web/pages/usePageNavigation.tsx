import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { BackHandler } from 'react-native';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { HeaderBackButton } from '@/ui/common/HeaderBackButton';
import type { PageHandle, PageNavigation } from '@/ui/web/AppWebViewProps';
import { goHome } from '@/ui/web/goHome';
import { exitOf } from './exitOf';

/**
 * What all pages of the service share: the back key and the header's arrow move the page back while it can, and
 * some addresses lead out of it.
 */
export function usePageNavigation(isShown = true) {
  const navigation = useNavigation();
  const isFocused = useIsFocused() && isShown;
  const page = useRef<PageHandle>(null);
  const hasLeft = useRef(false);
  const [canGoBack, setCanGoBack] = useState(false);

  useEffect(() => {
    if (!isFocused || !canGoBack) return;
    const goBack = () => {
      page.current?.goBack();
      return true;
    };
    const key = BackHandler.addEventListener('hardwareBackPress', goBack);
    // The header over a tab belongs to the navigator around the tabs.
    const headerOwner = navigation.getParent() ?? navigation;
    headerOwner.setOptions({ headerLeft: () => <HeaderBackButton onClickHandler={goBack} /> });
    return () => {
      key.remove();
      headerOwner.setOptions({ headerLeft: undefined });
    };
  }, [isFocused, canGoBack, navigation]);

  const onNavigation = (state: PageNavigation) => {
    const exit = exitOf(state.url);
    if (!exit) {
      setCanGoBack(state.canGoBack);
      return;
    }
    page.current?.stopLoading();
    // A phone reports one navigation several times.
    if (hasLeft.current) return;
    hasLeft.current = true;
    if (exit === 'home') goHome();
    else void DeepLinkManager.clearAllDataAndLogout();
  };

  return { page, onNavigation };
}
