import { useEffect, useRef } from 'react';
import { Keyboard, Text, type TextInput } from 'react-native';
import { INPUTS, SOURCE_SCREEN } from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { useFlow } from '../flow/useFlow';
import type { AuthScreenProps } from '../navigation/authRoutes';
import { LoginStyles } from '../theme/LoginStyles';
import { LoginTestIds } from '../theme/LoginTestIds';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';
import { Filters } from '../utils/Filters';
import { AgeTermsFooter } from '../views/AgeTermsFooter';
import { ErrorBanner } from '../views/ErrorBanner';
import { FieldRow } from '../views/FieldRow';
import { LinkLine } from '../views/LinkLine';
import { LoginFrame } from '../views/LoginFrame';
import { MainButton } from '../views/MainButton';
import { EmailLoginController } from './EmailLoginController';

const Ids = LoginTestIds.LoginReg;

export function LoginWithEmail({ screenProps, params, context }: AuthScreenProps) {
  const [state, controller] = useFlow(() => new EmailLoginController(context, params));
  const field = useRef<TextInput>(null);
  const isFirstScreen = params.parentScreen === LoginConstants.Screen.ONBOARDING_SCREEN;

  useEffect(() => {
    if (isFirstScreen) context.screenProps().registerScreenLoaded?.();
  }, [context, isFirstScreen]);

  const proceed = () => {
    if (controller.loginUserV2Step1(SOURCE_SCREEN.LOGIN_WITH_EMAIL)) Keyboard.dismiss();
    else field.current?.focus();
  };

  return (
    <LoginFrame
      screenProps={screenProps}
      below={
        <LinkLine
          lead="Login/Register using "
          link="Mobile"
          onPress={() => controller.openMobileLogin()}
          testId={Ids.c_register_link}
        />
      }
    >
      <Text style={LoginStyles.title} {...setTestIdPlatform(Ids.c_login_header, 'Login')}>
        Login
      </Text>
      <ErrorBanner text={state.errorText} testId={Ids.c_login_errorMesage} />
      <FieldRow
        ref={field}
        icon="mail"
        isInError={state.errorField === INPUTS.userName || state.errorField === INPUTS.userNameV2}
        testId={Ids.c_login_input}
        value={Filters.filterLoginUser(state.userName)}
        onChangeText={(text) => controller.setUserName(text)}
        onFocus={() => controller.userNameFocused()}
        placeholder="Email ID/Username"
        autoComplete="username"
        returnKeyType="done"
        onSubmitEditing={proceed}
        action={{
          icon: 'close',
          onPress: () => controller.clearUserName(),
          testId: Ids.c_clear_icon,
          label: 'Clear',
        }}
      />
      <MainButton text="CONTINUE" isBusy={state.isLoading} onPress={proceed} testId={Ids.c_login_button} />
      <AgeTermsFooter screen="LOGIN_SCREEN" screenProps={screenProps} />
    </LoginFrame>
  );
}
