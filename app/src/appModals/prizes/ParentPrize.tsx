/*
 * Explains a child contest inside the prize panel: first a captioned box with the win in this
 * match and the discount it earns, then the parent contest with its header and card. The box is
 * drawn even without a parent, but the discount and the card depend on one. The card sits in a
 * ContestPlaceProvider of its own, with no match and no actions, so it does not take those from
 * the list the dialog was opened from.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContestPlaceProvider } from '@/components/Contests/contestPlace';
import { WinText } from '@/components/Contests/olderCards/expert/WinText';
import { SuperMegaContestCard } from '@/components/Contests/olderCards/superMega/SuperMegaContestCard';
import { SuperMegaHeader } from '@/components/Lobby/matchLists/SuperMegaHeader';
import { SplitTest } from '@/core/featureData/SplitTest';
import type { ContestRecord } from '@/core/records/contests';
import { useAppSelector } from '@/core/store/hooks';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { CaptionBox } from './CaptionBox';
import { SuperMegaVipPrizeRows } from './SuperMegaVipPrizeRows';

const Bullet = () => <View style={styles.bullet} />;

function Prize({ contest }: { contest: ContestRecord }) {
  // The answer of the test is taken on the first render and kept in state, so the row does not
  // change its form while the dialog is open.
  const [offersVip] = useState(() => SplitTest.showVipInfo());
  const { prizeDetails } = contest;
  if (!prizeDetails) return null;
  // vipMultiplier is optional; the other numbers are checked below.
  const { multiplier, vipMultiplier, entryPerPlayer, winningPerPlayer } = prizeDetails;
  // Without all three numbers there is no sum to show.
  if (multiplier === undefined || entryPerPlayer === undefined || winningPerPlayer === undefined) return null;
  // The VIP rows need both a vipMultiplier other than 0 and the test's consent. Otherwise one line
  // is written: a multiplier of 2, an entry of 50 and winnings of 100 read "2x" and "₹50 = ₹100".
  // The winnings are taken as given, not multiplied here.
  return (
    <View style={styles.line}>
      <Bullet />
      {vipMultiplier && offersVip ? (
        <SuperMegaVipPrizeRows contest={contest} />
      ) : (
        <WinText
          size={14}
          bigSize={19}
          multiplier={`${multiplier}x`}
          sum={` ₹${entryPerPlayer} = ₹${winningPerPlayer}`}
        />
      )}
    </View>
  );
}

/**
 * One object for all renders: a literal in the markup would be new each time and could make
 * readers of the context update for nothing.
 */
const NO_ACTIONS = {};

/** What a win against the expert brings in one match, and in the contest over all of them. */
export function ParentPrize({ contest }: { contest: ContestRecord }) {
  const config = useAppSelector(({ root }) => root.configData.zkData?.appConfigs?.superMegaContest);
  const { parentContest: parent, parentMatch } = contest;
  // Missing or 0 means no discount line; 5 reads "5% Off". A truthy discount also proves that
  // parent exists, so its name is read below without a further check.
  const discount = parent?.winDiscInfo?.discPerc;
  // Missing parts become empty text, so that "undefined" never shows. The same string serves as
  // the header and as its tag.
  const name = `${config?.childContestOverlayTexts?.contestPrefix ?? ''} ${parent?.contestName ?? ''}`;
  return (
    <>
      <CaptionBox caption="Score more than the expert & Win">
        <Prize contest={contest} />
        {discount ? (
          <View style={styles.line}>
            <Bullet />
            <CardText size={13} color={colors.textGrayDarker7}>
              <CardText weight="bold">{`${discount}% Off`}</CardText>
              {` for ${parent.contestName ?? ''}`}
            </CardText>
          </View>
        ) : null}
      </CaptionBox>
      {parent ? (
        <View>
          <SuperMegaHeader
            type="ChampionModalHeader"
            header={
              <CardText weight="bold" size={13} color={colors.textWhite}>
                {name}
              </CardText>
            }
            tag={name}
            matchInfo={parentMatch}
          />
          <ContestPlaceProvider
            matchId={parentMatch?.matchId ?? parent.matchId}
            match={null}
            isLBOnAllContests={false}
            actions={NO_ACTIONS}
          >
            <SuperMegaContestCard contest={parent} mode="dialog" />
          </ContestPlaceProvider>
        </View>
      ) : null}
    </>
  );
}

/**
 * A radius of 3 on a square of 5 is more than half its side, which makes the bullet round.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bullet: { width: 5, height: 5, borderRadius: 3, backgroundColor: colors.textGrayDarker1 },
});
