/*
 * Draws a header in two parts: a dark strip with a name, and a gradient label below it. With
 * `matchInfo` the label names a match and its day; without it, it shows the prize text from the
 * config in the store, which can be pressed if `openPWCModal` is given.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { monthAbbreviation } from '@/core/helpers/monthNames';
import type { MatchRecord } from '@/core/records/matches';
import { useAppSelector } from '@/core/store/hooks';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors, Resp } from '@/ui/theme/LegacyTheme';

const INVITATION = 'Win FREE Entry for Zuzodi Ziveruziz';
/**
 * Ends in the background colour of the frame in `MatchGroupCard`, so that the header runs into it
 * without a seam.
 */
const GROUND = [colors.bgWhite, colors.bgBlueLighter2] as const;
const prominent = { weight: 'bold', size: 15, color: colors.textRedDarker4v1 } as const;

type SuperMegaHeaderProps = {
  header?: ReactNode;
  openPWCModal?: () => void;
  /** Of the dialog's variant: what its header says in plain text, and the match that it is about. */
  type?: 'ChampionModalHeader';
  tag?: string;
  matchInfo?: Pick<MatchRecord, 'displayName' | 'matchStartTime'>;
};

/**
 * Day and month in the device's time zone, the day padded to two digits, as in "05". An invalid
 * time gives an empty string, which keeps "NaN" off the screen.
 */
function dayAndMonth(time: number): string {
  const date = new Date(time);
  if (Number.isNaN(date.getTime())) return '';
  return `${String(date.getDate()).padStart(2, '0')} ${monthAbbreviation(date)}`;
}

function MatchLabel({
  displayName = '',
  matchStartTime,
}: Pick<MatchRecord, 'displayName' | 'matchStartTime'>) {
  const start = dayAndMonth(matchStartTime);
  return (
    <>
      <CardText id="match-info-name" {...prominent} lines={1}>
        {displayName}
      </CardText>
      <CardText id="match-info-start-time" size={11} color={colors.textGrayDarker4}>
        {start}
      </CardText>
    </>
  );
}

/** What can be won; it explains itself where there is something to open. */
function PrizeRibbon({ onPress }: { onPress?: () => void }) {
  // A gap anywhere on the way to the text gives an empty string, and the ribbon is then drawn
  // without words.
  const text = useAppSelector(
    ({ root }) => root.configData.zkData?.appConfigs?.superMegaContest?.lobbyTexts?.imageText ?? '',
  );
  // Without `onPress` the element stays but is disabled and loses role and icon, so it doesn't
  // present itself as a button.
  return (
    <TouchableOpacity
      {...setTestIdPlatform('wc-top-ribbon-text-2', text)}
      role={onPress ? 'button' : undefined}
      disabled={!onPress}
      hitSlop={8}
      onPress={onPress}
      style={styles.ribbon}
    >
      <CardText {...prominent}>{text}</CardText>
      {onPress ? <Icon name="information-circle" size={15} color={colors.textBlue} /> : null}
    </TouchableOpacity>
  );
}

/** Names a group of matches, and the prize that they lead to. */
export function SuperMegaHeader({ header, openPWCModal, type, tag, matchInfo }: SuperMegaHeaderProps) {
  // Only a string or a missing header can serve as a label. An element would turn into "[object
  // Object]", so it gets none, unless the dialog's variant supplies `tag`.
  const isPlain = typeof header === 'string' || !header;
  const label = type === 'ChampionModalHeader' ? tag : isPlain ? String(header ?? '') : undefined;
  // Tests `header` for truth just as the text below does, so id and text agree. A group with
  // neither name nor series has the title "" and gets the invitation in both places.
  const ids = header
    ? setTestIdPlatform('wc-header-name', label)
    : setTestIdPlatform('wc-top-ribbon-text-1', INVITATION);
  return (
    <View>
      <View style={styles.strip}>
        <CardText
          {...ids}
          weight="bold"
          size={12}
          color={colors.textWhite}
          lines={1}
          style={[styles.header, matchInfo && header ? styles.wide : null]}
        >
          {header || INVITATION}
        </CardText>
      </View>
      <LinearGradient colors={GROUND} style={styles.label}>
        {matchInfo ? <MatchLabel {...matchInfo} /> : <PrizeRibbon onPress={openPWCModal} />}
      </LinearGradient>
    </View>
  );
}

/**
 * `wide` follows `header` in the style array and so replaces its `maxWidth`, for instance 190 by
 * 230 at `lg`.
 */
const styles = StyleSheet.create({
  strip: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 26,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.bgGraydarker4,
  },
  header: { maxWidth: Resp({ sm: 171, md: 190, lg: 190 }) },
  wide: { maxWidth: Resp({ sm: 190, md: 210, lg: 230 }) },
  label: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 30,
    paddingVertical: 5,
    borderLeftWidth: 1,
    borderRightWidth: 1,
    borderColor: colors.bgBlue,
  },
  ribbon: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
