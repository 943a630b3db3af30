import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { INPUTS } from '../constants/enums';
import { useFlow } from '../flow/useFlow';
import type { AuthScreenProps } from '../navigation/authRoutes';
import { LoginTestIds } from '../theme/LoginTestIds';
import { Filters } from '../utils/Filters';
import { FirstStepForm } from '../views/FirstStepForm';
import { EmailLoginController } from './EmailLoginController';

const Ids = LoginTestIds.LoginReg;

export function LoginWithEmail(screen: AuthScreenProps) {
  const field = useRef<TextInput>(null);
  const focusField = () => field.current?.focus();
  const [state, controller] = useFlow(
    () => new EmailLoginController(screen.context, screen.params, focusField),
  );
  const proceed = () => controller.loginUserV2Step1();
  return (
    <FirstStepForm
      screen={screen}
      sourceScreen="LOGIN_SCREEN"
      title="Login"
      state={state}
      field={{
        ref: field,
        icon: 'mail',
        isInError: state.errorField === INPUTS.userNameV2,
        testId: Ids.c_login_input,
        value: Filters.filterLoginUser(state.userName),
        onChangeText: (text) => controller.setUserName(text),
        onFocus: () => controller.userNameFocused(),
        placeholder: 'Email ID/Username',
        autoComplete: 'username',
        onSubmitEditing: proceed,
      }}
      onClear={() => controller.clearUserName()}
      onContinue={proceed}
      otherWay={{
        lead: 'Login/Register using ',
        link: 'Mobile',
        onPress: () => controller.openMobileLogin(),
        testId: Ids.c_register_link,
      }}
      testIds={{ title: Ids.c_login_header, error: Ids.c_login_errorMesage, button: Ids.c_login_button }}
    />
  );
}
