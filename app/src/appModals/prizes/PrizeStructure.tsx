/*
 * Draws the prizes of one contest as scrollable content: the table of bands first, then the note
 * on the guarantee and, where there is one, the disclaimer. One helper looks at contest and match
 * together and tells whether prizes are multiplied. Its answer sets both the heading and the
 * multiplier of the table, while the texts below come from the shared prize rules.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { getDYWPrizeStructureDetails } from '@/core/helpers/contest/doubleYourWinnings';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import { PrizeDescriptionList, PrizeNote } from './PrizeNotes';
import { PrizeTable } from './PrizeTable';
import { disclaimerOf, prizeNote } from './prizeRules';

type PrizeStructureProps = {
  contest: ContestRecord | undefined;
  match: Partial<MatchRecord> | null | undefined;
};

/** The prizes on a contest's own page. */
export function PrizeStructure({ contest, match }: PrizeStructureProps) {
  // A missing structure ends here. An empty array is truthy, so it goes on and gives a table
  // header without lines.
  if (!contest?.prizeStructure) return null;
  const { isDYWContest, isDYWMatch, dywColHeader, dywMultiplierNum, assets } = getDYWPrizeStructureDetails(
    contest,
    match,
  );
  // Contest and match must both be marked. With one alone the table gets neither heading nor
  // multiplier and keeps its single prize column.
  const isDoubled = isDYWContest && isDYWMatch;
  const disclaimer = disclaimerOf(contest);
  return (
    <ScrollView nestedScrollEnabled>
      <PrizeTable
        contestId={contest.contestId}
        bands={contest.prizeStructure}
        format={formatPrizeMoneyInCrores}
        heading={
          isDoubled
            ? { text: dywColHeader, ground: assets?.mTileBGImg || assets?.csBgImg, banner: assets?.cSImg }
            : undefined
        }
        multiplier={isDoubled ? dywMultiplierNum : undefined}
      />
      <View style={styles.notes}>
        <PrizeNote note={prizeNote(contest)} lead="Note : " />
        {disclaimer.length ? (
          <PrizeDescriptionList
            headerText="Disclaimer:"
            descText={disclaimer}
            headerId="disclaimer-header"
            lineId="disclaimer-bullet-"
          />
        ) : null}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ notes: { paddingHorizontal: 14, paddingBottom: 20 } });
