/*
 * Shows how one user's total in a series came about, match by match. The rank, name and total are
 * handed in and stand at the top from the start, while the matches are asked for by userId and
 * seriesId. Below the top the reply decides what is seen: a spinner while there is neither reply
 * nor failure, then the table, a line saying that there are no records, or an error with a retry.
 * The wording of three column heads depends on the store's settings for the sport in the reply.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { useAppSelector } from '@/core/store/hooks';
import { ScreenError } from '@/ui/common/ScreenError';
import { useReply } from '@/ui/hooks/useReply';
import { Icon } from '@/ui/icons/Icon';
import { LongList } from '@/ui/list/LongList';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { orDash } from '../../Commons/orDash';
import { colorOfPoints } from '../breakup/LBScoreRow';

type Reply = Awaited<ReturnType<typeof ApiWrapper.Api.getSeriesMatchwiseData>>;
/**
 * The error shape has no contestList, so it must be excluded before the type of one match can be
 * taken from the list.
 */
type SeriesMatchScore = Exclude<Reply, { errorMessage: string }>['contestList'][number];

/**
 * Used both as the height of a line and as the rowHeight given to the list. The two must agree, or
 * the list would reckon with heights that the lines don't have.
 */
const ROW = 42;

type SeriesMatchTableProps = {
  data: { userId: number; rank: number; score: number; loginid: string };
  seriesId: number;
};

const Line = ({ match, serial }: { match: SeriesMatchScore; serial: number }) => (
  <View style={[styles.line, serial % 2 === 1 && styles.blue]}>
    <CardText size={12} style={styles.serial}>
      {serial}
    </CardText>
    <CardText size={12} lines={2} style={styles.wide}>
      {orDash(match.matchName)}
    </CardText>
    <CardText size={12} style={styles.figure}>
      {orDash(match.myScore)}
    </CardText>
    <CardText size={12} style={styles.figure}>
      {orDash(match.expertScore)}
    </CardText>
    <CardText weight="bold" size={12} color={colorOfPoints(match.finalScore)} style={styles.last}>
      {orDash(match.finalScore)}
    </CardText>
  </View>
);

/**
 * A function, because styles is a const declared further down: an array built here at load time
 * would read it too early and throw. The order matches the five head titles, so index 2 and 3 are
 * both figure columns.
 */
const columnStyles = () => [styles.serial, styles.wide, styles.figure, styles.figure, styles.last];

export function SeriesMatchTable({ data, seriesId }: SeriesMatchTableProps) {
  const { userId, rank, score, loginid } = data;
  const {
    reply: breakup,
    failure,
    retry,
  } = useReply(() => ApiWrapper.Api.getSeriesMatchwiseData(userId, seriesId));
  // Stays false until the reply names a sport. The heads aren't drawn before that either, so the
  // labels don't switch before the user's eyes.
  const isInNormalContests = useAppSelector(
    ({ root }) => !!breakup && !!root.seriesLeaderBoards?.[breakup.sportsType]?.isSeriesLBNormalContestActive,
  );
  // With baseRankPercent 10 the middle head reads "10% RANK's POINTS"; a missing percentage gives
  // 0%. The titles also serve as React keys in the head, so they must differ from each other.
  const points = isInNormalContests
    ? ['USER POINTS', `${breakup?.baseRankPercent ?? 0}% RANK's POINTS`, 'FINAL POINTS']
    : ['YOUR POINTS', 'EXPERT POINTS', 'MATCH POINTS'];
  // The order matters, as the styles go by position: the second entry may shrink and the third is
  // aligned to the end. A rank of -1 is shown as red words instead of a number.
  const facts = [
    {
      title: 'RANK',
      value: rank === -1 ? 'Not Eligible' : rank,
      color: rank === -1 ? colors.textRed : undefined,
    },
    { title: 'USER NAME', value: loginid },
    { title: 'TOTAL POINTS', value: score },
  ];
  // A reply with an empty list and no reply at all are different cases: the first shows the line
  // about no records, the second the spinner or the error. The notice at the bottom needs a
  // negative rank as well as a text from the reply.
  return (
    <View style={styles.table}>
      <View style={styles.user}>
        {facts.map(({ title, value, color }, at) => (
          <View key={title} style={[at === 1 && styles.name, at === 2 && styles.atEnd]}>
            <CardText size={10} color={colors.textGrayDarker2}>
              {title}
            </CardText>
            <CardText weight="bold" size={15} color={color} lines={1}>
              {value}
            </CardText>
          </View>
        ))}
      </View>
      {breakup?.contestList.length ? (
        <>
          <View style={styles.head}>
            {['S.NO', 'MATCHES', ...points].map((title, at) => (
              <CardText
                key={title}
                weight="medium"
                size={10}
                color={colors.textGrayDarker4}
                style={columnStyles()[at]}
              >
                {title}
              </CardText>
            ))}
          </View>
          <LongList
            data={breakup.contestList}
            keyExtractor={({ matchId }) => String(matchId)}
            rowHeight={ROW}
            renderItem={({ item, index }) => <Line match={item} serial={index + 1} />}
            style={styles.table}
          />
        </>
      ) : null}
      {breakup && !breakup.contestList.length ? (
        <CardText size={14} style={styles.none}>
          No records found.
        </CardText>
      ) : null}
      {failure ? <ScreenError errorMessage={failure} onPress={retry} isPart /> : null}
      {breakup || failure ? null : (
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.none} />
      )}
      {rank < 0 && breakup?.seriesIneligibleText ? (
        <View style={styles.notice}>
          <Icon name="warning" size={18} color={colors.textRed} />
          <CardText size={12} style={styles.noticeText}>
            {breakup.seriesIneligibleText}
          </CardText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The table style serves the outer view and the list alike; flex lets the list fill what the top,
 * the head and the notice leave over.
 */
const styles = StyleSheet.create({
  table: { flex: 1, backgroundColor: colors.bgWhite },
  user: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, padding: 14 },
  // A long one gives way to the points.
  name: { flexShrink: 1 },
  atEnd: { alignItems: 'flex-end' },
  head: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    backgroundColor: colors.bgTableHeader,
  },
  line: { height: ROW, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  blue: { backgroundColor: colors.bgBlueLighter4 },
  serial: { width: 36 },
  wide: { flex: 2 },
  figure: { flex: 1, textAlign: 'center' },
  last: { flex: 1, textAlign: 'right' },
  none: { marginTop: 40, textAlign: 'center' },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    margin: 12,
    padding: 10,
    borderRadius: 6,
    backgroundColor: colors.bgLeaderboardRowRed,
  },
  noticeText: { flex: 1, lineHeight: 17 },
});
