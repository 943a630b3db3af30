/*
 * Lays out the events of two teams in columns on either side of a dashed line. For each event a
 * row shows the minute, a mark, a name and, where there is one, a second line of detail. The
 * caller names the ground it is drawn on, which selects the text colours and the tint of the line.
 */
import { StyleSheet, View } from 'react-native';
import { EventStringGenerator } from '@/core/helpers/FootballEvents';
import type { FootballEvent, TeamsBoard } from '@/core/records/scores';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { EventMark } from './EventMark';

const ids = TestIds.ScoreBoard;
/**
 * `Ground` is taken from these keys, so another ground needs just an entry here to be accepted by
 * the type.
 */
const inks = {
  pitch: { minute: colors.textWhite, name: colors.textWhite, more: colors.textYellow },
  paper: { minute: colors.textGray, name: colors.textGrayDarker7, more: colors.textGray },
} as const;
type Ground = keyof typeof inks;

/** Of a substitution the one who comes on has the first line. */
const linesOf = (event: FootballEvent) =>
  event.eventType === 'SUBSTITUTION'
    ? [event.substituteDname, `Out: ${event.playerDName}`]
    : [event.playerDName, EventStringGenerator(event)];

/**
 * `??` passes over null and undefined alone: an empty `eventTimeline` counts as an answer, and
 * `allEvents` isn't consulted.
 */
export const eventsOf = ({
  eventTimeline,
  allEvents,
}: TeamsBoard['teams'][number]): readonly FootballEvent[] => eventTimeline ?? allEvents ?? [];

function EventRow({ event, on }: { event: FootballEvent; on: Ground }) {
  const { playerId, minute, eventType } = event;
  // For a substitution the pair is the player coming on and "Out: " with the one going off; for
  // other events the generated text comes second, and an empty one draws no second line.
  const [name, more] = linesOf(event);
  const ink = inks[on];
  // Without a minute the cell stays empty but keeps its width of 28, so marks and names remain
  // aligned. Minute 0 is shown as 0'.
  return (
    <View style={styles.row}>
      <CardText id={ids.minutes(playerId)} size={12} weight="bold" color={ink.minute} style={styles.minute}>
        {minute === undefined ? '' : `${minute}'`}
      </CardText>
      <EventMark type={eventType} testID={ids.eventTypeImage(playerId)} />
      <View style={styles.text}>
        <CardText id={ids.playerNameId(playerId)} size={12} weight="bold" color={ink.name} lines={2}>
          {name}
        </CardText>
        {more ? (
          <CardText id={ids.eventTypeName(playerId)} size={11} color={ink.more} lines={2}>
            {more}
          </CardText>
        ) : null}
      </View>
    </View>
  );
}

/** What has happened in a football match: the first team's events on the left, the second's on the right. */
export function FootballTimeline({ board, on }: { board: TeamsBoard | undefined; on: Ground }) {
  // With no board or team the column is still rendered, just empty; its `flex: 1` holds the line
  // in the middle. The inner `index` counts events and hides the outer one, which picks the team.
  const column = (index: number) => {
    const team = board?.teams[index];
    return (
      <View style={styles.column}>
        {(team ? eventsOf(team) : []).map((event, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a player may score twice in the same minute
          <EventRow key={index} event={event} on={on} />
        ))}
      </View>
    );
  };
  // The board's order decides the sides: entry 0 goes left and entry 1 right.
  return (
    <View style={styles.timeline}>
      {column(0)}
      <View style={styles.line}>
        <View style={[styles.dashes, on === 'pitch' && styles.light]} />
      </View>
      {column(1)}
    </View>
  );
}

/**
 * The box with the dashed border is 4 wide inside a strip of 1 that hides the overflow, so its
 * left border is what remains visible.
 */
const styles = StyleSheet.create({
  timeline: { flexGrow: 1, flexDirection: 'row' },
  column: { flex: 1, gap: 10, paddingHorizontal: 6, paddingVertical: 10 },
  row: { flexDirection: 'row', gap: 5 },
  minute: { width: 28, textAlign: 'right' },
  text: { flex: 1 },
  // A phone draws dashes only around a whole box: one side of it shows.
  line: { width: 1, overflow: 'hidden' },
  dashes: {
    flex: 1,
    width: 4,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.borderGrayLighter4,
  },
  light: { borderColor: colors.opaquebgLighter6 },
});
