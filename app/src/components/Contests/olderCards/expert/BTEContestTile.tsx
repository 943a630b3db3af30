/*
 * Draws a tile for a contest against an expert, with a folded tag for the name, the portrait, a
 * prize strip beside the entry button, and the count of teams below. A press on the tile opens the
 * contest through useExpertTouches; the strip and the button work from the same contest record.
 */
import { StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { joinedText } from '../../contestFacts';
import { CornerBadge } from '../CornerBadge';
import { FoldedTag } from '../FoldedTag';
import { TileFrame } from '../TileFrame';
import { BTETilePrizeStrip } from './BTETilePrizeStrip';
import { ExpertEntry } from './ExpertEntry';
import { ExpertPortrait } from './ExpertPortrait';
import { useExpertTouches } from './useExpertTouches';

/**
 * The one category for which ExpertEntry is asked for its new layout; other contests in this tile
 * pass false.
 */
const { BTE_VARIABLE_ENTRY } = Contest.CONTEST_CATEGORY;

/** A contest against an expert that pays members of the VIP club more. */
export function BTEContestTile({ contest }: { contest: ContestRecord }) {
  const { openContest } = useExpertTouches(contest);
  const { contestId, contestDisplayName, contestCategoryType } = contest;
  // Uses the same id as BTEContestCard, so a contest is found under one test id whichever of the
  // two draws it.
  return (
    <TileFrame id={TestIds.BTExpert.bteContestCardClick(contestId)} onPress={openContest}>
      <View style={styles.head}>
        {contestDisplayName ? <FoldedTag text={contestDisplayName} tone="pink" /> : null}
        <View style={styles.badge}>
          <CornerBadge contest={contest} />
        </View>
      </View>
      <View style={styles.body}>
        <ExpertPortrait contest={contest} width={93} height={140} />
        <View style={styles.content}>
          <View style={styles.row}>
            <BTETilePrizeStrip contest={contest} />
            <ExpertEntry contest={contest} isNewLayout={contestCategoryType === BTE_VARIABLE_ENTRY} />
          </View>
          <CardText
            accessibilityLabel={`Teams joined: ${joinedText(contest)}`}
            size={10}
            color={colors.textGrayDarker4}
            style={styles.joined}
          >
            {`Teams Joined: ${joinedText(contest)}`}
          </CardText>
        </View>
      </View>
    </TileFrame>
  );
}

/**
 * Unlike in the card, the content is pushed to the bottom: the strip's row and the count sit 6
 * apart at the lower end of the portrait.
 */
const styles = StyleSheet.create({
  head: { height: 27, flexDirection: 'row', alignItems: 'center', paddingRight: 10 },
  badge: { marginLeft: 'auto' },
  body: { flexDirection: 'row', gap: 10, paddingRight: 10 },
  content: { flex: 1, justifyContent: 'flex-end', gap: 6, paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  joined: { textAlign: 'right' },
});
