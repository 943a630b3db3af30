import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectMatchStatusText } from '@/core/store/selectors/matches';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';
import { matchStatusLine } from './matchStatusLine';

type MatchHeaderTitleProps = {
  header: string;
  /** Test ids of the title and of the status line. */
  testid?: readonly string[];
  isABIncluded?: boolean;
  headerTitleStyle?: StyleProp<TextStyle>;
  /** The screen's route. */
  state?: { params?: object };
};

function StatusLine({ matchId = 0, testID }: { matchId?: number; testID?: string }) {
  const store = useAppStore();
  const upcoming = useAppSelector((state) => selectMatchStatusText(state, 1, matchId));
  const live = useAppSelector((state) => selectMatchStatusText(state, 2, matchId));
  const completed = useAppSelector((state) => selectMatchStatusText(state, 3, matchId));
  const [match] = useState(() => (matchId ? getMatchDetailById(matchId, store.getState().match.list) : null));
  const text = matchStatusLine({ upcoming, live, completed }, match);
  return (
    <Text {...setTestIdPlatform(testID, text)} numberOfLines={1} style={[styles.text, styles.status]}>
      {text}
    </Text>
  );
}

/** A screen's title with the state of its match below. */
export function MatchHeaderTitle({
  header,
  testid = [],
  isABIncluded = true,
  headerTitleStyle,
  state,
}: MatchHeaderTitleProps) {
  const { matchId } = (state?.params ?? {}) as { matchId?: number };
  return (
    <View style={styles.column}>
      <Text
        {...setTestIdPlatform(testid[0], header)}
        numberOfLines={1}
        style={[styles.text, styles.title, headerTitleStyle]}
      >
        {header}
      </Text>
      {isABIncluded ? <StatusLine matchId={matchId} testID={testid[1]} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, marginHorizontal: 12 },
  text: { color: colors.textWhite, fontWeight: 'bold', textAlign: 'left' },
  title: { fontSize: Resp(fontSize.Size12) },
  status: { fontSize: Resp(fontSize.Size15) },
});
