/*
 * Shows a tooltip about downloading the competitors' teams while the match is live and the caller
 * says that there are teams. How often it appears is left to useCountedHint, which counts under
 * the key given here.
 */
import { StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import { Tooltip } from '@/ui/common/Tooltip';
import { useCountedHint } from '@/ui/hooks/useCountedHint';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../../Contests/contestPlace';

const TEXT = 'Download & view teams of your competitors';

/** Points at the way to the file of the teams, once there is one. */
export function TeamsHint({ hasTeams }: { hasTeams: boolean }) {
  const { match } = useContestPlace();
  // Without a match this is false, so the hint isn't asked for.
  const isLive = match?.matchStatus === Match.MATCH_STATUS.LIVE;
  const isShown = useCountedHint({
    feature: 'lobby',
    counter: 'downloadTeamsTooltipCount',
    isWanted: isLive && hasTeams,
  });
  if (!isShown) return null;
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

/**
 * Sits 22 above the top edge of its parent and takes no touches, so what lies beneath it can still
 * be pressed.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: -22, right: 4, pointerEvents: 'none' },
});
