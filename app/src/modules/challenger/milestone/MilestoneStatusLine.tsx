/*
 * Turns the state and times of a milestone into one line. The time that matters goes to
 * useTimerString, and its countdown goes with the milestone to statusLine, which answers with the
 * words, the colour and whether a clock or a date belongs there. What is left to do here is to
 * format the date, pick the test id and pass touches on the clock up through onClock.
 */
import dayjs from 'dayjs';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { type listType, milestoneStatus } from '@/core/challenges/challengerEnums';
import type { Milestone } from '@/core/challenges/Milestone';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { ChallengerColors as colors } from '../ChallengerColors';
import { statusLine } from './statusLine';
import { useTimerString } from './useTimerString';

const ids = TestIds.CHALLENGER;

type MilestoneStatusLineProps = {
  milestone: Milestone;
  index: number;
  list: listType;
  length: number;
  onClock: () => void;
};

/** The time that is left, or how it ended. */
export function MilestoneStatusLine({ milestone, index, list, length, onClock }: MilestoneStatusLineProps) {
  const { id, status, openAt, expiry, completedAt } = milestone;
  const time = status === milestoneStatus.UPCOMING ? openAt : expiry;
  // The index counts from 0 and the position from 1, so index 1 of 3 is spoken of as challenge 2.
  // The hook has to stay above the early return, as React needs the same hooks in each render.
  const countdown = useTimerString(time, index + 1, length, status);
  const line = statusLine(milestone, { position: index + 1, length, list, countdown });
  if (!line) return null;
  // The date appears when the line asks for one and completedAt is there. Otherwise the " . " that
  // would lead to it is taken out of the text, so "Done . " would become "Done".
  const date = line.hasDate && completedAt ? dayjs(completedAt).format('MMM D') : null;
  // Its full stop leads to the date.
  const text = date ? line.text : line.text.replace(' . ', '');
  const testId = line.isResult ? ids.MILESTONE_COMPLETED_NUMBER(id) : ids.MILESTONE_NUMBER(id);
  return (
    <View style={styles.line}>
      {line.hasClock ? (
        <TouchableOpacity {...setTestIdPlatform(ids.EXTENDED_Time_ICON(id))} hitSlop={10} onPress={onClock}>
          <Icon name="time" size={14} color={colors.warning55} />
        </TouchableOpacity>
      ) : null}
      <CardText id={testId} weight="medium" size={12} color={line.color} style={styles.digits}>
        {text}
      </CardText>
      {date ? (
        <CardText weight="medium" size={12} color={colors.dark450}>
          {date}
        </CardText>
      ) : null}
    </View>
  );
}

/**
 * Digits of equal width keep the line from shifting as the countdown changes.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  digits: { fontVariant: ['tabular-nums'] },
});
