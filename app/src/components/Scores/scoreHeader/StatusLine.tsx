/*
 * Hands ScoreText a status text that is made from the store once, at mount, and kept in state from
 * then on.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import { getMatchStatusString } from '@/core/helpers/CommonUtils';
import { useAppStore } from '@/core/store/hooks';
import { selectMatchStatusText } from '@/core/store/selectors/matches';
import { colors } from '@/ui/theme/LegacyTheme';
import { ScoreText } from '../ScoreText';

/** How the match stood when the page was opened. */
export function StatusLine({ matchId, status }: { matchId: number; status: number | undefined }) {
  const store = useAppStore();
  // The initializer runs at the first render only and reads the store without subscribing, so
  // neither a later store change nor a new status prop alters the score. The score headers key
  // this component by status to get a fresh one.
  const [score] = useState(() => {
    if (!status) return undefined;
    // A live match is looked up in list 2, one of any other status in list 3.
    const list = status === Match.MATCH_STATUS.LIVE ? 2 : 3;
    return getMatchStatusString(
      selectMatchStatusText(store.getState(), list, matchId),
      status,
      Screen.CONTESTS,
    );
  });
  return (
    <View style={styles.line}>
      <ScoreText score={score} matchId={matchId} size={12} color={colors.textGray} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { alignItems: 'center', paddingVertical: 8, paddingHorizontal: 12 },
});
