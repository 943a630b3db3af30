/*
 * Draws the heading of a list of contests: a cup picture for a special series, the section's title
 * or a default, and the number of contests. The match comes from the contest place, the rest from
 * the props.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../contestPlace';

const ids = TestIds.ContestsV2;

type ContestAllHeaderProps = { noOfContests: number; sectionTitle: string | undefined };

export function ContestAllHeader({ noOfContests, sectionTitle }: ContestAllHeaderProps) {
  const { match } = useContestPlace();
  // Needs both the special series and its picture; a null match or a series without assets simply
  // leaves the cup out.
  const cup = match?.specialSeries && match.seriesAssets?.cupImg;
  // A count of 0 is left out altogether. It is tested with a ternary because a bare 0 outside a
  // text component makes React Native throw.
  return (
    <View style={styles.row}>
      {cup ? <Picture uri={cup} contentFit="contain" style={styles.cup} /> : null}
      <CardText id={ids.allContests} weight="bold" size={14} lines={1} style={styles.title}>
        {sectionTitle || 'All Contests'}
      </CardText>
      {noOfContests ? (
        <CardText
          {...setTestIdPlatform(ids.nContestsFound(noOfContests), `${noOfContests} contests found`)}
          size={12}
          color={colors.textGrayDarker3}
        >
          {`${noOfContests} contests`}
        </CardText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 42, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  cup: { width: 26, height: 30 },
  title: { flex: 1 },
});
