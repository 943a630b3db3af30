/*
 * Lays out a tile for a contest against an expert: name ribbon and badge on top, the portrait on
 * the left, and beside it the details, the win line, the entry button and the count of teams.
 * Touches come from useExpertTouches, which the card asks for openContest and WinLine for
 * openPrizeLine, so the win line has an effect of its own inside the larger touch area of the
 * tile.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { expertWinnings, joinedText } from '../../contestFacts';
import { CornerBadge } from '../CornerBadge';
import { DownChevron } from '../ordinary/DownChevron';
import { TileFrame } from '../TileFrame';
import { ExpertEntry } from './ExpertEntry';
import { ExpertPortrait } from './ExpertPortrait';
import { SlantedRibbon } from './SlantedRibbon';
import { useExpertTouches } from './useExpertTouches';

const ids = TestIds.BTExpert;

/** "Win: 2X ₹50 = ₹100"; a touch tells more. */
function WinLine({ contest }: { contest: ContestRecord }) {
  // Stands before the early return below, because hooks have to run in the same order on each
  // render.
  const { openPrizeLine } = useExpertTouches(contest);
  const { contestId } = contest;
  const winnings = expertWinnings(contest);
  // Without figures the line disappears; prizeDetailsOnTile under it is checked separately and may
  // still show.
  if (!winnings) return null;
  // With a multiplier of 2 and ₹50 per player the line reads "Win: 2X" and "₹50 = ₹100". Nothing
  // is multiplied here: all three figures come from expertWinnings and have to agree there.
  const { multiplier, entryPerPlayer, winningPerPlayer } = winnings;
  // The innermost touchable takes the press, so a tap here does not open the contest as well.
  // hitSlop widens its reach by 8 on each side.
  return (
    <TouchableOpacity
      {...setTestIdPlatform(ids.bteContestCardPrizeStructure(contestId), `Win ₹${winningPerPlayer}`)}
      role="button"
      hitSlop={8}
      onPress={openPrizeLine}
      style={styles.win}
    >
      <CardText weight="bold" size={13} color={colors.textGrayDarker7}>
        {'Win: '}
        <CardText weight="bold" size={18} color={colors.textOrange}>
          {multiplier}
        </CardText>
        <CardText weight="bold" color={colors.textOrange}>
          X
        </CardText>
      </CardText>
      <View style={styles.sum}>
        <CardText weight="bold" size={13} color={colors.textGrayDarker7}>
          {`₹${entryPerPlayer} = ₹${winningPerPlayer}`}
        </CardText>
        <DownChevron />
      </View>
    </TouchableOpacity>
  );
}

/** A contest against an expert: whose team has more points wins a multiple of the fee. */
export function BTEContestCard({ contest }: { contest: ContestRecord }) {
  const { openContest } = useExpertTouches(contest);
  const { contestId, contestDisplayName, contestDetailsOnTile, prizeDetailsOnTile } = contest;
  // Without a name the ribbon is left out, but the head keeps its height of 27 and the automatic
  // left margin still holds the badge at the right edge.
  return (
    <TileFrame id={ids.bteContestCardClick(contestId)} onPress={openContest}>
      <View style={styles.head}>
        {contestDisplayName ? (
          <SlantedRibbon id={TestIds.Contests.newContestCardTitle(contestId)} text={contestDisplayName} />
        ) : null}
        <View style={styles.badge}>
          <CornerBadge contest={contest} />
        </View>
      </View>
      <View style={styles.body}>
        <ExpertPortrait contest={contest} width={91} height={132} />
        <View style={styles.content}>
          <CardText
            id="bte-contest-details-on-tile"
            weight="bold"
            size={13}
            color={colors.textGrayDarker8}
            lines={2}
          >
            {contestDetailsOnTile}
          </CardText>
          <View style={styles.row}>
            <View style={styles.prize}>
              <WinLine contest={contest} />
              {prizeDetailsOnTile ? (
                <CardText id="bte-prize-details" size={11} color={colors.textGrayDarker4}>
                  {prizeDetailsOnTile}
                </CardText>
              ) : null}
            </View>
            <ExpertEntry contest={contest} />
          </View>
          <CardText id="bte-teams-joined-txt" size={10} color={colors.textGrayDarker4} style={styles.joined}>
            {`Teams joined: ${joinedText(contest)}`}
          </CardText>
        </View>
      </View>
    </TileFrame>
  );
}

/**
 * The body stretches content to the portrait's height; space-between then puts the details at the
 * top and the count of teams at the bottom.
 */
const styles = StyleSheet.create({
  head: { height: 27, flexDirection: 'row', alignItems: 'center', paddingRight: 10 },
  badge: { marginLeft: 'auto' },
  body: { flexDirection: 'row', gap: 10, paddingRight: 10 },
  content: { flex: 1, justifyContent: 'space-between', paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  prize: { flex: 1, gap: 4 },
  // Beside a fee in coins the sum has a line of its own.
  win: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    alignSelf: 'flex-start',
    columnGap: 4,
  },
  sum: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  joined: { textAlign: 'right' },
});
