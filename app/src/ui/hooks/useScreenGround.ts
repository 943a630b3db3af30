import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** What stands at the foot of a screen goes on under the phone's own bar: for screens where that changes. */
export function useScreenGround(backgroundColor: string) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ contentStyle: { backgroundColor } });
  }, [navigation, backgroundColor]);
}
