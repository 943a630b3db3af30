/*
 * Draws a strip with an optional background picture and an optional offer picture centred on it;
 * with neither address the empty strip still takes its height.
 */
import { StyleSheet, View } from 'react-native';
import { fill } from '@/ui/common/fill';
import { Picture } from '@/ui/common/Picture';
import { windowSize } from '@/ui/theme/windowSize';

type DYWPrizeContestHeaderProps = { contestSectBg?: string; contestSectDYWImg?: string };

/** The offer of a match that can double what is won, above the prizes of a contest. */
export const DYWPrizeContestHeader = ({ contestSectBg, contestSectDYWImg }: DYWPrizeContestHeaderProps) => (
  <View style={styles.banner}>
    {contestSectBg ? <Picture uri={contestSectBg} style={styles.ground} /> : null}
    {contestSectDYWImg ? (
      <View>
        <Picture uri={contestSectDYWImg} contentFit="contain" testID="dyw-ps-img" style={styles.offer} />
      </View>
    ) : null}
  </View>
);

const { width, height } = windowSize;

/**
 * Both sides of the offer come from the width, which keeps its proportions on tall phones: a width
 * of 360 gives about 154 by 15.
 */
const styles = StyleSheet.create({
  banner: { height: height * 0.13, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  ground: fill,
  offer: { width: width * 0.4277, height: width * 0.0416 },
});
