/*
 * Shows the age badge and the consent line with its two links, and opens the page behind a pressed
 * link over the login screen. A press runs `open`, which reports the event and then puts the
 * page's address into `uri`. A set `uri` mounts the web view; closing that view puts null back,
 * which unmounts it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import { TaxonomyEvents } from '../analytics/TaxonomyEvents';
import { deviceFacts } from '../device/deviceFacts';
import { LoginColors } from '../theme/LoginColors';
import { LoginSizes } from '../theme/LoginSizes';
import { LoginTestIds } from '../theme/LoginTestIds';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';
import { sizeByHeight } from '../theme/sizeByHeight';
import { sendTaxonomyEvent } from '../utils/sendTaxonomyEvent';
import { CommonWebView } from './CommonWebView';

const { LoginReg: Ids } = LoginTestIds;
const { TnC_CLIKED, PRIVACY_CLIKED } = TaxonomyEvents.LoginReg;
const AGE_TEXT = 'By continuing, you accept you are 18+ & agree';

/**
 * Worked out once, when the module is loaded. A null from `sizeByHeight` becomes undefined, which
 * a style treats as not set.
 */
const fontSize = sizeByHeight(LoginSizes.Size10) ?? undefined;

/**
 * `screen` only names the source in the analytics events; it doesn't change what is drawn.
 */
type Props = { screen: string; screenProps: AuthStackScreenProps };

/** Where the user confirms his age and reads what he agrees to. */
export function AgeTermsFooter({ screen, screenProps }: Props) {
  // Null means that no page is open. Because closing goes back to null, pressing the same link
  // again opens its page anew.
  const [uri, setUri] = useState<string | null>(null);
  // The defaults stand in for undefined only, so that the joined address doesn't end in the word
  // "undefined". `propUA` goes to the web view as it is.
  const { hostName, lumbrelTermsUrl = '', lumbrelPrivacyUrl = '', propUA } = screenProps;

  // Host and path are joined as they stand, with no slash put between them, so one of the two has
  // to bring it.
  const open = (event: typeof TnC_CLIKED, path: string) => {
    // Sent before the page opens; the device id is read at the press and not when the footer is
    // drawn.
    sendTaxonomyEvent({ screenProps }, event, { device_id: deviceFacts().deviceId, source_screen: screen });
    setUri(hostName + path);
  };

  return (
    <View style={styles.block}>
      {uri ? <CommonWebView uri={uri} userAgent={propUA} closeWebView={() => setUri(null)} /> : null}
      <View style={styles.line}>
        <View style={styles.age} {...setTestIdPlatform(Ids.c_age_icon, '18+')}>
          <Text allowFontScaling={false} style={styles.ageText}>
            18+
          </Text>
        </View>
        <Text style={[styles.text, styles.consent]} {...setTestIdPlatform(Ids.c_age_label, AGE_TEXT)}>
          {AGE_TEXT}
        </Text>
        <Text style={styles.text}> to our </Text>
        <Text
          accessibilityRole="link"
          style={styles.link}
          onPress={() => open(TnC_CLIKED, lumbrelTermsUrl)}
          {...setTestIdPlatform(Ids.c_tnc_link, 'T&C')}
        >
          T&C
        </Text>
        <Text style={styles.text}> & </Text>
        <Text
          accessibilityRole="link"
          style={styles.link}
          onPress={() => open(PRIVACY_CLIKED, lumbrelPrivacyUrl)}
          {...setTestIdPlatform(Ids.c_privacy_link, 'Privacy Policy')}
        >
          Privacy Policy.
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', alignItems: 'center', marginTop: 18 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '90%',
    rowGap: 4,
  },
  age: {
    width: 22,
    height: 18,
    marginRight: 5,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: LoginColors.textYellow,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ageText: { color: LoginColors.textYellow, fontSize: 9, fontWeight: '800' },
  text: { color: 'rgba(255,255,255,0.78)', fontSize },
  consent: { flexShrink: 1, textAlign: 'center' },
  link: { color: LoginColors.textYellow, fontSize, fontWeight: '600', paddingVertical: 4 },
});
