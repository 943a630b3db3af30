/*
 * Shows the current number and takes a new one, which the controller filters and keeps. Sending
 * the code is not started from here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LoginStyles } from '../theme/LoginStyles';
import { LoginTestIds } from '../theme/LoginTestIds';
import { ErrorBanner } from '../views/ErrorBanner';
import { FieldRow } from '../views/FieldRow';
import type { OTPBaseController } from './OTPBaseController';
import type { SecondStepState } from './secondStepState';

type Props = { state: SecondStepState; controller: OTPBaseController };

/**
 * mobileNumber remains the old one until a code has gone to the new one, so a failed request
 * leaves the first line unchanged.
 */
export function PhoneNoInput({ state, controller }: Props) {
  // The space before +91 is part of the string because JSX drops the line break between the label
  // and the nested text.
  return (
    <View style={styles.block}>
      <Text style={LoginStyles.quietText} numberOfLines={4}>
        Current Number
        <Text style={styles.number}>{` +91 ${state.mobileNumber}`}</Text>
      </Text>
      <ErrorBanner text={state.errorText} testId={LoginTestIds.OTPJourney.errorMsg} />
      <FieldRow
        icon="phone"
        prefix="+91"
        isInError={state.errorText !== ''}
        testId={LoginTestIds.OTPJourney.newMobileNumer}
        value={state.newMobileNumber}
        onChangeText={(text) => controller.setNewMobileNumber(text)}
        placeholder="Mobile number"
        keyboardType="number-pad"
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { marginTop: 10 }, number: { fontWeight: '700' } });
