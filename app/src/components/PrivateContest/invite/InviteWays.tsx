/*
 * Lays out the ways to invite: a wide WhatsApp button, a row of round buttons, and the web link
 * with its copy button. It keeps no state and does no sending itself; each press goes to the
 * object that useInvitations returns. While sending is not possible, only the code and the link
 * are offered, because neither needs the contest.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { InviteIcon, type InviteIconName, WhatsAppIcon } from './InvitePictures';
import type { useInvitations } from './useInvitations';

const ids = TestIds.PrivateContest;

type RoundButtonProps = { id: string; icon: InviteIconName; text: string; onPress: () => void };

/**
 * The text serves twice, as the caption under the circle and as the label handed to the test id
 * helper, so a change of wording changes both.
 */
const RoundButton = ({ id, icon, text, onPress }: RoundButtonProps) => (
  <TouchableOpacity {...setTestIdPlatform(id, text)} role="button" onPress={onPress} style={styles.way}>
    <View style={styles.circle}>
      <InviteIcon name={icon} />
    </View>
    <CardText size={12} color={colors.textGrayDarker7}>
      {` ${text} `}
    </CardText>
  </TouchableOpacity>
);

/**
 * The line is taken out of the layout, and the centring of the box puts it at half height. The
 * pill comes after it and has a background of its own, so it covers the middle of the line; in the
 * other order the line would run through the word.
 */
const Or = () => (
  <View style={styles.or}>
    <LinearGradient colors={FADING} start={LEFT} end={RIGHT} style={styles.line} />
    <View style={styles.pill}>
      <CardText weight="bold" size={11} color={colors.textGrayDarker4}>
        OR
      </CardText>
    </View>
  </View>
);

type InviteWaysProps = {
  /**
   * This is only displayed. The copy button copies the link that `ways` has built from its own
   * invite code, so the caller must pass the same one, as inviteLink makes it. It is cut at the
   * head when too long, which keeps the code at its end readable.
   */
  link: string;
  /** False until the contest is known: a message has to name its prize. */
  canSend: boolean;
  /**
   * Taken from the hook's return type, so that a renamed or removed way shows up here as a type
   * error.
   */
  ways: ReturnType<typeof useInvitations>;
};

/**
 * The two copy functions and `share` take no argument and go straight to onPress, while `sendBy`
 * needs a wrapper to name the messenger. With `canSend` false the row shrinks to Copy Code alone.
 */
export const InviteWays = ({ link, canSend, ways }: InviteWaysProps) => (
  <View style={styles.ways}>
    {canSend ? (
      <TouchableOpacity
        {...setTestIdPlatform(ids.inviteViaWhatsApp, 'WhatsApp')}
        role="button"
        onPress={() => ways.sendBy('whatsapp')}
        style={styles.whatsApp}
      >
        <WhatsAppIcon />
        <CardText weight="bold" size={15} color={colors.textWhite}>
          WhatsApp
        </CardText>
      </TouchableOpacity>
    ) : null}
    <View style={styles.row}>
      {canSend ? (
        <RoundButton id={ids.inviteViaSMS} icon="sms" text="SMS" onPress={() => ways.sendBy('sms')} />
      ) : null}
      <RoundButton id={ids.copyInviteCode} icon="code" text="Copy Code" onPress={ways.copyCode} />
      {canSend ? <RoundButton id={ids.inviteViaMore} icon="more" text="More" onPress={ways.share} /> : null}
    </View>
    <Or />
    <CardText weight="medium" size={13} color={colors.textGrayDarker7}>
      Share your web link
    </CardText>
    <View style={styles.link}>
      <CardText size={13} color={colors.textBlue} lines={1} ellipsizeMode="head" style={styles.linkText}>
        {link}
      </CardText>
      <TouchableOpacity
        {...setTestIdPlatform(ids.copyInviteLink)}
        role="button"
        hitSlop={12}
        onPress={ways.copyLink}
      >
        <Icon name="copy" size={20} color={colors.textBlue} />
      </TouchableOpacity>
    </View>
  </View>
);

/**
 * Without explicit stops the three colours are spread evenly: transparent at 0, full at 0.5,
 * transparent at 1. Start and end differ in x only, so the fade runs sideways.
 */
const FADING = ['rgba(180, 182, 186, 0)', colors.pcFormBorder, 'rgba(180, 182, 186, 0)'] as const;
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

const styles = StyleSheet.create({
  ways: { alignSelf: 'stretch', alignItems: 'center', gap: 14 },
  whatsApp: {
    alignSelf: 'stretch',
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: 8,
    backgroundColor: '#1fae54',
  },
  row: { flexDirection: 'row', gap: 30, marginTop: 6 },
  way: { alignItems: 'center', gap: 7 },
  circle: {
    width: 54,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 27,
    borderColor: colors.pcShareURLborder,
    backgroundColor: colors.bgWhite,
  },
  or: { alignSelf: 'stretch', height: 26, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', left: 0, right: 0, height: 1 },
  pill: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.pcFormBorder,
    backgroundColor: colors.bgWhite,
  },
  link: {
    alignSelf: 'stretch',
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.pcShareURLborder,
    backgroundColor: colors.pcShareURLbg,
  },
  linkText: { flex: 1 },
});
