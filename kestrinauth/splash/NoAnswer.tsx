import { StyleSheet, Text, View } from 'react-native';
import { LoginColors } from '../theme/LoginColors';
import { MainButton } from '../views/MainButton';

/** Takes the bar's place when nobody answered. Nothing is lost, and the text says so. */
export const NoAnswer = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <View style={styles.card} accessibilityLiveRegion="polite">
    <Text style={styles.title}>We can't connect right now</Text>
    <Text style={styles.message}>You are still logged in. Check your connection and try again.</Text>
    <MainButton text="Try Again" onPress={onTryAgain} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: '88%',
    maxWidth: 400,
    padding: 20,
    borderRadius: 16,
    backgroundColor: LoginColors.bgWhite,
    boxShadow: '0 6px 24px rgba(0,0,0,0.25)',
  },
  title: { color: LoginColors.textGrayDarker9, fontSize: 18, fontWeight: '700', textAlign: 'center' },
  message: {
    marginTop: 8,
    color: LoginColors.textGrayDarker7,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
  },
});
