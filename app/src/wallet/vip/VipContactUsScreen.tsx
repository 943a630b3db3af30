/*
 * Shows the adviser from the app's remote configuration, with a phone and a mail line that open
 * the matching app on the device. The screen fetches nothing itself: it reads the store and
 * follows changes there. `ContactLine` joins scheme and text into an address and hands it to
 * `open`.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { Linking, StyleSheet, TouchableOpacity, View } from 'react-native';
import { LOG_MODULES, Logger } from '@/core/logger';
import { useAppSelector } from '@/core/store/hooks';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** Who opens it says where the user came from; the screen itself needs nothing. */
export type VipContactUsParams = { initiationPoint?: string; channelId?: string | number } | undefined;

const ids = TestIds.ContactUsVip;

/**
 * `openURL` rejects when the address can't be opened, for instance on a device without a mail app.
 * The failure is logged and the user stays on the screen.
 */
const open = (address: string) =>
  void Linking.openURL(address).catch((error) => Logger(LOG_MODULES.MISC).log('contact', error));

/**
 * `text` is both what the user reads and what is opened, as in `tel:` plus the number, so it must
 * be a valid address as it stands.
 */
type Contact = { icon: 'phone' | 'mail'; text: string; scheme: string; id: string; isBold?: boolean };

const ContactLine = ({ icon, text, scheme, id, isBold }: Contact) => (
  <TouchableOpacity
    {...setTestIdPlatform(id, text)}
    role="link"
    onPress={() => open(`${scheme}:${text}`)}
    style={styles.contact}
  >
    <View style={styles.sign}>
      <Icon name={icon} size={18} color={colors.bgBlueDarker1} />
    </View>
    <CardText weight={isBold ? 'bold' : 'regular'} size={15} color={colors.textGrayDarker8} grows>
      {` ${text}`}
    </CardText>
  </TouchableOpacity>
);

/** A VIP user's own adviser. */
export function VipContactUsScreen(_props: StaticScreenProps<VipContactUsParams>) {
  // Any part of this path may be absent. The empty object then leaves each field undefined, so the
  // message and both contact lines are left out while the headings remain.
  const adviser = useAppSelector(({ root }) => root.configData.zkData?.appConfigs?.RMDetails) ?? {};
  const { availabilityMessage, RMName, mobileNumber, emailId } = adviser;
  return (
    <View style={styles.page}>
      <CardText id={ids.header} weight="bold" size={15} color={colors.textGrayDarker8}>
        Help
      </CardText>
      <CardText
        id={ids.subHeader}
        weight="bold"
        size={15}
        color={colors.textGrayDarker8}
        style={styles.apart}
      >
        Contact us
      </CardText>
      {availabilityMessage ? (
        <CardText id={ids.availabilityMessage} size={11} color={colors.textGrayDarker4} grows>
          {`(${availabilityMessage})`}
        </CardText>
      ) : null}
      <CardText
        id={ids.rmName}
        weight="bold"
        size={15}
        color={colors.textGrayDarker8}
        grows
        style={styles.apart}
      >
        {RMName}
      </CardText>
      {mobileNumber ? (
        <ContactLine icon="phone" text={mobileNumber} scheme="tel" id={ids.rmNumber} isBold />
      ) : null}
      {emailId ? <ContactLine icon="mail" text={emailId} scheme="mailto" id={ids.rmEmail} /> : null}
    </View>
  );
}

/**
 * `sign` is a circle: its radius of 17 is half its side of 34.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: 20, backgroundColor: colors.bgWhite },
  apart: { marginTop: 18 },
  contact: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  sign: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: colors.bgBlueLighter3,
  },
});
