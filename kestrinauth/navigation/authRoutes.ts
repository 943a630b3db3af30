import type { ComponentType } from 'react';
import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import type { FlowContext, RouteParams } from '../flow/Flow';
import { MobileLandingScreen } from '../landing/MobileLandingScreen';
import { LoginWithEmail } from '../loginId/LoginWithEmail';
import { LoginWithPassword } from '../loginId/LoginWithPassword';
import { TwoFAScreen } from '../secondStep/TwoFAScreen';
import { OnBoardingScreen } from '../splash/OnBoardingScreen';

export type AuthScreenProps = {
  screenProps: AuthStackScreenProps;
  params: RouteParams;
  context: FlowContext;
};

export const FIRST_ROUTE = 'OnBoardingScreen';

/** One of these is shown at a time, without a history. */
export const authRoutes: Readonly<Record<string, ComponentType<AuthScreenProps>>> = {
  OnBoardingScreen,
  LandingScreen: MobileLandingScreen,
  RegisterScreen: MobileLandingScreen,
  LoginScreen: MobileLandingScreen,
  LoginWithPhoneScreen: MobileLandingScreen,
  LoginWithEmail,
  LoginWithPassword,
  TwoFAScreen,
};
