import { StyleSheet, Text, View } from 'react-native';
import { LoginStyles } from '../theme/LoginStyles';
import { MainButton } from '../views/MainButton';

/** Takes the bar's place when nobody answered. Nothing is lost, and the text says so. */
export const NoAnswer = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <View style={styles.block} accessibilityLiveRegion="polite">
    <Text style={LoginStyles.title}>We can't connect right now</Text>
    <Text style={[LoginStyles.text, styles.comfort]}>You are still logged in. Please try again.</Text>
    <MainButton text="Try Again" onPress={onTryAgain} />
  </View>
);

const styles = StyleSheet.create({
  block: { width: '100%', maxWidth: 460, paddingHorizontal: 24 },
  comfort: { marginTop: 8, marginBottom: 4 },
});
