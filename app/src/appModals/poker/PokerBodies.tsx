/*
 * Draws the contents of four poker dialogs: playing not allowed, a crash, an unsupported system
 * and a server that is down. They share one pattern, an icon above a bold status and grey lines in
 * a centred column, built from the same small text pieces so that spacing and test ids stay alike.
 * The bodies that take onPress add a PokerAlertCta below the column and hand the callback on
 * unchanged; the blocked one offers no button. No state is kept here, so what a press does is up
 * to the caller.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { SUPPORT_EMAIL } from '@/core/constants/buildSettings';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';
import { PokerAlertCta } from './PokerAlertCta';

const { pokerIcon, pokerHeader, pokerSubHeader } = TestIds.PokerAlert;

type TextPiece = { text: string; testId?: string };

/**
 * React Native turns the require of a bundled image into a number, hence the type of source; a
 * remote address would not fit it.
 */
const FileIcons = ({ source }: { source: number }) => (
  <Image
    {...setTestIdPlatform(pokerIcon, 'icon-icon')}
    source={source}
    contentFit="contain"
    style={styles.icon}
  />
);
const FileStatus = ({ text, testId = pokerHeader }: TextPiece) => (
  <CardText
    id={testId}
    weight="bold"
    size={Resp(fontSize.Size16)}
    color={colors.textGrayDarker9}
    grows
    style={styles.status}
  >
    {text}
  </CardText>
);
/**
 * The caller's style comes last in the array, so it adds to styles.line and wins where both set
 * the same key.
 */
const StatusDescSec = ({ text, testId = pokerSubHeader, style }: TextPiece & { style?: TextStyle }) => (
  <CardText
    id={testId}
    size={Resp(fontSize.Size12)}
    color={colors.textGrayDarker5}
    grows
    style={[styles.line, style]}
  >
    {text}
  </CardText>
);
/**
 * The style is set after the spread, which puts the gap of 10 above the first line only. A piece
 * without testId still gets the default of StatusDescSec.
 */
const StatusDesc = (piece: TextPiece) => <StatusDescSec {...piece} style={styles.firstLine} />;
/**
 * The same component under a second name: a change to StatusDescSec changes this line too.
 */
const StatusDescFull = StatusDescSec;

const Body = ({ children }: { children: ReactNode }) => <View style={styles.body}>{children}</View>;

export const PokerBlockedBody = () => (
  <Body>
    <FileIcons source={require('@assets/images/poker-blocked.svg')} />
    <FileStatus text="Alert!" />
    <StatusDesc testId={pokerHeader} text="You aren't allowed to play" />
    <StatusDescSec text={`Please contact ${SUPPORT_EMAIL}`} />
  </Body>
);

type Actionable = { onPress: () => void };

/**
 * The button stands outside Body, so neither its centring nor its side padding of 24 applies to
 * it.
 */
export const PokerCrashBody = ({ onPress }: Actionable) => (
  <>
    <Body>
      <FileIcons source={require('@assets/images/poker-alert.svg')} />
      <FileStatus text="Sorry!" />
      <StatusDesc text="We experienced an unexpected behaviour with our Poker game. Would you like to launch Poker again?" />
    </Body>
    <PokerAlertCta text="Launch Poker" onPress={onPress} />
  </>
);

export const PokerOsIncompatibleBody = ({ onPress }: Actionable) => (
  <>
    <Body>
      <FileIcons source={require('@assets/images/version-update.svg')} />
      <FileStatus text="Sorry!" />
      <StatusDesc text="Poker is not supported on your current version of Android. Please upgrade to Android 7 or above." />
    </Body>
    <PokerAlertCta text="Ok" onPress={onPress} />
  </>
);

export const PokerServerDownBody = ({ onPress }: Actionable) => (
  <>
    <Body>
      <FileIcons source={require('@assets/images/server-down.svg')} />
      <FileStatus text="Sorry!" />
      <StatusDesc text="We’re currently facing technical issues." />
      <StatusDescSec text="Please come back & try again later..." />
      <StatusDescFull text={`For more help, contact ${SUPPORT_EMAIL}`} />
    </Body>
    <PokerAlertCta text="Retry" onPress={onPress} />
  </>
);

/**
 * The icon's box is fixed at 200 by 140 and contentFit "contain" fits a drawing into it uncropped,
 * so the text starts at the same height whatever the picture's proportions.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center', paddingHorizontal: 24 },
  icon: { width: 200, height: 140 },
  status: { marginTop: 12 },
  line: { lineHeight: Resp(fontSize.Size18), textAlign: 'center' },
  firstLine: { marginTop: 10 },
});
