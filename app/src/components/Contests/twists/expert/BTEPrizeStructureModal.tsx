/*
 * Shows the prize break-up of a contest against an expert in a scrolling panel. The contest comes
 * in whole as `modalData`: the banner takes the expert's picture, the joined teams and the entry
 * fee from it, and the box below takes the prize title, the winnings and the disclaimer. How the
 * winnings are worded depends on the contest's VIP multiplier and on a split test, which together
 * choose between one plain line and separate lines for VIPs and others.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrizeDescriptionList } from '@/appModals/prizes/PrizeNotes';
import { PrizePanel } from '@/appModals/prizes/PrizePanel';
import { disclaimerOf } from '@/appModals/prizes/prizeRules';
import { SplitTest } from '@/core/featureData/SplitTest';
import { formatNumber } from '@/core/helpers/MatchCenter';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { ExpertFigure } from '../../../Commons/ExpertFigure';
import { Trophy } from '../../../Commons/Trophy';
import { VipCrown } from '../../../Commons/VipCrown';
import { vipWinning } from '../../contestFacts';
import { CoinsEntryInfo } from '../../entry/CoinsEntryInfo';
import { EntryFeeLabel } from '../../entry/EntryFeeLabel';

export type BTEPrizeStructureProps = {
  modalData: ContestRecord | undefined;
  modalVisible?: boolean;
  onClose: () => void;
};

const ids = TestIds.LoyaltyPoints;
/**
 * Shared by the small headings of the banner, so that they keep one look.
 */
const caption = { size: 11, color: colors.textGrayDarker4 } as const;

function Banner({ contest }: { contest: ContestRecord }) {
  return (
    <View style={[styles.box, styles.banner]}>
      <ExpertFigure
        uri={contest.expertImgUrl}
        width={64}
        height={92}
        shownHeight={73}
        testID="expert-image"
      />
      <View style={styles.joined}>
        <CardText id="joined-teams-header" {...caption}>
          Joined Teams
        </CardText>
        <CardText id="joined-teams-count" weight="bold" size={14} color={colors.textGrayDarker8}>
          {formatNumber(contest.joinedTeamCount)}
        </CardText>
      </View>
      <View style={styles.fee}>
        <CardText id="entry-fee-header" {...caption}>
          Entry Fee
        </CardText>
        <EntryFeeLabel contest={contest} />
        <CoinsEntryInfo contest={contest} />
      </View>
    </View>
  );
}

type WinningLineProps = {
  id: string;
  lead: string;
  isForVips?: boolean;
  /**
   * Printed as it comes, without a check, so the caller decides whether the line makes sense.
   */
  multiplier: number | undefined;
  /**
   * The rest of the sentence, already worded by the caller with the rupee signs in it.
   */
  sum: string;
};

/**
 * The sentence is split over several text nodes for its colours, so the test label joins it again.
 * Multiplier 2 with a sum for 50 and 100 reads "Winning Amount : 2 X ₹50 = ₹100 each". The crown
 * and "VIP:" aren't part of that label.
 */
const WinningLine = ({ id, lead, isForVips, multiplier, sum }: WinningLineProps) => (
  <View {...setTestIdPlatform(id, `${lead} ${multiplier} X ${sum}`)} style={styles.line}>
    <CardText weight="bold" size={12} color={colors.textGrayDarker7}>
      {lead}
    </CardText>
    {isForVips ? (
      <>
        <VipCrown size={15} />
        <CardText weight="bold" size={12} color={colors.textGrayDarker7}>
          VIP:
        </CardText>
      </>
    ) : null}
    <CardText weight="bold" size={12} color={colors.textGrayDarker7}>
      <CardText weight="bold" size={17} color={colors.textOrangeLighter1}>
        {`${multiplier} X `}
      </CardText>
      {sum}
    </CardText>
  </View>
);

