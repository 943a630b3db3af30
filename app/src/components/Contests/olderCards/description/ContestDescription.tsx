/*
 * Draws the legend of a contest as a short list that can be unfolded. The list of facts comes from
 * contestDescriptionLengthCalculator, and LegendFact draws each by its name and kind. The one
 * piece of state is whether the list is unfolded; the facts themselves are worked out anew on each
 * render.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { contestDescriptionLengthCalculator } from '@/core/helpers/contest/descriptionRows';
import type { ContestRecord } from '@/core/records/contests';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../../contestPlace';
import { LegendFact } from './LegendFact';

type ContestDescriptionProps = {
  contest: ContestRecord;
  /** With the boosters that can be applied, on a loyalty path that has them. */
  showsBoosters?: boolean;
  /** With the user's way into the VIP club. */
  hasVipLine?: boolean;
};

/**
 * Facts shown while folded. With four there is no button; with five the fifth waits behind "View
 * More".
 */
const FEW = 4;

/** What a contest offers, fact by fact. */
export function ContestDescription({
  contest,
  showsBoosters = false,
  hasVipLine = false,
}: ContestDescriptionProps) {
  const { isLBOnAllContests } = useContestPlace();
  // Belongs to the mounted component and not to the contest: given another contest in the same
  // place, the list stays as the user left it.
  const [isUnfolded, setUnfolded] = useState(false);
  // The count below is that of the facts, not of the lines drawn, as LegendFact may answer a fact
  // with null.
  const facts = contestDescriptionLengthCalculator(contest, isLBOnAllContests, showsBoosters, hasVipLine);
  // Serves as both the button's label and the text passed with its test id, so the two can't drift
  // apart.
  const text = isUnfolded ? 'View Less' : 'View More';
  return (
    <View style={styles.legend}>
      {facts.slice(0, isUnfolded ? undefined : FEW).map((fact, at) => (
        <LegendFact
          // biome-ignore lint/suspicious/noArrayIndexKey: two boosters may have the same multiplier
          key={`${fact.name}-${at}`}
          contest={contest}
          fact={fact}
          showsBoosters={showsBoosters}
        />
      ))}
      {facts.length > FEW ? (
        <TouchableOpacity
          {...setTestIdPlatform(TestIds.LoyaltyPoints.viewMore, text)}
          role="button"
          hitSlop={8}
          onPress={() => setUnfolded(!isUnfolded)}
          style={styles.more}
        >
          <CardText weight="medium" size={12} color={colors.textBlue}>
            {text}
          </CardText>
          <Icon name={isUnfolded ? 'chevron-up' : 'chevron-down'} size={12} color={colors.textBlue} />
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { gap: 6, padding: 10, backgroundColor: colors.bgWhite },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
});
