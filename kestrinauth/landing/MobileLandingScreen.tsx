/*
 * Draws the form that takes a mobile number and hands the user's actions to a controller made
 * through useFlow. The controller owns the number, the error and the loading state, and the form
 * is drawn again when that state changes. The screen itself keeps only a ref to the text field, so
 * that the controller can move the focus there after a refusal.
 */
import { useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { INPUTS } from '../constants/enums';
import { useFlow } from '../flow/useFlow';
import type { AuthScreenProps } from '../navigation/authRoutes';
import { LoginTestIds } from '../theme/LoginTestIds';
import { Filters } from '../utils/Filters';
import { FirstStepForm } from '../views/FirstStepForm';
import { RegistrationBaseController } from './RegistrationBaseController';

const Ids = LoginTestIds.LoginReg;

/** The first screen of a new user: one mobile number, for login and registration alike. */
export function MobileLandingScreen(screen: AuthScreenProps) {
  const field = useRef<TextInput>(null);
  // Handed to the controller, which calls it when the number is refused. It does nothing while no
  // field is attached to the ref.
  const focusField = () => field.current?.focus();
  // useFlow keeps the first controller for the life of the screen, so params or a context that
  // change later don't reach it.
  const [state, controller] = useFlow(
    () => new RegistrationBaseController(screen.context, screen.params, focusField),
  );
  return (
    <FirstStepForm
      screen={screen}
      sourceScreen="REGISTER_SCREEN"
      title="Login/Register"
      state={state}
      field={{
        ref: field,
        icon: 'phone',
        isInError: state.errorField === INPUTS.mobileNo,
        prefix: state.isMobileFocused ? '+91' : undefined,
        testId: Ids.c_reg_mobile,
        value: Filters.filterNumeric(state.mobileNo),
        // Typing and clearing share this setter; an empty text also passes through its filter.
        onChangeText: (text) => controller.setMobileNo(text),
        onFocus: () => controller.mobileFocused(),
        placeholder: 'Enter Mobile Number',
        keyboardType: 'number-pad',
        onSubmitEditing: () => Keyboard.dismiss(),
      }}
      onClear={() => controller.setMobileNo('')}
      onContinue={() => controller.continueWithMobile()}
      otherWay={{
        lead: 'Login using ',
        link: 'Email',
        onPress: () => controller.openEmailLogin(),
        testId: Ids.c_login_link,
      }}
      testIds={{ title: Ids.c_reg_header, error: Ids.c_reg_errorMesage, button: Ids.c_reg_button }}
    />
  );
}
