import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * For what a screen needs only while it is looked at: done at once in front, and under another screen put off, to be
 * done once when the user comes back.
 */
export function useOnceSeen(act: () => void) {
  const navigation = useNavigation();
  const isDue = useRef(false);
  const onReturn = useEffectEvent(() => {
    if (!isDue.current) return;
    isDue.current = false;
    act();
  });
  useEffect(() => navigation.addListener('focus', () => onReturn()), [navigation]);
  return () => {
    if (navigation.isFocused()) act();
    else isDue.current = true;
  };
}
