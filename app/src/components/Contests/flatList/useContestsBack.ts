import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';

const { BUNDLE_CONTEST_BACK_TRIGGER } = EventNames;

/** Back from a match's contests. The lobby may have an offer for whoever leaves, and closes the screen without one. */
export function useLeaveContests(matchId: number): () => void {
  const navigation = useNavigation();
  return () => {
    // A link can open the contests without the lobby below.
    if (Events.hasListener(BUNDLE_CONTEST_BACK_TRIGGER))
      Events.emit(BUNDLE_CONTEST_BACK_TRIGGER, { matchId });
    else navigation.goBack();
  };
}

/** The one road back, for the header's arrow and the system's key. */
export function useContestsBack(matchId: number): () => void {
  const navigation = useNavigation();
  const goBack = useLeaveContests(matchId);

  const onHardwareBack = useEffectEvent(() => {
    if (!navigation.isFocused()) return false;
    goBack();
    return true;
  });
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => onHardwareBack());
    return () => subscription.remove();
  }, []);
  return goBack;
}
