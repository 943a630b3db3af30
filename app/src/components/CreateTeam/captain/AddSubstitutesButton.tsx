/*
 * Wraps the second StepButton of the captain step with a fading effect and a NEW tag. The two are
 * independent: the tag follows a counter in the store, while the fading starts when the parent
 * sets isPointedOut. The opacity lies on the wrapper, so button and tag fade together.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { CreateTeam } from '@/core/constants/CreateTeam';
import type { AppState } from '@/core/store/appStore';
import { useAppSelector } from '@/core/store/hooks';
import { motion } from '@/ui/common/motion';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { StepButton } from '../StepFooter';

const PULSES = 3;

/** As long as the introduction may still come. */
function isNew({ allHMSData }: Pick<AppState, 'allHMSData'>) {
  // Until the feature data has arrived there is no counter to judge by, and the tag is shown.
  const { contests } = allHMSData.featureData ?? {};
  if (!contests) return true;
  const { substitutesIntroModal: counter } = contests;
  // The limit itself still counts as new: with a maxcount of 3 the tag shows at counts up to 3 and
  // is gone at 4. With no counter for this introduction there is no tag.
  return !!counter && counter.count <= counter.maxcount;
}

type AddSubstitutesProps = { isOff: boolean; isPointedOut: boolean; onPress: () => void };

/** It fades in and out for a moment once the user has read what substitutes are. */
export function AddSubstitutesButton({ isOff, isPointedOut, onPress }: AddSubstitutesProps) {
  const showsTag = useAppSelector(isNew);
  // The initialiser runs once, so one animated value lasts through redraws; a new one on a redraw
  // would cut the fading off from the view.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isPointedOut) return;
    // One pulse waits 50 ms, fades out in 400 and comes back in 150, which makes 600 ms.
    const pulse = Animated.sequence([
      Animated.timing(opacity, { toValue: 0, duration: 400, delay: 50, ...motion }),
      Animated.timing(opacity, { toValue: 1, duration: 150, ...motion }),
    ]);
    // A pulse ends at opacity 1, where the next one begins, so no reset is needed between them.
    const pulses = Animated.loop(pulse, { iterations: PULSES, resetBeforeIteration: false });
    pulses.start();
    // Stops the loop if the button goes away, or is no longer pointed out, before the pulses are
    // over.
    return () => pulses.stop();
  }, [isPointedOut, opacity]);

  return (
    <Animated.View style={[styles.place, { opacity }]}>
      <StepButton
        id={TestIds.CreateTeam.addSubsBtn}
        textId="addSubsBtn"
        text={CreateTeam.TEXTS.SUBSTITUTE_TAB_TEXT}
        isSecond
        isOff={isOff}
        onPress={onPress}
      />
      {showsTag ? (
        <View style={styles.tag}>
          <CardText id="subs-new-tag" size={9} weight="bold" color={colors.textWhite}>
            NEW
          </CardText>
        </View>
      ) : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  tag: {
    position: 'absolute',
    top: -6,
    left: 6,
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderRadius: 4,
    backgroundColor: colors.bgRedDarker1,
  },
});
