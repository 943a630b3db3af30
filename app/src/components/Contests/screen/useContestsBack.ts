import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** The one road back from a match's contests, for the header's arrow and the system's key. */
export function useContestsBack(): () => void {
  const navigation = useNavigation();
  const goBack = () => navigation.goBack();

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
