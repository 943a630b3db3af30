/*
 * Draws one wrapping row of titled values from a user's leaderboard record. The form picks the
 * facts: 'final' gives the points and the prize won, 'estimated' only the prize the rank would
 * bring. The rank leads in either form, and a trophy or rank mark may stand before it. The form
 * comes from cardTexts, which sets one only for a user with a rank.
 */
import { StyleSheet, View } from 'react-native';
import { formatMoneyInString, numberRounded } from '@/core/helpers/money';
import type { LBCard } from '@/core/records/leaderboards';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { Trophy } from '../../Commons/Trophy';
import { RankMark } from '../ranks/RankMark';

/**
 * Zero and undefined both give '-', so a user without a prize never reads a formatted 0.
 */
const money = (amount: number | undefined) => (amount ? formatMoneyInString(amount) : '-');

type ScoreLineProps = { userData: NonNullable<LBCard['userData']>; form: 'estimated' | 'final' };

/** How the user stands in a leaderboard. */
export function ScoreLine({ userData, form }: ScoreLineProps) {
  const { rank = 0, rankDelta = 0, points, prize, estPrize } = userData;
  const isFinal = form === 'final';
  // A rank of 0, sent or by default, reads 'NA'. The titles are also the React keys below, so they
  // must differ within a form.
  const facts = [
    ['Rank: ', rank > 0 ? numberRounded(rank) : 'NA'],
    ...(isFinal
      ? [
          ['Points: ', points],
          ['Prize: ', money(prize)],
        ]
      : [['Estimated Prize: ', money(estPrize)]]),
  ];
  // The marks end in null on purpose: a bare `prize &&` would leave a 0 inside the View, and React
  // Native cannot render text outside a Text.
  return (
    <View style={styles.box}>
      {isFinal && prize ? <Trophy width={13} /> : null}
      {!isFinal && rankDelta ? <RankMark mark={rankDelta > 0 ? 'up' : 'down'} /> : null}
      {facts.map(([title, value]) => (
        <CardText key={title} size={11} lines={1}>
          {title}
          <CardText weight="bold" size={11}>
            {value}
          </CardText>
        </CardText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 30,
    flexDirection: 'row',
    // Half a sum would be a wrong one.
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.borderYellow,
  },
});
