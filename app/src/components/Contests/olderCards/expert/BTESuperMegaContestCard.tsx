/*
 * Draws the tile of an expert contest whose win also brings a discount on a parent contest. The
 * card chooses one of two prize blocks, gives it its own openPrizes and sets it between the
 * portrait and the entry column. Facts come from the contest record, and callbacks from
 * useContestPlace and the two touch hooks. The isOnPage flag runs through all of it: on a page the
 * frame gets no press handler and a flat look, and the share link and, where there are details,
 * the leaderboard row are added.
 */
import { StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { joinedText } from '../../contestFacts';
import { useContestPlace } from '../../contestPlace';
import { CoinsEntryInfo } from '../../entry/CoinsEntryInfo';
import { EntryFeeRow } from '../../entry/EntryFeeRow';
import { JoinContestButton } from '../../entry/JoinContestButton';
import { LeaderboardEligibleRow } from '../../leaderboard/LeaderboardEligibleRow';
import { ContestShareLinkRow } from '../../share/ContestShareLinkRow';
import { CornerBadge } from '../CornerBadge';
import { FoldedTag } from '../FoldedTag';
import { useCardTouches } from '../ordinary/useCardTouches';
import { TileFrame } from '../TileFrame';
import { ExpertPortrait } from './ExpertPortrait';
import { BTEPrizeLines, BTEVipPrizeLines } from './SuperMegaPrizeLines';
import { useExpertTouches } from './useExpertTouches';

const { BTExpert } = TestIds;
const { T_CONTEST_CLICK_ON_PRIZE_BREAKUP_OR_DROPDOWN_ON_CONTEST_TILE } = TaxonomyEvents.CONTESTS;
const contestFlag = Contest.CONTEST_FLAG_FOR_TAXONOMY.BTE_SUPER_MEGA;

/**
 * Joining goes through useExpertTouches, so it carries the initPoint "bteContestCard", while the
 * card around it opens through useCardTouches. On a page the label passed on is "Join" whatever
 * the button hands over; elsewhere the button's own label is kept.
 */
function Entry({ contest, isOnPage }: { contest: ContestRecord; isOnPage: boolean }) {
  const { join } = useExpertTouches(contest);
  const { contestId } = contest;
  return (
    <View style={styles.entry}>
      <EntryFeeRow contest={contest} separator="/" look={{ size: 14, color: colors.textGrayDarker8 }} />
      <CoinsEntryInfo contest={contest} />
      <JoinContestButton contest={contest} onJoin={(label) => join(isOnPage ? 'Join' : label)} />
      <View style={styles.joined}>
        <CardText id={`bte-teams-joined-header-${contestId}`} size={9} color={colors.textGrayDarker4}>
          Teams Joined
        </CardText>
        <CardText id={BTExpert.bteContestTeamsJoined(contestId)} size={9} color={colors.textGrayDarker4}>
          {joinedText(contest)}
        </CardText>
      </View>
    </View>
  );
}

type BTESuperMegaContestCardProps = { contest: ContestRecord; isOnPage?: boolean };

/** Against an expert in one match of several: a win also makes the contest over all of them cheaper. */
export function BTESuperMegaContestCard({ contest, isOnPage = false }: BTESuperMegaContestCardProps) {
  // The place's lbDetails come before the contest's own. The default steps in only for undefined,
  // so a null from the place stays null and hides the leaderboard row.
  const { matchId, offersVip, actions, lbDetails = contest.lbDetails } = useContestPlace();
  const { openContest } = useCardTouches(contest);
  const { contestId, contestDisplayName, joinedTeamCount, prizeDetails } = contest;
  // Used instead of the openPrizes of useExpertTouches, which queues no event. The event is queued
  // even where the place has no openPrizes action; then nothing opens.
  const openPrizes = () => {
    const told = { matchId, contestId, joinedTeamCount, contestFlag };
    Taxonomy.queue(T_CONTEST_CLICK_ON_PRIZE_BREAKUP_OR_DROPDOWN_ON_CONTEST_TILE, told);
    actions.openPrizes?.(contest);
  };
  // Both conditions must hold: with a vipMultiplier of 4 but offersVip false, the plain lines are
  // shown. The two components take the same props, so either fits the one spot below.
  const PrizeLines = prizeDetails?.vipMultiplier && offersVip ? BTEVipPrizeLines : BTEPrizeLines;
  return (
    <View>
      <TileFrame
        id={BTExpert.bteContestCardClick(contestId)}
        onPress={isOnPage ? undefined : openContest}
        style={isOnPage && styles.flat}
      >
        <View style={styles.head}>
          {contestDisplayName ? (
            <FoldedTag id={BTExpert.bteContestName(contestId)} text={contestDisplayName} tone="pink" />
          ) : null}
          <View style={styles.badge}>
            <CornerBadge contest={contest} isOnPage={isOnPage} />
          </View>
        </View>
        <View style={styles.body}>
          <ExpertPortrait
            contest={contest}
            width={92}
            height={140}
            nameWidth={115}
            nameColor="#ece8b9"
            videoSize={28.5}
          />
          <View style={styles.prize}>
            <PrizeLines contest={contest} openPrizes={openPrizes} />
          </View>
          <Entry contest={contest} isOnPage={isOnPage} />
        </View>
        {isOnPage && lbDetails ? (
          <View style={styles.eligible}>
            <LeaderboardEligibleRow />
          </View>
        ) : null}
      </TileFrame>
      {isOnPage ? <ContestShareLinkRow contest={contest} matchId={matchId} /> : null}
    </View>
  );
}

/**
 * The head keeps its height of 27 without a name, and the automatic margin holds the badge at the
 * right even when no tag stands before it. The prize column takes the width that portrait and
 * entry leave.
 */
const styles = StyleSheet.create({
  flat: { boxShadow: 'none', borderWidth: 1, borderRadius: 0, borderColor: colors.borderGrayLighter5 },
  head: { height: 27, flexDirection: 'row', alignItems: 'center', paddingRight: 10 },
  badge: { marginLeft: 'auto' },
  body: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 10 },
  prize: { flex: 1, alignItems: 'center', paddingBottom: 8 },
  entry: { alignItems: 'flex-end', gap: 6, paddingBottom: 8 },
  joined: { width: 65, alignItems: 'center' },
  eligible: { padding: 8, backgroundColor: colors.bgBlueLighter3 },
});
