import { use } from 'react';
import { type ColorValue, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** Ends a sheet at the bottom of the screen, so that no button of it lies under the phone's own bar. */
export const BottomInset = ({ backgroundColor }: { backgroundColor?: ColorValue }) => (
  <View style={{ height: use(SafeAreaInsetsContext)?.bottom, backgroundColor }} />
);
