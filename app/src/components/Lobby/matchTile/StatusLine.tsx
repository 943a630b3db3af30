/*
 * Shows where a match stands, as a line of text or as a score, either between the teams or at the
 * card's foot. The status text comes from the store by match id, tileStatus turns it into a text
 * with a tone or into score data, and StatusLine draws whichever it gets. LowerStatus wraps the
 * same line for the foot and steps aside when the status is central, so cards can mount both
 * places without showing it twice.
 */
import { StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import type { MatchRecord } from '@/core/records/matches';
import { useAppSelector } from '@/core/store/hooks';
import { selectMatchStatusText } from '@/core/store/selectors/matches';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { typography } from '@/ui/theme/DesignTokens';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';
import { ScoreRow } from '../../Commons/ScoreRow';
import { hasCentralScore, tileStatus } from './tileStatus';

/**
 * Upcoming matches are looked up in list 1. Others are looked up in list 2 and, if that has no
 * text, in list 3, so a match that moves from the live list to the completed one still finds its
 * text.
 */
function useStatus({ matchId, matchStatus }: MatchRecord) {
  const stored = useAppSelector((state) =>
    matchStatus === Match.MATCH_STATUS.UPCOMING
      ? selectMatchStatusText(state, 1, matchId)
      : selectMatchStatusText(state, 2, matchId) || selectMatchStatusText(state, 3, matchId),
  );
  // Worked out after the selector, so that only a change of the stored value itself calls for a
  // redraw, not a new object made here.
  return tileStatus(matchStatus, stored);
}

/** The countdown, date or score. It reads its own text, so that a tick or a push redraws no more than this. */
export function StatusLine({ match }: { match: MatchRecord }) {
  const status = useStatus(match);
  const isCentral = hasCentralScore(match);
  // Only the plain form has a text field, so its absence marks a score; past this check TypeScript
  // knows that text and tone exist.
  if (!('text' in status)) {
    return (
      <ScoreRow
        score={status}
        matchId={match.matchId}
        showTeamNames={!isCentral}
        styles={isCentral ? centralScore : lowerScore}
      />
    );
  }
  const { text, tone } = status;
  return (
    <CardText
      {...setTestIdPlatform(`match-status${match.matchId}`, text)}
      {...tones[tone]}
      lines={1}
      style={[styles.text, isCentral && styles.central]}
    >
      {` ${text} `}
    </CardText>
  );
}

/**
 * The status line at the card's foot, for the matches that don't show it between the teams. A tall card has
 * room for it below the flags.
 */
export function LowerStatus({ match, isTall }: { match: MatchRecord; isTall: boolean }) {
  // A match with joined contests passes isTall, which lifts the line from 5 to 15 above the card's
  // foot and widens it from side margins of 54 to 10.
  return hasCentralScore(match) ? null : (
    <View style={[styles.lower, isTall && styles.belowFlags]}>
      <StatusLine match={match} />
    </View>
  );
}

/**
 * Used both as the lower box's height and as the text's line height, so a line fills the box
 * exactly.
 */
const LINE = Resp(fontSize.Size16);

/**
 * Spread into CardText as props, so each entry must name a weight, size and colour. The keys are
 * the tones that tileStatus may return.
 */
const tones = {
  countdown: { weight: 'bold', size: Resp(fontSize.Size14), color: colors.textRedDarker4v1 },
  live: { weight: 'bold', size: Resp(fontSize.Size12), color: colors.textGrayDarker9 },
  plain: { weight: 'medium', size: Resp(fontSize.Size10), color: colors.textGrayDarker4 },
} as const;

/**
 * Tabular digits are all equally wide, which keeps a centred countdown from shifting sideways at
 * each tick.
 */
const styles = StyleSheet.create({
  // Stays clear of the flags, which reach down to it.
  lower: {
    position: 'absolute',
    left: 54,
    right: 54,
    bottom: 5,
    height: LINE,
    justifyContent: 'center',
  },
  belowFlags: { left: 10, right: 10, bottom: 15 },
  text: { textAlign: 'center', lineHeight: LINE, fontVariant: ['tabular-nums'] },
  central: { minWidth: 90, color: colors.textGrayDarker3 },
});

/**
 * Shared by the two score layouts below, which ScoreRow takes in the same shape, so both need the
 * same keys.
 */
const common = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  small: {
    textAlign: 'center',
    fontFamily: typography.fontFamily.medium,
    fontSize: Resp(fontSize.Size10),
    color: colors.textGrayDarker3,
  },
  score: { fontFamily: typography.fontFamily.bold, color: colors.textGrayDarker9 },
});

/**
 * At the foot, each team's parts stand side by side and the whole row is centred with gaps of 8.
 */
const lowerScore = StyleSheet.create({
  statusStringContainer: { ...common.row, width: '100%', gap: 8 },
  team1Container: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  team2Container: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  timeContainer: {},
  commonTextStyle: common.small,
  scoreTextStyle: { ...common.score, fontSize: Resp(fontSize.Size14) },
});

/**
 * Between the flags the width is fixed by screen size. The two teams share what the middle part
 * leaves equally, which keeps that part in the centre.
 */
const centralScore = StyleSheet.create({
  statusStringContainer: { ...common.row, width: Resp({ sm: 90, md: 99, lg: 108 }) },
  team1Container: { flex: 1, alignItems: 'flex-start' },
  team2Container: { flex: 1, alignItems: 'flex-end' },
  timeContainer: { flexShrink: 0, paddingHorizontal: 4 },
  commonTextStyle: common.small,
  scoreTextStyle: { ...common.score, fontSize: Resp(fontSize.Size16) },
});
