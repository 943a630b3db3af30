import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/**
 * Colours the ground of a screen, which also shows under the phone's own bar: for screens whose foot changes
 * its colour.
 */
export function useScreenGround(backgroundColor: string) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ contentStyle: { backgroundColor } });
  }, [navigation, backgroundColor]);
}
