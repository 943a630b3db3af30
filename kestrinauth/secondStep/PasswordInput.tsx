/*
 * Draws the password field with its error, the link for a forgotten password and, after a login by
 * email, the account name. The text and the error come from the controller's state, and each
 * change goes back through its methods. Only the visibility of the password is kept here.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SOURCE_SCREEN } from '../constants/enums';
import { LoginStyles } from '../theme/LoginStyles';
import { LoginTestIds } from '../theme/LoginTestIds';
import { ErrorBanner } from '../views/ErrorBanner';
import { LinkLine } from '../views/LinkLine';
import { PasswordField } from '../views/PasswordField';
import type { OTPBaseController } from './OTPBaseController';
import type { SecondStepState } from './secondStepState';

type Props = { state: SecondStepState; controller: OTPBaseController };

/** Whoever came by name sees whose password is asked for, and can go back when it is somebody else's. */
export function PasswordInput({ state, controller }: Props) {
  // Local, so the password is hidden again whenever this view is mounted anew.
  const [isShown, setIsShown] = useState(false);
  // The field and the banner read the same errorText, so the red state and the message come and go
  // together. Submitting goes through submitPassword(), which ignores a password that is too
  // short.
  return (
    <View>
      {state.sourceScreen === SOURCE_SCREEN.LOGIN_WITH_EMAIL ? (
        <View style={styles.account}>
          <Text style={LoginStyles.quietText} numberOfLines={1}>
            {state.userName}
          </Text>
          <LinkLine
            link="Change"
            onPress={() => controller.changeMobileOrEmailTp1(state.sourceScreen)}
            testId={LoginTestIds.OTPJourney.changeNumber}
          />
        </View>
      ) : null}
      <ErrorBanner text={state.errorText} testId={LoginTestIds.OTPJourney.errorMsg} />
      <PasswordField
        value={state.password}
        onChangeText={(text) => controller.setPassword(text)}
        onFocus={() => controller.sendPasswordClickEvent()}
        isShown={isShown}
        onToggle={() => {
          // Receives the value from before the tap: showing a hidden password reports false.
          controller.passwordToggled(isShown);
          setIsShown(!isShown);
        }}
        isInError={state.errorText !== ''}
        placeholder="Enter Password"
        testId={LoginTestIds.OTPJourney.passwordInput}
        onSubmit={() => void controller.submitPassword()}
      />
      <View style={styles.forgotten}>
        <LinkLine
          link="Forgot password?"
          onPress={() => controller.showForgotPasswordWebview()}
          testId={LoginTestIds.LoginReg.forgotPassword}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  account: { alignItems: 'center', gap: 6, marginTop: 10 },
  forgotten: { alignItems: 'flex-end', marginTop: 14 },
});
