/*
 * Draws the code field with its status line, error and resend area. Everything shown comes from
 * the state that is passed in, and every action goes back to the controller; only the focus is
 * kept here. The sub status rule decides whether the links for changing the account and for a call
 * appear, and timeLeft switches between the countdown and the links.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { SOURCE_SCREEN } from '../constants/enums';
import { SimpleOTPInput } from '../otp/SimpleOTPInput';
import { boxedTextScale } from '../theme/boxedTextScale';
import { LoginColors } from '../theme/LoginColors';
import { LoginStyles } from '../theme/LoginStyles';
import { LoginTestIds } from '../theme/LoginTestIds';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';
import { ErrorBanner } from '../views/ErrorBanner';
import { LinkLine } from '../views/LinkLine';
import type { OTPBaseController } from './OTPBaseController';
import type { SecondStepState } from './secondStepState';
import { getStatusText } from './secondStepTexts';
import { subStatusRule } from './subStatuses';

const Ids = LoginTestIds.OTPJourney;
const NOT_RECEIVED = "Didn't receive OTP?";
/** Stays on one line with its number. */
const COUNTRY_CODE = '+91\u00a0';

type Props = { state: SecondStepState; controller: OTPBaseController };

export function OTPInput({ state, controller }: Props) {
  // Only styles the row, so the controller does not need to know it.
  const [isFocused, setIsFocused] = useState(false);
  const { loginSubStatus, sourceScreen, errorText, otp, timeLeft } = state;
  // canChange offers the link back to the first step, which a login by email gets in any case.
  // canCall offers the code by phone call.
  const rule = subStatusRule(loginSubStatus);
  // The test id gets this text with its plain space. Only the visible text has the first "+91 "
  // swapped for the prefix with the no-break space, and a status without that prefix stays as it
  // is.
  const status = getStatusText(state);
  // Shared by the visible text and its test id, so the two cannot drift apart.
  const waiting = `Resend OTP in ${timeLeft}s`;
  // Resend is disabled during any request, but the link for a call stays active: the controller
  // refuses only a second request of the same kind. A code that was fetched automatically goes to
  // submitAutoRead(), which sends it after a delay.
  return (
    <View>
      <View style={styles.status}>
        <Text
          style={[LoginStyles.quietText, styles.statusText]}
          {...setTestIdPlatform('otp-status-text', status)}
        >
          {status.replace('+91 ', COUNTRY_CODE)}
        </Text>
        {rule.canChange || sourceScreen === SOURCE_SCREEN.LOGIN_WITH_EMAIL ? (
          <LinkLine
            link="Change"
            onPress={() => controller.changeMobileOrEmailTp1(sourceScreen)}
            testId={Ids.changeNumber}
          />
        ) : null}
      </View>
      <ErrorBanner text={errorText} testId="otp-error-msg" />
      <SimpleOTPInput
        codeLength={6}
        value={otp}
        onChangeText={(text) => controller.setOTP(text)}
        onAutoFetch={() => controller.submitAutoRead()}
        onFocus={() => {
          // Each focus reports an event, so coming back to the field counts again.
          setIsFocused(true);
          controller.sendOTPClickEvent();
        }}
        onBlur={() => setIsFocused(false)}
        onSubmitEditing={() => Keyboard.dismiss()}
        placeholder="Enter OTP"
        maxFontSizeMultiplier={boxedTextScale}
        placeholderTextColor={LoginColors.textGrayLighter2}
        style={[
          LoginStyles.row,
          styles.code,
          otp !== '' && styles.digits,
          isFocused && LoginStyles.rowFocused,
          errorText !== '' && LoginStyles.rowInError,
        ]}
        {...setTestIdPlatform(Ids.otpField, 'Enter OTP')}
      />
      <View style={styles.resend}>
        {timeLeft > 0 ? (
          <Text style={LoginStyles.quietText} {...setTestIdPlatform(Ids.resendOtpTimer, waiting)}>
            {waiting}
          </Text>
        ) : (
          <>
            <Text
              style={LoginStyles.quietText}
              {...setTestIdPlatform('didnt-receive-otp-text', NOT_RECEIVED)}
            >
              {NOT_RECEIVED}
            </Text>
            <View style={styles.links}>
              <LinkLine
                link="Resend"
                isDisabled={state.requestInProgress}
                onPress={() => void controller.resendOTP(false)}
                testId={Ids.resend}
              />
              {rule.canCall ? (
                <LinkLine
                  link="Get OTP on call"
                  onPress={() => void controller.resendOTP(true)}
                  testId={Ids.getOTPOnCallCTA}
                />
              ) : null}
            </View>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * In the style list digits comes after code and overrides its font size, so typed digits are 24
 * and the placeholder stays at 17. The minHeight of resend reserves room, which limits the jump
 * when the countdown gives way to two rows of links.
 */
const styles = StyleSheet.create({
  status: { alignItems: 'center', gap: 6, marginTop: 10, minHeight: 44 },
  // A long address breaks where the card ends.
  statusText: { maxWidth: '100%' },
  code: { width: '100%', color: LoginColors.textGrayDarker9, fontSize: 17, textAlign: 'center' },
  digits: { fontSize: 24, fontWeight: '700', letterSpacing: 12 },
  resend: { minHeight: 64, alignItems: 'center', justifyContent: 'center', gap: 6 },
  links: { flexDirection: 'row', gap: 28 },
});
