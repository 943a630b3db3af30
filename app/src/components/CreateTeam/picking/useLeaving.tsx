import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';
import { useAppStore } from '@/core/store/hooks';
import type { RootStackParams } from '@/shell/navigation/rootStackParams';
import { askBeforeLeaving } from '@/shell/services/navigation/leaving';
import { HeaderBackButton } from '@/ui/common/HeaderBackButton';
import { pickedCount } from '../selectionRules';
import type { TeamJourney } from '../teamJourney';
import { askToDiscard } from './askToDiscard';
import { useTeamPicking } from './TeamPicking';

/** Every way back from the screen: picked players aren't lost without a question. */
export function useLeaving({ edit }: TeamJourney) {
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const store = useAppStore();
  const { picks, saving } = useTeamPicking();

  const leaveWith = useEffectEvent((leave: () => void, stay?: () => void) => {
    // What is being saved can't be lost any more.
    if (pickedCount(picks.stats()) && !saving.isSaving()) askToDiscard(store, !!edit, leave, stay);
    else leave();
  });
  const handleBackPress = useEffectEvent(() => {
    if (!navigation.isFocused()) return false;
    leaveWith(navigation.goBack);
    return true;
  });
  // A page over this screen, or a link, may lead to another one.
  useEffect(() => askBeforeLeaving((leave, stay) => leaveWith(leave, stay)), []);

  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerLeft: () => <HeaderBackButton onClickHandler={() => handleBackPress()} />,
        // A swipe from the edge would leave without the question.
        gestureEnabled: false,
      }),
    [navigation],
  );

  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handleBackPress());
    return () => subscription.remove();
  }, []);
}
