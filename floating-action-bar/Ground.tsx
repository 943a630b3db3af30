import { BlurView } from 'expo-blur';
import { Platform, StyleSheet, View } from 'react-native';

/** The app behind is blurred, as in the browser. On Android nothing blurs another window, so a veil covers it. */
export const Ground = () =>
  Platform.OS === 'ios' ? (
    <BlurView tint="light" intensity={25} style={StyleSheet.absoluteFill} />
  ) : (
    <View style={[StyleSheet.absoluteFill, styles.veil]} />
  );

const styles = StyleSheet.create({ veil: { backgroundColor: 'rgba(255, 255, 255, 0.85)' } });
