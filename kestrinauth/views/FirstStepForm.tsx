/*
 * Lays out title, error, one field, the continue button and the age footer inside the login frame,
 * with a link to the other way below the panel. Value, error and loading state belong to the
 * caller, who hears of presses through `onClear` and `onContinue`. The form does one thing by
 * itself: as the first screen, it tells the host that it has loaded.
 */
import { type ComponentProps, useEffect } from 'react';
import { Text } from 'react-native';
import { LoginConstants } from '../constants/LoginConstants';
import type { AuthScreenProps } from '../navigation/authRoutes';
import { boxedTextScale } from '../theme/boxedTextScale';
import { LoginStyles } from '../theme/LoginStyles';
import { LoginTestIds } from '../theme/LoginTestIds';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';
import { AgeTermsFooter } from './AgeTermsFooter';
import { ErrorBanner } from './ErrorBanner';
import { FieldRow } from './FieldRow';
import { LinkLine } from './LinkLine';
import { LoginFrame } from './LoginFrame';
import { MainButton } from './MainButton';

type Props = {
  screen: AuthScreenProps;
  /** What the screen is called in the events of its footer. */
  sourceScreen: string;
  title: string;
  /**
   * An empty `errorText` leaves the banner's place blank; `isLoading` makes the button busy, so it
   * can't be pressed twice for one request.
   */
  state: { errorText: string; isLoading: boolean };
  /**
   * `action` is left out because the form fills it with the clear button, shown only while
   * `field.value` isn't empty. A `returnKeyType` given here is replaced too.
   */
  field: Omit<ComponentProps<typeof FieldRow>, 'action'>;
  /**
   * Has to empty the value itself, since the form keeps no copy of it.
   */
  onClear: () => void;
  onContinue: () => void;
  /** The way to the other kind of identifier. */
  otherWay: ComponentProps<typeof LinkLine>;
  testIds: { title: string; error: string; button: string };
};

/** The first step of every login: one field that says who comes. */
export function FirstStepForm(props: Props) {
  const { screen, sourceScreen, title, state, field, onClear, onContinue, otherWay, testIds } = props;
  const { screenProps, params, context } = screen;
  const isFirstScreen = params.parentScreen === LoginConstants.Screen.ONBOARDING_SCREEN;

  // Runs after the first render and again only if `context` or `isFirstScreen` changes, so typing
  // doesn't repeat the report while `context` stays the same object. The host may leave the
  // callback out.
  useEffect(() => {
    if (isFirstScreen) context.screenProps().registerScreenLoaded?.();
  }, [context, isFirstScreen]);

  return (
    <LoginFrame screenProps={screenProps} below={<LinkLine {...otherWay} />}>
      <Text
        maxFontSizeMultiplier={boxedTextScale}
        style={LoginStyles.title}
        {...setTestIdPlatform(testIds.title, title)}
      >
        {title}
      </Text>
      <ErrorBanner text={state.errorText} testId={testIds.error} />
      <FieldRow
        {...field}
        returnKeyType="done"
        // Over an empty field it would only take the placeholder's room.
        action={
          field.value
            ? {
                icon: 'close',
                onPress: onClear,
                testId: LoginTestIds.LoginReg.c_clear_icon,
                label: 'Clear',
              }
            : undefined
        }
      />
      <MainButton text="CONTINUE" isBusy={state.isLoading} onPress={onContinue} testId={testIds.button} />
      <AgeTermsFooter screen={sourceScreen} screenProps={screenProps} />
    </LoginFrame>
  );
}
