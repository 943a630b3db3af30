/*
 * Draws the head of one section: an optional cup, the name and description if there are any, and a
 * link to the full list if the section has more contests than are shown here. Its background comes
 * from the same function as that of the section's cards, so that head and cards look like one
 * piece.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SORT_DIR } from '@/core/constants/Contest';
import type { ContestSection } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Picture } from '@/ui/common/Picture';
import { Icon } from '@/ui/icons/Icon';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../contestPlace';
import { groundOf } from './sectionRows';

const ids = TestIds.ContestsV2;

export function SectionHead({ section, hasTrophy }: { section: ContestSection; hasTrophy: boolean }) {
  const { matchId, match } = useContestPlace();
  const { id: sectionId, name, desc, hasMore } = section;
  // The caller's hasTrophy says whether this head is to carry the cup, but the image is checked
  // again below because the match can lack it.
  const cup = match?.seriesAssets?.cupImg;
  const viewAll = () => {
    Taxonomy.queue(TaxonomyEvents.CONTESTSV2.T_CONTEST_VIEW_ALL_SECTION_VIEW, { matchId, sectionId });
    // The name goes along because the list screen shows it as its title. No SORT_BY is sent, so no
    // column is asked for, only a direction.
    NavigationService.navigate('ContestListViewV2', {
      sectionId,
      matchId,
      name,
      SORT_DIR: SORT_DIR.DESC,
    });
  };
  return (
    <View style={[styles.head, { backgroundColor: groundOf(section) }]}>
      {hasTrophy && cup ? <Picture uri={cup} contentFit="contain" style={styles.cup} /> : null}
      <View style={styles.texts}>
        {name ? (
          <CardText id={ids.sectionName} weight="bold" size={14}>
            {name}
          </CardText>
        ) : null}
        {desc ? (
          <CardText id={ids.sectionDescription} size={12} color={colors.textGrayDarker3}>
            {desc}
          </CardText>
        ) : null}
      </View>
      {hasMore ? (
        <TouchableOpacity role="button" hitSlop={8} onPress={viewAll} style={styles.all}>
          <CardText weight="medium" size={12} color={colors.textBlue}>
            View All
          </CardText>
          <Icon name="chevron-forward" size={13} color={colors.textBlue} />
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

/**
 * The texts take all the width that the cup and the link leave, so a long description wraps and
 * doesn't push the link out.
 */
const styles = StyleSheet.create({
  head: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  cup: { width: 30, height: 34 },
  texts: { flex: 1, gap: 1 },
  all: { flexDirection: 'row', alignItems: 'center' },
});
