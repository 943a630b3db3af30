import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';
import { Screen } from '@/core/constants/Screen';
import { HeaderBackButton } from '@/ui/common/HeaderBackButton';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { AddCashBtn } from '@/wallet/header/AddCashBtn';
import { PexoHeaderTitle } from './PexoHeaderTitle';

type Header = {
  isShown: boolean;
  isQuiz: boolean;
  title: string;
  /** Whether the page has one before it. */
  canGoBack: boolean;
  goBack: () => void;
};

const NO_SIDE = () => null;

/** The header's arrow and the back key do the same, while the screen is in front. */
export function useContainerHeader({ isShown, isQuiz, title, canGoBack, goBack }: Header) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const back = useEffectEvent(goBack);

  useEffect(() => {
    if (!isFocused) return;
    const key = BackHandler.addEventListener('hardwareBackPress', () => {
      back();
      return true;
    });
    return () => key.remove();
  }, [isFocused]);

  useLayoutEffect(() => {
    // The header over a tab belongs to the navigator around the tabs, and so to all of them.
    const tabs = navigation.getParent();
    const headerLeft = () => <HeaderBackButton onClickHandler={goBack} />;
    if (tabs) {
      navigation.setOptions({ title });
      if (!isFocused || !canGoBack) return;
      tabs.setOptions({ headerLeft });
      return () => tabs.setOptions({ headerLeft: undefined });
    }
    navigation.setOptions({
      headerShown: isShown,
      title,
      headerLeft,
      headerRight: isQuiz ? () => <AddCashBtn header /> : NO_SIDE,
      headerTitle: isQuiz
        ? () => (
            <PexoHeaderTitle {...setTestIdPlatform('tooltip_text1', Screen.LABELS.QUIZZER)} title={title} />
          )
        : undefined,
    });
  }, [navigation, isFocused, isShown, isQuiz, title, canGoBack]);
}
