/*
 * Renders a screen's title and, unless switched off, a status line below it. The match id comes
 * from the route's params; StatusLine reads three status texts for that id from the store,
 * together with the match itself, and matchStatusLine turns them into words. The status line thus
 * follows the store by itself, while the title changes only with its props.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { selectMatchStatusText } from '@/core/store/selectors/matches';
import { CardText } from '@/ui/text/CardText';
import { FittedText } from '@/ui/text/FittedText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';
import { isSmallPhone } from '@/ui/theme/windowSize';
import { useMatchStatus } from '../useOpenedMatch';
import { matchStatusLine } from './matchStatusLine';

type MatchHeaderTitleProps = {
  header: string;
  /** Test ids of the title and of the status line. */
  testid?: readonly string[];
  /**
   * False leaves out the status line and its store subscriptions with it; the title is then
   * centred alone in the column.
   */
  isABIncluded?: boolean;
  headerTitleStyle?: StyleProp<TextStyle>;
  /** The screen's route. */
  state?: { params?: object };
};

/**
 * All three texts are read on each render, since hooks can't be called conditionally. Which one
 * counts is left to matchStatusLine.
 */
function StatusLine({ matchId = 0, testID }: { matchId?: number; testID?: string }) {
  const upcoming = useAppSelector((state) => selectMatchStatusText(state, 1, matchId));
  const live = useAppSelector((state) => selectMatchStatusText(state, 2, matchId));
  const completed = useAppSelector((state) => selectMatchStatusText(state, 3, matchId));
  const match = useMatchStatus(matchId);
  const text = matchStatusLine({ upcoming, live, completed }, match);
  return (
    <FittedText
      id={testID}
      weight="bold"
      size={Resp(fontSize.Size15)}
      color={colors.textWhite}
      style={styles.status}
    >
      {text}
    </FittedText>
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
  // A screen without params gives an undefined id here, and StatusLine's default of 0 takes over.
  // The cast checks nothing at run time.
  const { matchId } = (state?.params ?? {}) as { matchId?: number };
  return (
    <View style={styles.column}>
      <CardText
        id={testid[0]}
        weight="bold"
        size={Resp(fontSize.Size12)}
        color={colors.textWhite}
        lines={1}
        adjustsFontSizeToFit={isSmallPhone}
        minimumFontScale={0.7}
        style={headerTitleStyle}
      >
        {header}
      </CardText>
      {isABIncluded ? <StatusLine matchId={matchId} testID={testid[1]} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Ends where the header's icons begin. */
  column: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', paddingLeft: isSmallPhone ? 8 : 12 },
  status: { marginRight: 4 },
});
