/*
 * Holds ready-made dialog contents, one for each ground on which a user's money is refused. Each
 * is an element built once, when the module loads, from two texts that `RefusalBody` lays out
 * under a warning icon. Contact addresses come from the build settings and are put into the texts
 * at that same moment.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import {
  EMAIL_VALIDATION_ADDRESS,
  FAIR_PLAY_EMAIL,
  RESPONSIBLE_PLAY_EMAIL,
  SUPPORT_EMAIL,
} from '@/core/constants/buildSettings';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * Runs from white through grey back to white, so the line fades out at both ends. `as const` keeps
 * the type a tuple of three colours instead of an array of unknown length.
 */
const rule = [colors.bgWhite, colors.bgGrayLighter6, colors.bgWhite] as const;

/**
 * Used for both texts, so that reason and help look alike.
 */
const Paragraph = ({ text }: { text: string }) => (
  <CardText size={12} color={colors.bgAddcashActive} grows style={styles.text}>
    {text}
  </CardText>
);

/**
 * The reason stands above the line, the way to get help below it. The gradient runs from x 0 to x
 * 1 with y unchanged, hence strictly from left to right.
 */
const RefusalBody = ({ reason, help }: { reason: string; help: string }) => (
  <View style={styles.column}>
    <Icon name="warning" size={25} color={colors.textRedLighter1} />
    <Paragraph text={reason} />
    <LinearGradient colors={rule} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.rule} />
    <Paragraph text={help} />
  </View>
);

/** Why the service takes no money from a user: the content of a `UIModal`. */
export const AddCashRefusalBodies = {
  showAccBlockedModal: (
    <RefusalBody
      reason="We are sorry, but for the moment you cannot play add cash games or do transactions on this account. This is a part of our standard procedure to protect your account."
      help={`For more information, please contact fair play team at ${FAIR_PLAY_EMAIL}`}
    />
  ),
  illegimatePlayerModal: (
    <RefusalBody
      reason="You cannot currently add cash to your account or play cash games. We have detected that you do not satisfy the preconditions to play cash games on the website."
      help={`For more information, please contact customer support on ${RESPONSIBLE_PLAY_EMAIL}`}
    />
  ),
  ipBlockedModal: (
    <RefusalBody
      reason={`Looks like you've logged in from a jurisdiction which doesn't allow playing games on our app. If you need more information, please email our Customer Support Team at ${SUPPORT_EMAIL}.`}
      help={`For more information, please contact fair play team at ${FAIR_PLAY_EMAIL}`}
    />
  ),
  emailUnverifiedModal: (
    <RefusalBody
      reason="We are sorry, but for the moment you cannot play cash games or do transactions on this account. To continue to get full access, it is mandatory for you to confirm your registered email address. Click confirmation link sent to your email."
      help={`If you face any trouble confirming, just send us a blank email from the registered email address to ${EMAIL_VALIDATION_ADDRESS}`}
    />
  ),
};

/**
 * The line's margin adds to the column's gap: 10 + 5 leaves 15 between it and either paragraph,
 * against 10 between the icon and the reason.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 10 },
  text: { lineHeight: 18, textAlign: 'center' },
  rule: { height: 1, width: '100%', marginVertical: 5 },
});
