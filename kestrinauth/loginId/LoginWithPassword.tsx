import { useRef } from 'react';
import { Pressable, StyleSheet, Text, type TextInput, View } from 'react-native';
import { Icon } from '../art/Icon';
import { INPUTS } from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { useFlow } from '../flow/useFlow';
import type { AuthScreenProps } from '../navigation/authRoutes';
import { LoginColors } from '../theme/LoginColors';
import { LoginStyles } from '../theme/LoginStyles';
import { LoginTestIds } from '../theme/LoginTestIds';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';
import { AgeTermsFooter } from '../views/AgeTermsFooter';
import { BackArrow } from '../views/BackArrow';
import { CommonWebView } from '../views/CommonWebView';
import { ErrorBanner } from '../views/ErrorBanner';
import { LinkLine } from '../views/LinkLine';
import { LoginFrame } from '../views/LoginFrame';
import { MainButton } from '../views/MainButton';
import { OrSeparator } from '../views/OrSeparator';
import { PasswordField } from '../views/PasswordField';
import { PasswordLoginController } from './PasswordLoginController';

const { Screen } = LoginConstants;
const Ids = LoginTestIds.LoginReg;

/** The older login: the user name of last time, and its password. */
export function LoginWithPassword({ screenProps, params, context }: AuthScreenProps) {
  const field = useRef<TextInput>(null);
  const focusField = () => field.current?.focus();
  const [state, controller] = useFlow(() => new PasswordLoginController(context, params, focusField));
  const proceed = () => controller.loginUser();

  return (
    <LoginFrame screenProps={screenProps}>
      <BackArrow onPress={() => controller.openRoute(Screen.LOGIN_WITH_EMAIL)} />
      <Text style={LoginStyles.title}>Login with Password</Text>
      <Text style={[LoginStyles.quietText, styles.hint]} onPress={() => controller.toggleChecked()}>
        Stay logged in on your own phone only
      </Text>
      <ErrorBanner text={state.errorText} testId={Ids.c_login_errorMesage} />
      <PasswordField
        ref={field}
        value={state.password}
        onChangeText={(text) => controller.setPassword(text)}
        isShown={state.isPasswordVisible}
        onToggle={() => controller.togglePassword()}
        isInError={state.errorField === INPUTS.password}
        placeholder="Password"
        testId={Ids.password}
        onSubmit={proceed}
      />
      <View style={styles.options}>
        <Pressable
          accessibilityRole="checkbox"
          accessibilityState={{ checked: state.isChecked }}
          onPress={() => controller.toggleChecked()}
          style={styles.keep}
          {...setTestIdPlatform(Ids.c_signIn_checkbox, 'Keep me log in')}
        >
          <Icon name={state.isChecked ? 'tickedBox' : 'box'} color={LoginColors.textWhite} />
          <Text style={LoginStyles.text}>Keep me log in</Text>
        </Pressable>
        <LinkLine
          link="Forgot password?"
          onPress={() => controller.showForgotPassword()}
          testId={Ids.c_forgot_pass}
        />
      </View>
      <MainButton text="Submit" isBusy={state.isLoading} onPress={proceed} testId={Ids.c_login_button} />
      <OrSeparator />
      <LinkLine lead="Login with " link="OTP" onPress={() => controller.openRoute(Screen.REGISTER_SCREEN)} />
      <AgeTermsFooter screen="RegisterScreen" screenProps={screenProps} />
      {state.showWebView ? (
        <CommonWebView
          uri={state.uri}
          userAgent={screenProps.propUA}
          closeWebView={() => controller.closeWebView()}
        />
      ) : null}
    </LoginFrame>
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: 8 },
  options: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 16,
  },
  keep: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
