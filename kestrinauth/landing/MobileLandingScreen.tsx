import { useEffect, useRef } from 'react';
import { Keyboard, Text, type TextInput } from 'react-native';
import { INPUTS } from '../constants/enums';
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
import { RegistrationBaseController } from './RegistrationBaseController';

const Ids = LoginTestIds.LoginReg;

/** The first screen of a new user: one mobile number, for login and registration alike. */
export function MobileLandingScreen({ screenProps, params, context }: AuthScreenProps) {
  const [state, controller] = useFlow(() => new RegistrationBaseController(context, params));
  const field = useRef<TextInput>(null);
  const isFirstScreen = params.parentScreen === LoginConstants.Screen.ONBOARDING_SCREEN;

  useEffect(() => {
    if (isFirstScreen) context.screenProps().registerScreenLoaded?.();
  }, [context, isFirstScreen]);

  const proceed = () => {
    if (!controller.continueWithMobile()) field.current?.focus();
  };

  return (
    <LoginFrame
      screenProps={screenProps}
      below={
        <LinkLine
          lead="Login using "
          link="Email"
          onPress={() => controller.openEmailLogin()}
          testId={Ids.c_login_link}
        />
      }
    >
      <Text style={LoginStyles.title} {...setTestIdPlatform(Ids.c_reg_header, 'Login/Register')}>
        Login/Register
      </Text>
      <ErrorBanner text={state.errorText} testId={Ids.c_reg_errorMesage} />
      <FieldRow
        ref={field}
        icon="phone"
        isInError={state.errorField === INPUTS.mobileNo}
        prefix={state.isMobileFocused ? <Text style={LoginStyles.prefix}>+91</Text> : null}
        testId={Ids.c_reg_mobile}
        value={Filters.filterNumeric(state.mobileNo)}
        onChangeText={(text) => controller.setMobileNo(text)}
        onFocus={() => controller.mobileFocused()}
        placeholder="Enter Mobile Number"
        keyboardType="number-pad"
        maxLength={10}
        returnKeyType="done"
        onSubmitEditing={() => Keyboard.dismiss()}
        action={{
          icon: 'close',
          onPress: () => controller.setMobileNo(''),
          testId: Ids.c_clear_icon,
          label: 'Clear',
        }}
      />
      <MainButton text="CONTINUE" isBusy={state.isLoading} onPress={proceed} testId={Ids.c_reg_button} />
      <AgeTermsFooter screen="REGISTER_SCREEN" screenProps={screenProps} />
    </LoginFrame>
  );
}
