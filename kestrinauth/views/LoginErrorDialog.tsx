/*
 * Shows an error's title and message in a card over the darkened screen, with one button to
 * dismiss it. It is visible for as long as it is mounted, so the caller opens it by rendering it
 * and has to stop rendering it in `closeDialog`.
 */
import { Modal, StyleSheet, Text, View } from 'react-native';
import { LoginColors } from '../theme/LoginColors';
import { LoginTestIds } from '../theme/LoginTestIds';
import { MainButton } from './MainButton';

type Props = { errorTitle: string; errorMessage: string; closeDialog: () => void };

export function LoginErrorDialog({ errorTitle, errorMessage, closeDialog }: Props) {
  // Android's back button ends in `closeDialog` like the button does; a tap on the dark ground
  // does nothing, as that is a plain view.
  return (
    <Modal transparent visible animationType="fade" onRequestClose={closeDialog}>
      <View style={styles.ground}>
        <View style={styles.card}>
          <Text style={styles.title}>{errorTitle}</Text>
          <Text style={styles.message}>{errorMessage}</Text>
          <View style={styles.footer}>
            <MainButton
              text="Ok, got it"
              onPress={closeDialog}
              testId={LoginTestIds.OTPJourney.gotItBtn}
              style={styles.button}
            />
          </View>
        </View>
      </View>
    </Modal>
  );
}

/**
 * `overflow` cuts the title's background to the card's round corners.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'center', padding: 15, backgroundColor: 'rgba(0,0,0,0.6)' },
  card: { overflow: 'hidden', borderRadius: 16, backgroundColor: LoginColors.bgWhite },
  title: {
    paddingHorizontal: 16,
    paddingVertical: 16,
    backgroundColor: LoginColors.bgGrayLighter5,
    color: LoginColors.textGrayDarker9,
    fontSize: 17,
    fontWeight: '700',
    textAlign: 'center',
  },
  message: {
    paddingHorizontal: 24,
    paddingVertical: 28,
    color: LoginColors.textGrayDarker7,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
  },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
  button: { marginTop: 0, backgroundColor: LoginColors.bgGreen },
});