/** What the user's team wins when it beats the expert's. */
function Winnings({ contest }: { contest: ContestRecord }) {
  // The split test is asked once per mount, so the wording can't switch while the dialog is open.
  // The hook has to stand before the early return below, because hooks must run in the same order
  // on every render.
  const [offersVip] = useState(() => SplitTest.showVipInfo());
  const { prizeDetails, vipExclusive } = contest;
  // Only the winnings drop out without prize details; the banner, the title box and the notes
  // around them still render.
  if (!prizeDetails) return null;
  const { multiplier, vipMultiplier, entryPerPlayer: entry, winningPerPlayer } = prizeDetails;
  // Two cases share the plain line: a contest with no VIP multiplier, where 0 counts as none, and
  // a user for whom the split test is off. In the second case the dialog doesn't mention the VIP
  // multiplier even though the contest has one.
  if (!vipMultiplier || !offersVip) {
    return (
      <View style={styles.winnings}>
        <View {...setTestIdPlatform('trophy-icon')}>
          <Trophy width={18} />
        </View>
        <WinningLine
          id="ps-old-bte"
          lead="Winning Amount :"
          multiplier={multiplier}
          sum={` ₹${entry} =  ₹${winningPerPlayer} each`}
        />
      </View>
    );
  }
  // From here on there is a VIP multiplier and it may be shown. With `vipMultiplier` 3,
  // `multiplier` 2, an entry of 50 and winnings of 100, the first line starts with 3 X ₹50 and
  // takes its result from `vipWinning`, and the second reads 2 X ₹50 = ₹100. A `vipExclusive`
  // contest has no line for others.
  return (
    <View style={styles.winnings}>
      <View {...setTestIdPlatform('trophy-icon')}>
        <Trophy width={40} />
      </View>
      <View style={styles.lines}>
        <WinningLine
          id={ids.vipPS}
          lead="Winning Amount for"
          isForVips
          multiplier={vipMultiplier}
          sum={` ₹${entry} =  ₹${vipWinning(contest)}`}
        />
        {vipExclusive ? null : (
          <WinningLine
            id={ids.othersPS}
            lead="Winning Amount for others:"
            multiplier={multiplier}
            sum={` ₹${entry} =  ₹${winningPerPlayer}`}
          />
        )}
      </View>
    </View>
  );
}

/** What a contest against an expert pays. */
export function BTEPrizeStructureModal({ modalData: contest, onClose }: BTEPrizeStructureProps) {
  // The panel with its heading and close handler renders even while the contest is undefined; only
  // the body waits for it.
  return (
    <PrizePanel heading="Winnings Prize Break-up" name="btemodal" onClose={onClose}>
      {contest ? (
        <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
          <Banner contest={contest} />
          <View style={styles.box}>
            <View style={styles.title}>
              <CardText id="prize-details-title" weight="bold" size={13} color={colors.textGrayDarker7}>
                {contest.prizeDetails?.descOnPrizeTile}
              </CardText>
            </View>
            <Winnings contest={contest} />
            <View style={styles.notes}>
              <PrizeDescriptionList descText={disclaimerOf(contest)} lineId={ids.psDetails('')} />
            </View>
          </View>
        </ScrollView>
      ) : null}
    </PrizePanel>
  );
}

/**
 * The window height is read once, when the styles are created, so the limit doesn't follow a later
 * change of size. A height of 800 lets the scroll area grow to 600, and `flexGrow: 0` keeps it
 * smaller for short content. `overflow: 'hidden'` clips the title's background to the rounded
 * corners of the box.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0, maxHeight: windowSize.height * 0.75 },
  body: { gap: 12, padding: 14 },
  box: { overflow: 'hidden', borderWidth: 1, borderRadius: 6, borderColor: colors.borderGrayLighter7 },
  banner: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingRight: 14 },
  joined: { flex: 1, gap: 3 },
  fee: { alignItems: 'flex-end', gap: 3 },
  title: { alignItems: 'center', padding: 8, backgroundColor: colors.bgBlueLighter2 },
  winnings: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10, padding: 12 },
  lines: { flexShrink: 1, gap: 6 },
  line: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  notes: { paddingHorizontal: 12, paddingBottom: 4 },
});
