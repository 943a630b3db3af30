import { StyleSheet, View } from 'react-native';
import { OTPScreenViewType } from '../constants/enums';
import { LoginColors } from '../theme/LoginColors';
import { LoginTestIds } from '../theme/LoginTestIds';
import { MainButton } from '../views/MainButton';
import { isOtpView, type OTPBaseController, SHORTEST_PASSWORD } from './OTPBaseController';
import type { SecondStepState } from './secondStepState';

const Ids = LoginTestIds.OTPJourney;

type Props = { state: SecondStepState; controller: OTPBaseController };

export function SubmitArea({ state, controller }: Props) {
  const { currentViewType: view, otp, password, newMobileNumber, requestInProgress: isBusy } = state;
  if (isOtpView(view)) {
    const press = () => void controller.submit();
    const isShort = otp.length !== 6;
    return (
      <MainButton text="Verify" isBusy={isBusy} isDisabled={isShort} onPress={press} testId={Ids.submitBtn} />
    );
  }
  if (view === OTPScreenViewType.Password) {
    const press = () => void controller.submitPassword();
    const isShort = password.length < SHORTEST_PASSWORD;
    return (
      <MainButton text="Submit" isBusy={isBusy} isDisabled={isShort} onPress={press} testId={Ids.submitBtn} />
    );
  }
  if (view !== OTPScreenViewType.changeMobileNumber) return null;
  return (
    <View style={styles.pair}>
      <MainButton
        text="Cancel"
        style={[styles.half, styles.plain]}
        onPress={() => controller.cancelChangeNumber()}
        testId={Ids.cancelBtn}
      />
      <MainButton
        text="Save & Get OTP"
        style={styles.half}
        isBusy={isBusy}
        isDisabled={newMobileNumber.length !== 10}
        onPress={() => void controller.changeMobileNumber()}
        testId={Ids.saveAndGetOTP}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  plain: { backgroundColor: 'transparent', borderWidth: 2, borderColor: LoginColors.borderWhite },
});
