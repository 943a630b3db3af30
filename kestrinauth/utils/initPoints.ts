import { LoginConstants } from '../constants/LoginConstants';

const { LOGIN_WITH_PHONE_SCREEN } = LoginConstants.Screen;

export const getInitPointStringForLoginRegScreen = (screen: unknown) =>
  screen === LOGIN_WITH_PHONE_SCREEN ? 'registration_screen' : 'app_open';

export const getInitPointStringForVerifyScreen = (screen: unknown) =>
  screen === LOGIN_WITH_PHONE_SCREEN ? 'registration_screen' : 'login_screen';
