import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoginTestIds } from '../theme/LoginTestIds';
import { ErrorBanner } from '../views/ErrorBanner';
import { LinkLine } from '../views/LinkLine';
import { PasswordField } from '../views/PasswordField';
import type { OTPBaseController } from './OTPBaseController';
import type { SecondStepState } from './secondStepState';

type Props = { state: SecondStepState; controller: OTPBaseController };

export function PasswordInput({ state, controller }: Props) {
  const [isShown, setIsShown] = useState(false);
  return (
    <View>
      <ErrorBanner text={state.errorText} testId={LoginTestIds.OTPJourney.errorMsg} />
      <PasswordField
        value={state.password}
        onChangeText={(text) => controller.setPassword(text)}
        onFocus={() => controller.sendPasswordClickEvent()}
        isShown={isShown}
        onToggle={() => {
          controller.passwordToggled(isShown);
          setIsShown(!isShown);
        }}
        isInError={state.errorText !== ''}
        placeholder="Enter Password"
        testId={LoginTestIds.OTPJourney.passwordInput}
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

const styles = StyleSheet.create({ forgotten: { alignItems: 'flex-end', marginTop: 14 } });
