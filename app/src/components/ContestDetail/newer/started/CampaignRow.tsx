/*
 * Shows a rank and points from the leaderboard in one line that can lead to the campaign's own
 * board. Two objects named lbDetails meet here: the figures come from the view that useStanding
 * reads, the lbId to open from the contest.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { orDash } from '@/components/Commons/orDash';
import { useStanding } from '@/components/Leaderboard/board';
import { Screen } from '@/core/constants/Screen';
import type { ContestRecord } from '@/core/records/contests';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Picture } from '@/ui/common/Picture';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';

/**
 * Spread before the other props, so the points line can replace the colour with its own.
 */
const text = { size: 12, color: base.dark200, lines: 1 } as const;

/** With which rank and points a team counts for the leaderboard over several matches. */
export function CampaignRow({ contest: { lbDetails } }: { contest: ContestRecord }) {
  const cutOff = useStanding((view) => view.lbDetails);
  // A rank of 0 hides the row just as a missing one does.
  if (!cutOff?.rank) return null;
  const { percent, rank, score } = cutOff;
  // Without lbDetails on the contest this is falsy, and that one value then takes away the role,
  // the press and the chevron together.
  const open =
    lbDetails &&
    (() =>
      NavigationService.navigate(Screen.NEW_LEADERBOARD, {
        initPoint: 'NewContestDetailsScreen',
        lbId: lbDetails.lbId,
      }));
  // With percent 10 and rank 500 it reads "10% Ranks = 500", without percent "Ranks = 500".
  return (
    <TouchableOpacity role={open && 'link'} disabled={!open} onPress={open} style={styles.row}>
      <View testID="bonanza-image">
        <Picture source={require('@assets/images/bonanza/lb_icon.svg')} style={styles.trophy} />
      </View>
      <CardText id="bonanza-rank" {...text} style={styles.rank}>
        {`${percent === undefined ? '' : `${percent}% `}Ranks = ${rank}`}
      </CardText>
      <CardText id="bonanza-points" {...text} weight="medium" color={base.primary0}>
        {`Points : ${orDash(score)}`}
      </CardText>
      {open ? <Icon name="chevron-forward" size={11} color={base.dark400} /> : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: base.dark900,
  },
  trophy: { width: 18, height: 18 },
  rank: { flex: 1 },
});
