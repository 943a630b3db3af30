/*
 * Draws the gold card of an expert contest, as a tile or on its page. Opening, choosing a fee and
 * joining come from the expert handlers, while the list of winners comes from the ordinary card's
 * handlers. The winnings worked out from the contest feed both the fee and the prize button, so
 * the two show the same sum. A join names the page or the card as its starting point.
 */
import { StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { expertWinnings, joinedText, vipWinning } from '../../contestFacts';
import { BTEJoinButton } from '../../entry/BTEJoinButton';
import { useExpertTouches } from '../expert/useExpertTouches';
import { useCardTouches } from '../ordinary/useCardTouches';
import { GoldFrame } from './GoldFrame';
import { PrizeDropdownButton } from './PrizeDropdownButton';
import { VipExclusiveTag } from './VipExclusiveTag';
import { VipExpertPortrait } from './VipExpertPortrait';
import { VipVariableEntryFeeButton } from './VipVariableEntryFeeButton';

const ids = TestIds.BTExpert;
/**
 * Contests of this category get a button in place of the plain fee, and both show the same text.
 */
const { BTE_VARIABLE_ENTRY } = Contest.CONTEST_CATEGORY;

type VipExpertCardProps = { contest: ContestRecord; isOnPage?: boolean };

/** Against an expert, for members of the VIP club only. */
export function BTEVipExclusiveSpecialCard({ contest, isOnPage = false }: VipExpertCardProps) {
  // chooseFee can be undefined, so the fee button calls it optionally and a press then does
  // nothing.
  const { openContest, chooseFee, join } = useExpertTouches(contest);
  const { openWinners } = useCardTouches(contest);
  const { contestId, contestCategoryType, entryFee, expertName, expertImgUrl } = contest;
  // Without winnings the prize button is left out, while the fee and the join button stay.
  const winnings = expertWinnings(contest);
  // The entry per player goes before the contest's fee. As ?? only passes over null and undefined,
  // an entry of 0 is kept and shown as ₹0.
  const sum = winnings?.entryPerPlayer ?? entryFee;
  // With no sum at all the text is empty, not a lone currency sign. With an entry of 50 it is
  // "₹50", which also begins the prize button's text, before the equals sign and the VIP winning.
  const fee = sum === undefined ? '' : `₹${sum}`;
  return (
    <GoldFrame id={ids.bteContestCardClick(contestId)} isOnPage={isOnPage} onPress={openContest}>
      <VipExclusiveTag />
      <View style={styles.body}>
        <VipExpertPortrait name={expertName} imgUrl={expertImgUrl} />
        <View style={styles.words}>
          <CardText id={ids.bteHeaderName(contestId)} weight="bold" size={12} color={colors.textGrayDarker8}>
            BEAT THE EXPERT
          </CardText>
          <CardText id={ids.bteSubtext(contestId)} size={10} color={colors.textGrayDarker4}>
            Score more than me to win
          </CardText>
          {winnings ? (
            <PrizeDropdownButton
              id={ids.priceDropdown(contestId)}
              highlighted={`${winnings.vipMultiplier}x`}
              text={`${fee} = ₹${vipWinning(contest)}`}
              onPress={openWinners}
            />
          ) : null}
        </View>
        <View style={styles.entry}>
          {contestCategoryType === BTE_VARIABLE_ENTRY ? (
            <VipVariableEntryFeeButton
              id={ids.bteEntryFeeCta(contestId)}
              fee={fee}
              onPress={() => chooseFee?.()}
            />
          ) : (
            <CardText id={ids.bteEntryFeeAmt(contestId)} size={15} color={colors.textGrayDarker8}>
              {fee}
            </CardText>
          )}
          <BTEJoinButton
            contest={contest}
            onJoin={(label) =>
              join(label, {
                initPoint: isOnPage ? 'contestDetailCard' : 'bteContestCard',
                perkToBeApplied: 0,
              })
            }
          />
        </View>
      </View>
      <CardText
        id={ids.bteContestTeamsJoined(contestId)}
        size={10}
        color={colors.textGrayDarker4}
        style={styles.joined}
      >
        {`Teams Joined: ${joinedText(contest)}`}
      </CardText>
    </GoldFrame>
  );
}

/**
 * The team count is taken out of the flow and pinned to the lower right corner, so it adds no
 * height; the margin below the words keeps room for it. Its distance of 10 from the right matches
 * the body's padding, which lines it up with the entry column.
 */
const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 10 },
  // On a narrow phone the words take a line more, down to the count of teams.
  words: { flex: 1, alignItems: 'flex-start', gap: 6, marginBottom: 12 },
  entry: { alignItems: 'flex-end', gap: 8 },
  joined: { position: 'absolute', right: 10, bottom: 7 },
});
