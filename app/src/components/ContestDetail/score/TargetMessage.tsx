/*
 * Puts a team's performance into a sentence, with a title and confetti where the result calls for
 * them. messageOf chooses the words by target and returns them as a list of parts, which
 * TargetMessage renders as nested texts, bold at odd positions. The same parts joined give the
 * plain text passed along with the test id.
 */
import { StyleSheet, View } from 'react-native';
import { Message } from '@/core/constants/Message';
import { feeAsSent } from '@/core/helpers/money';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { Confetti } from '../../Commons/Confetti';
import type { Performance } from './performance';

const ids = TestIds.Leaderboard;

/** Texts and figures in turn: every second one is bold. */
function messageOf({ target, gap, scoreToBeat, amount }: Performance): { title?: string; parts: string[] } {
  // A list, so that an unknown amount adds no part at all when it is spread into a message.
  const money = amount === undefined ? [] : [feeAsSent(amount)];
  // Figures have to stand at odd positions to come out bold. With a gap of 20 and a prize, 'ahead'
  // gives four parts: the gap is at 1 and the amount at 3. A part's text is also its React key, so
  // the parts of one message must differ.
  switch (target) {
    case 'ahead':
      return { parts: ['You are ', `${gap}`, ' points away from winning ', ...money] };
    case 'reached':
      return { title: 'Awesome!', parts: ['You have achieved the target score of ', `${scoreToBeat}!`] };
    case 'missed':
      return { title: 'Oops!', parts: ['You missed the target score of ', `${scoreToBeat}`] };
    case 'abandoned':
      return { parts: [Message.ABANDONED_MY_MATCH_MSG] };
    case 'won': {
      const text = 'You have successfully chased the target';
      // Without an amount the sentence ends after 'target'; ' and won ' is added only when a
      // figure follows it.
      return { title: 'CONGRATULATIONS!', parts: money.length ? [`${text} and won `, ...money] : [text] };
    }
  }
}

/** Says in words what the ring shows. */
export function TargetMessage({ teamId, performance }: { teamId: number; performance: Performance }) {
  // The title is missing for 'ahead' and 'abandoned', and then only the sentence is shown.
  const { title, parts } = messageOf(performance);
  return (
    <View style={styles.area}>
      {performance.target === 'won' ? <Confetti /> : null}
      {title ? (
        <CardText
          id={ids.btsLeaderboardInfoTitle(teamId)}
          weight="bold"
          size={17}
          color={performance.target === 'missed' ? colors.textRedDarker5 : colors.textGreenDraker1}
        >
          {title}
        </CardText>
      ) : null}
      <CardText
        {...setTestIdPlatform(ids.btsLeaderboardInfoContent(teamId), parts.join('').trim())}
        size={13}
        color={colors.textGrayDarker4}
        style={styles.text}
      >
        {parts.map((part, at) => (
          <CardText
            key={part}
            weight={at % 2 ? 'bold' : 'regular'}
            color={at % 2 ? colors.textGrayDarker8 : undefined}
          >
            {part}
          </CardText>
        ))}
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignSelf: 'stretch', alignItems: 'center', gap: 6, paddingVertical: 12 },
  text: { lineHeight: 19, textAlign: 'center' },
});
