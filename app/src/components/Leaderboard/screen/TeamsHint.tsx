import { StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import { Tooltip } from '@/ui/common/Tooltip';
import { useCountedHint } from '@/ui/hooks/useCountedHint';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../../Contests/contestPlace';
import { teamsLinkOf } from './OlderBoard';

const TEXT = 'Download & view teams of your competitors';

/** Points at the file of the teams. A showing counts also where there is no such file yet. */
export function TeamsHint({ contest }: { contest: ContestRecord }) {
  const { match } = useContestPlace();
  const isShown = useCountedHint({ feature: 'lobby', counter: 'downloadTeamsTooltipCount' });
  const isLive = match?.matchStatus === Match.MATCH_STATUS.LIVE;
  if (!isShown || !isLive || !teamsLinkOf(contest)) return null;
  return (
    <View style={styles.place}>
      <Tooltip
        {...setTestIdPlatform(TestIds.DownloadTeams.downloadTeamsTooltip, TEXT)}
        title={TEXT}
        position="bottomRight"
        bgColor={colors.bgGrayDarker5}
        textColor={colors.textWhite}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 125, right: 17, pointerEvents: 'none' },
});
