/*
 * Draws how far a milestone has come, as a bar with a line of words below it. Without a streak the
 * whole bar is Today; with one, each day gets a piece and Today fills the piece of the running
 * day. Today in turn draws one segment for each event, or a track filled by percent. StreakLine
 * holds the only state, whether its hint is open, and shows either the day's count or word of a
 * reset.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Messages } from '@/core/challenges/ChallengerConstants';
import { qualificatnCriteriaType, streakStatus } from '@/core/challenges/challengerEnums';
import type { Milestone } from '@/core/challenges/Milestone';
import { roundToTwoDecimal } from '@/core/helpers/money';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { ChallengerColors as colors } from '../ChallengerColors';
import { HintBubble } from './HintBubble';
import { useHint } from './useHint';

const ids = TestIds.CHALLENGER;

/** From 0 to 100. The service may count further than what was asked for. */
export const sumPercent = ({ completed, total }: Milestone['progress']) =>
  total > 0 ? Math.min(Math.max((completed / total) * 100, 0), 100) : 0;

/**
 * The test id goes on done segments only, so counting the elements with that id gives the number
 * of events done.
 */
const Segment = ({ isDone, id }: { isDone: boolean; id?: string }) => (
  <View
    {...(isDone && id ? setTestIdPlatform(id) : undefined)}
    style={[styles.segment, { backgroundColor: isDone ? colors.secondary0 : colors.dark800 }]}
  />
);

/** "3/5 completed", or nothing where there is no goal. */
const doneOf = ({ completed, total }: Partial<Milestone['progress']>) =>
  total === undefined ? '' : `${roundToTwoDecimal(completed)}/${total} completed`;

/**
 * A segment is done while its index is below `done`: with a count of 5 and 3 done, indexes 0 to 2
 * are filled. A `done` above the count fills them all, and a negative count draws none.
 */
const segments = (count: number, done: number, id?: string) =>
  Array.from({ length: Math.max(count, 0) }, (_, at) => `segment-${at}`).map((key, at) => (
    <Segment key={key} isDone={at < done} id={id} />
  ));

/** With more segments, only the gaps would be left of them beside a button. */
const MOST_SEGMENTS = 30;

/**
 * What counts today: events one by one, or an amount. More events than one can tell apart are shown like an
 * amount.
 */
function Today({ milestone }: { milestone: Milestone }) {
  const { id, progress, streak, qualifyCriteriaType } = milestone;
  const isByEvent = qualifyCriteriaType === qualificatnCriteriaType.EVENT_OCCURANCE;
  // All days count against the limit, since they share one width: 3 events over 7 days make 21 and
  // get segments, 5 over 7 make 35 and get the track. Without a streak, or with 0 days, the factor
  // is 1.
  if (isByEvent && progress.total * (streak?.totalDays || 1) <= MOST_SEGMENTS) {
    return (
      <View style={styles.bar}>
        {segments(progress.total, progress.completed, ids.EVENTS_COMPLETED_BAR(id))}
      </View>
    );
  }
  // Events too many for segments pass through here to the track; a type that is neither events nor
  // an amount draws no bar.
  if (!isByEvent && qualifyCriteriaType !== qualificatnCriteriaType.SUM_OF_AMNT) return null;
  return (
    <View style={styles.track}>
      <View style={[styles.filled, { width: `${sumPercent(progress)}%` }]} />
    </View>
  );
}

function StreakLine({ milestone, isSingle }: { milestone: Milestone; isSingle: boolean }) {
  const [isExplained, explain] = useHint();
  const { id, streak, progress } = milestone;
  // The hook stands above this return because React needs the same hooks on each render.
  if (!streak) return null;
  return (
    <View style={styles.streak}>
      <CardText
        id={ids.STREAK_TAG(id)}
        weight="medium"
        size={10}
        color={colors.primary380}
        style={styles.tag}
      >
        Streak
      </CardText>
      {streak.status === streakStatus.Streak_Broken ? (
        <>
          <CardText id={ids.RESET_TEXT(id)} size={11} color={colors.dark450}>
            {Messages.hasBeenReset}
          </CardText>
          <TouchableOpacity {...setTestIdPlatform(ids.STREAK_RESET_ICON(id))} hitSlop={10} onPress={explain}>
            <Icon name="information-circle-outline" size={14} color={colors.dark450} />
          </TouchableOpacity>
        </>
      ) : (
        <CardText size={11} color={colors.dark450}>
          {`Day ${(streak.completedDays ?? 0) + 1} : ${doneOf(progress)}`}
        </CardText>
      )}
      {isExplained ? (
        <HintBubble
          id={ids.STREAK_RESET_TOOLTIP(id)}
          text={Messages.streakResetReason}
          color={colors.dark0}
          isAbove={!isSingle}
        />
      ) : null}
    </View>
  );
}

/** How far the user has come: of a streak, day by day. */
export function ProgressBar({ milestone, isSingle }: { milestone: Milestone; isSingle: boolean }) {
  const { id, streak, progress } = milestone;
  if (!streak) {
    return (
      <View {...setTestIdPlatform(ids.PROGRESS_BAR(id))} style={styles.progress}>
        <Today milestone={milestone} />
        <CardText size={11} color={colors.dark450}>
          {doneOf(progress)}
        </CardText>
      </View>
    );
  }
  // With 7 days and 2 completed: 2 filled segments, today's piece, then 7 - 2 - 1 = 4 empty ones.
  // Once all 7 are completed today's piece is dropped, and the last count of -1 draws nothing. The
  // day segments get no id, so they can't be taken for today's events.
  const { totalDays = 0, completedDays = 0 } = streak;
  return (
    <View {...setTestIdPlatform(ids.PROGRESS_BAR(id))} style={styles.progress}>
      <View style={styles.bar}>
        {segments(completedDays, completedDays)}
        {completedDays < totalDays ? (
          <View style={styles.today}>
            <Today milestone={milestone} />
          </View>
        ) : null}
        {segments(totalDays - completedDays - 1, 0)}
      </View>
      <StreakLine milestone={milestone} isSingle={isSingle} />
    </View>
  );
}

/**
 * Flex shares out the row, so today's piece is 1.4 times as wide as the segment of another day.
 */
const styles = StyleSheet.create({
  progress: { flex: 1, gap: 6 },
  bar: { flexDirection: 'row', gap: 3 },
  today: { flex: 1.4 },
  segment: { flex: 1, height: 5, borderRadius: 3 },
  track: { height: 5, overflow: 'hidden', borderRadius: 3, backgroundColor: colors.dark800 },
  filled: { height: 5, borderRadius: 3, backgroundColor: colors.secondary0 },
  streak: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tag: {
    overflow: 'hidden',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 3,
    backgroundColor: colors.primary930,
  },
});
