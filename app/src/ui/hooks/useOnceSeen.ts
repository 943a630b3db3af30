import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * For what a screen needs only while the user looks at it. In front it is done at once; under another screen
 * it waits, and is done once when the user comes back.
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
