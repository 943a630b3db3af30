import { StyleSheet, Text, View } from 'react-native';
import { OTPScreenViewType, SOURCE_SCREEN } from '../constants/enums';
import { LoginConstants } from '../constants/LoginConstants';
import { useFlow } from '../flow/useFlow';
import type { AuthScreenProps } from '../navigation/authRoutes';
import { boxedTextScale } from '../theme/boxedTextScale';
import { LoginStyles } from '../theme/LoginStyles';
import { LoginTestIds } from '../theme/LoginTestIds';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';
import { BackArrow } from '../views/BackArrow';
import { CommonWebView } from '../views/CommonWebView';
import { LinkLine } from '../views/LinkLine';
import { LoginFrame } from '../views/LoginFrame';
import { OrSeparator } from '../views/OrSeparator';
import { isOtpView, OTPBaseController } from './OTPBaseController';
import { OTPInput } from './OTPInput';
import { PasswordInput } from './PasswordInput';
import { PhoneNoInput } from './PhoneNoInput';
import { SubmitArea } from './SubmitArea';
import type { SecondStepState } from './secondStepState';
import { getHeaderText } from './secondStepTexts';
import { subStatusRule } from './subStatuses';

const { SUPPORT_EMAIL } = LoginConstants.Config;
const FACING_ISSUE = 'Facing any issue? Please email us at:';

/** The other way to take this step, where there is one: the password for a code, or a code for the password. */
function otherWay({ currentViewType, loginSubStatus }: SecondStepState) {
  const { linksToPassword, linksToOtp } = subStatusRule(loginSubStatus);
  if (currentViewType === OTPScreenViewType.TwoFA && linksToPassword) return 'Password';
  return currentViewType === OTPScreenViewType.Password && linksToOtp ? 'OTP' : null;
}

function hasBackArrow({ currentViewType: view, loginSubStatus, sourceScreen }: SecondStepState) {
  const isLoginView = view === OTPScreenViewType.TwoFA || view === OTPScreenViewType.Password;
  return loginSubStatus !== 0 && sourceScreen !== SOURCE_SCREEN.LOGIN_WITH_EMAIL && isLoginView;
}

export function TwoFAScreen({ screenProps, params, context }: AuthScreenProps) {
  const [state, controller] = useFlow(() => new OTPBaseController(context, params));
  const { currentViewType } = state;
  const title = getHeaderText(state);
  const other = otherWay(state);
  return (
    <LoginFrame
      screenProps={screenProps}
      below={
        <View style={styles.support}>
          <Text style={LoginStyles.quietText} {...setTestIdPlatform('facing-issues-label', FACING_ISSUE)}>
            {FACING_ISSUE}
          </Text>
          <Text
            accessibilityRole="link"
            maxFontSizeMultiplier={boxedTextScale}
            style={LoginStyles.leadText}
            onPress={() => controller.openSupportEmail()}
            {...setTestIdPlatform(LoginTestIds.OTPJourney.supportLink, SUPPORT_EMAIL)}
          >
            {SUPPORT_EMAIL}
          </Text>
        </View>
      }
    >
      {hasBackArrow(state) ? <BackArrow onPress={() => controller.goBack()} /> : null}
      <Text style={LoginStyles.title} {...setTestIdPlatform(LoginTestIds.OTPJourney.otpHeaderText(), title)}>
        {title}
      </Text>
      {isOtpView(currentViewType) ? <OTPInput state={state} controller={controller} /> : null}
      {currentViewType === OTPScreenViewType.Password ? (
        <PasswordInput state={state} controller={controller} />
      ) : null}
      {currentViewType === OTPScreenViewType.changeMobileNumber ? (
        <PhoneNoInput state={state} controller={controller} />
      ) : null}
      <SubmitArea state={state} controller={controller} />
      {state.showWebView ? (
        <CommonWebView
          uri={state.uri}
          userAgent={screenProps.propUA}
          closeWebView={() => controller.closeWebView()}
        />
      ) : null}
      {other ? (
        <>
          <OrSeparator />
          <LinkLine
            lead="Login with "
            link={other}
            onPress={() => controller.switchToOther()}
            testId={LoginTestIds.OTPJourney.altLink}
          />
        </>
      ) : null}
    </LoginFrame>
  );
}

const styles = StyleSheet.create({ support: { alignItems: 'center', gap: 4 } });
