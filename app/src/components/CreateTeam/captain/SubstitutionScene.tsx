/*
 * Draws a small looping animation in which one figure slides out to the left while another slides
 * in from the right. Two loops lie on the same spot and run for the same duration, and their frame
 * tables are tuned to each other: the shares of a round at which one goes are those at which the
 * other arrives.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Loop } from '@/ui/common/Loop';
import type { LoopProps } from '@/ui/common/LoopProps';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * Both loops must share this duration, or the two figures would drift apart. The slide runs from
 * 0.35 to 0.5 of a round, which is 1680 to 2400 of 4800.
 */
const ROUND = 4800;
const WAY = 130;

/**
 * The figure stands still until 0.35, then fades while it moves left. Between 0.92 and 0.93 it
 * goes back to the middle with opacity 0, so nobody sees the return, and then it fades in where it
 * began.
 */
const leaves: LoopProps['frames'] = [
  { at: 0 },
  { at: 0.35 },
  { at: 0.5, opacity: 0, translateX: -WAY },
  { at: 0.92, opacity: 0, translateX: -WAY },
  { at: 0.93, opacity: 0 },
  { at: 1 },
];
/**
 * This one waits unseen on the right and arrives at 0.5, just when the other is gone. It fades out
 * in place towards the end, while the other fades in. The jump back to the right happens between
 * rounds, at opacity 0.
 */
const comes: LoopProps['frames'] = [
  { at: 0, opacity: 0, translateX: WAY },
  { at: 0.35, opacity: 0, translateX: WAY },
  { at: 0.5 },
  { at: 0.92 },
  { at: 1, opacity: 0 },
];

type FigureProps = { source: number; text: string; icon: 'close-circle' | 'swap-horizontal'; color: string };

function Figure({ source, text, icon, color }: FigureProps) {
  return (
    <View style={styles.figure}>
      <Image source={source} contentFit="contain" style={styles.portrait} />
      <View style={[styles.chip, { backgroundColor: color }]}>
        <Icon name={icon} size={14} color={colors.textWhite} />
        <CardText size={12} weight="bold" color={colors.textWhite}>
          {text}
        </CardText>
      </View>
    </View>
  );
}

/** On the field a player who isn't playing makes room for a substitute, again and again. */
export function SubstitutionScene() {
  // The scene is decoration, so it is hidden from screen readers. The second loop is drawn over
  // the first.
  return (
    <View aria-hidden style={styles.field}>
      <View style={styles.pitch} />
      <Loop frames={leaves} duration={ROUND} style={styles.middle}>
        <Figure
          source={require('@assets/images/player_profile/batsman_t1.svg')}
          text="Not Playing"
          icon="close-circle"
          color={colors.bgRedDarker1}
        />
      </Loop>
      <Loop frames={comes} duration={ROUND} style={styles.middle}>
        <Figure
          source={require('@assets/images/player_profile/batsman_t2.svg')}
          text="Substitute 1"
          icon="swap-horizontal"
          color={colors.bgGreenDaker2}
        />
      </Loop>
    </View>
  );
}

/**
 * The pitch reaches 150 below the field, and the field's hidden overflow cuts it off, which leaves
 * just the upper curve in view.
 */
const styles = StyleSheet.create({
  field: { height: 310, overflow: 'hidden', backgroundColor: '#2f8f4e' },
  pitch: {
    position: 'absolute',
    left: '14%',
    right: '14%',
    top: 110,
    bottom: -150,
    borderRadius: 999,
    backgroundColor: '#3ba15d',
  },
  middle: { position: 'absolute', left: 0, right: 0, top: 28, bottom: 0, alignItems: 'center' },
  figure: { alignItems: 'center' },
  portrait: { width: 220, height: 220 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    marginTop: -6,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 14,
  },
});
