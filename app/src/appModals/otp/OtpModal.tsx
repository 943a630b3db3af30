import { type ConfirmationCodeHandle, ConfirmationCodeInput } from '@kestrinauth/otp/ConfirmationCodeInput';
import { OtpVerify } from '@kestrinauth/otp/OtpVerify';
import { useRef, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet, TextInput, TouchableOpacity, View } from 'react-native';
import { isIOS } from '@/core/platformName';
import { BottomInset } from '@/ui/common/BottomInset';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const CODE_LENGTH = 6;

export type OtpModalProps = {
  visible?: boolean;
  mobileNumber: string;
  /** Seconds until the code may be sent again; the caller counts them down. */
  otpTimer: number;
  otpError?: string;
  closeModal: (mobileNumber: string) => void;
  resendOTP: (isResend: true) => void;
  setOtpStateAndVerify: (code: string, autoRead: boolean) => void;
  sendOtpTracking: () => void;
  sendOtpAutoReadTracking: () => void;
};

/** Takes the code that was sent to the user's phone. */
export function OtpModal(props: OtpModalProps) {
  const { visible, mobileNumber, otpTimer, otpError } = props;
  const [code, setCode] = useState('');
  const [autoRead, setAutoRead] = useState(false);
  const cells = useRef<ConfirmationCodeHandle>(null);

  const changeCode = (text: string) => {
    const isWhole = text.length === CODE_LENGTH;
    const cameAtOnce = code === '' && isWhole;
    setAutoRead(cameAtOnce);
    if (cameAtOnce) props.sendOtpAutoReadTracking();
    if (isIOS() && isWhole) Keyboard.dismiss();
    setCode(text.replace(/\D/g, ''));
    props.sendOtpTracking();
  };
  const resend = () => {
    if (cells.current) cells.current.clear();
    else setCode('');
    OtpVerify.registerReceiver();
    props.resendOTP(true);
  };
  const close = () => {
    setCode('');
    props.closeModal(mobileNumber);
  };
  const submit = () => {
    props.setOtpStateAndVerify(code, autoRead);
    setAutoRead(false);
  };

  const sentTo = `SMS sent to +91 ${mobileNumber}`;
  const waiting = `Resend OTP in 00:${otpTimer}`;
  const isComplete = code.length === CODE_LENGTH;
  return (
    <DialogWindow visible={visible} statusBarTranslucent onRequestClose={() => {}}>
      <KeyboardAvoidingView behavior="padding" style={styles.ground}>
        <View style={styles.sheet}>
          <View style={styles.header}>
            <CardText
              id="otp-modal-header"
              weight="bold"
              size={16}
              color={colors.textGrayDarker9}
              style={styles.centred}
            >
              Enter OTP
            </CardText>
            <CloseControl
              {...setTestIdPlatform('otp_cross_btn', 'otp_cross_btn')}
              onPress={close}
              style={styles.close}
            />
          </View>
          <CardText id="sms-sent-msg" size={13} color={colors.textGrayDarker5} grows>
            {sentTo}
          </CardText>
          {otpError ? (
            <CardText id="otp_error_msg" size={13} color={colors.textRed} grows style={styles.centred}>
              {otpError}
            </CardText>
          ) : null}
          {isIOS() ? (
            <TextInput
              {...setTestIdPlatform('otp-input-field', code)}
              value={code}
              onChangeText={(text) => changeCode(text.replace(/\D/g, '').slice(0, CODE_LENGTH))}
              keyboardType="number-pad"
              textContentType="oneTimeCode"
              style={styles.field}
            />
          ) : (
            <ConfirmationCodeInput
              ref={cells}
              codeLength={CODE_LENGTH}
              size={30}
              space={5}
              className="border-b"
              activeColor={colors.textGrayLighter2}
              inactiveColor={colors.textGrayLighter2}
              codeInputStyle={styles.digit}
              autoFocus
              onFulfill={changeCode}
              onClear={changeCode}
            />
          )}
          {otpTimer > 1 ? (
            <CardText id="otp-timer-msg" size={13} color={colors.textGrayDarker5} grows>
              {waiting}
            </CardText>
          ) : (
            <TouchableOpacity
              {...setTestIdPlatform('resend_otp', 'Resend OTP')}
              role="button"
              hitSlop={8}
              onPress={resend}
            >
              <CardText size={13} color={colors.textBlue} grows style={styles.link}>
                Resend OTP
              </CardText>
            </TouchableOpacity>
          )}
          <TouchableOpacity
            {...setTestIdPlatform('submit_otp_btn', 'Submit')}
            role="button"
            disabled={!isComplete}
            onPress={submit}
            style={[styles.submit, isComplete && styles.submitReady]}
          >
            <CardText weight="bold" size={15} color={colors.textWhite}>
              Submit
            </CardText>
          </TouchableOpacity>
          <BottomInset />
        </View>
      </KeyboardAvoidingView>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.strongBlack },
  sheet: {
    alignItems: 'center',
    gap: 16,
    padding: 20,
    paddingBottom: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.bgWhite,
  },
  header: { alignSelf: 'stretch', minHeight: 30, justifyContent: 'center' },
  centred: { textAlign: 'center' },
  close: { position: 'absolute', right: 0 },
  digit: { fontSize: 26, color: colors.textGrayDarker7 },
  field: {
    width: 220,
    paddingVertical: 6,
    textAlign: 'center',
    fontSize: 24,
    letterSpacing: 10,
    borderBottomWidth: 2,
    borderColor: colors.textGrayLighter2,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  link: { textDecorationLine: 'underline' },
  submit: {
    alignSelf: 'stretch',
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: 'rgba(194, 225, 196,0.9)',
  },
  submitReady: { backgroundColor: colors.bgGreenBtn },
});
