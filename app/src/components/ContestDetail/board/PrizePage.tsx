/*
 * Shows the prizes of a contest or, for a practice contest, a single centred message. For the
 * prizes, the details from getDYWPrizeStructureDetails are worked out once from the contest and
 * the match, then passed on to the optional header and to the list.
 */
import { StyleSheet, View } from 'react-native';
import { OlderPrizeList } from '@/appModals/prizes/OlderPrizeList';
import { Msg } from '@/core/constants/Msg';
import { getDYWPrizeStructureDetails } from '@/core/helpers/contest/doubleYourWinnings';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isPractice } from '../../Contests/contestFacts';
import { useContestPlace } from '../../Contests/contestPlace';
import { DYWPrizeContestHeader } from '../../Contests/olderCards/doubled/DYWPrizeContestHeader';

/** What each rank wins, with what has to be said about it. */
export function PrizePage({ contest }: { contest: ContestRecord }) {
  const { match } = useContestPlace();
  // This return has to stay below the hook: React needs the same hooks to run on each render,
  // whichever kind of contest comes in.
  if (isPractice(contest)) {
    return (
      <View style={styles.practice}>
        <CardText
          id="practice-contest-placeholder"
          size={14}
          color={colors.textGrayDarker6}
          style={styles.centred}
        >
          {Msg.CONTESTS.PRACTICE_NO_PRIZE}
        </CardText>
      </View>
    );
  }
  const doubled = getDYWPrizeStructureDetails(contest, match);
  // Only the header depends on the assets. Without them the list stands alone at the top, and it
  // still receives the whole of doubled.
  const { assets } = doubled;
  return (
    <View style={styles.page}>
      {assets ? (
        <DYWPrizeContestHeader contestSectBg={assets.csBgImg} contestSectDYWImg={assets.cSImg} />
      ) : null}
      <OlderPrizeList contest={contest} doubled={doubled} isOnPage />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  practice: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
  centred: { lineHeight: 20, textAlign: 'center' },
});
