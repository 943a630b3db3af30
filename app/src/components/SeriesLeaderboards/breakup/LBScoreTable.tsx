/*
 * Sets a user's rank, name and total over a table of their matches, and opens the dialogs that
 * explain the figures. One reply feeds it all: its `scoringDetails` decide the columns, which
 * header and rows share, and go along to both dialogs. The dialogs aren't drawn here but queued
 * through the store by type, with their props as `viewProps`. The question mark explains the
 * total, and a press on a row explains that match.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import type { LBScoreBreakup } from '@/core/records/leaderboards';
import { useAppDispatch } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { LongList } from '@/ui/list/LongList';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { orDash } from '../../Commons/orDash';
import { LBScoreRow, SCORE_ROW } from './LBScoreRow';
import { type LBMatchScore, scoreColumns } from './scoringLabels';

type FactProps = {
  title: string;
  children: ReactNode;
  /**
   * Stands to the right of the value, on the same line.
   */
  beside?: ReactNode;
  /** Gives way to the others. */
  isLong?: boolean;
};

/**
 * `isLong` lets the fact shrink, so that a long name is cut to its one line and doesn't push the
 * points out of the row. The name's own text needs the same style, because it lies in a further
 * row and React Native doesn't shrink items by default.
 */
function Fact({ title, children, beside, isLong }: FactProps) {
  return (
    <View style={[styles.fact, isLong && styles.long]}>
      <CardText size={10} color={colors.textGrayDarker2}>
        {title}
      </CardText>
      <View style={styles.value}>
        {children}
        {beside}
      </View>
    </View>
  );
}

export function LBScoreTable({ data }: { data: LBScoreBreakup }) {
  // The defaults keep `scoreColumns` and the length test below working for a reply without
  // matches. They stand in for undefined, not for null.
  const { rank, userName, totalPoints, matchScores = [], scoringDetails = {} } = data;
  const dispatch = useAppDispatch();
  const columns = scoreColumns(scoringDetails);
  const explainTotal = () =>
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.FormulaInfo,
        priority: ModalPriority.HIGH,
        viewProps: { scoringDetails },
      }),
    );
  // Takes the pressed row's score along, so that the dialog can set its figures under the formula;
  // `explainTotal` has only the formula to give.
  const explainMatch = (score: LBMatchScore) =>
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.MatchPointsInfo,
        priority: ModalPriority.HIGH,
        viewProps: { scoringDetails, score },
      }),
    );
  // A rank of -1 marks a user who isn't eligible. The table needs both matches and scoring
  // details, and it asks `data.scoringDetails` because the local `{}` would pass the test even
  // when the reply has none.
  return (
    <View style={styles.table}>
      <View style={styles.user}>
        <Fact title="RANK ">
          <CardText weight="bold" size={15} color={rank === -1 ? colors.textRed : colors.textGrayDarker8}>
            {rank === -1 ? 'Not Eligible' : orDash(rank)}
          </CardText>
        </Fact>
        <Fact title="USER NAME " isLong>
          <CardText weight="bold" size={15} lines={1} style={styles.long}>
            {orDash(userName)}
          </CardText>
        </Fact>
        <Fact
          title="LEADERBOARD POINTS"
          beside={
            <TouchableOpacity
              {...setTestIdPlatform('lbPointsInfo', 'How the points are counted')}
              role="button"
              aria-label="How the points are counted"
              hitSlop={12}
              onPress={explainTotal}
              style={styles.question}
            >
              <CardText weight="bold" size={11} color={colors.textWhite}>
                ?
              </CardText>
            </TouchableOpacity>
          }
        >
          <CardText weight="bold" size={15}>
            {orDash(totalPoints)}
          </CardText>
        </Fact>
      </View>
      {matchScores.length && data.scoringDetails ? (
        <>
          <View style={styles.head}>
            {columns.map(({ title, isWide }) => (
              <CardText
                key={title}
                weight="bold"
                size={10}
                color={colors.textGrayDarker4}
                style={isWide ? styles.wide : styles.narrow}
              >
                {title}
              </CardText>
            ))}
            <View style={styles.end} />
          </View>
          <LongList
            data={matchScores}
            keyExtractor={({ matchId }) => String(matchId)}
            rowHeight={SCORE_ROW}
            renderItem={({ item, index }) => (
              <LBScoreRow
                item={item}
                serial={index + 1}
                columns={columns}
                onPress={() => explainMatch(item)}
              />
            )}
            style={styles.table}
          />
        </>
      ) : null}
    </View>
  );
}

/**
 * `narrow`, `wide` and the head's side padding repeat those of `LBScoreRow`, and `end` is as wide
 * as the row's arrow of 16. If only one side changes, the titles no longer stand over their cells.
 */
const styles = StyleSheet.create({
  table: { flex: 1 },
  user: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    padding: 14,
    backgroundColor: colors.bgWhite,
  },
  fact: { gap: 4 },
  long: { flexShrink: 1 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  question: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: colors.bgBlueDarker1,
  },
  head: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    backgroundColor: colors.bgTableHeader,
  },
  narrow: { flex: 1, paddingHorizontal: 3, textAlign: 'center' },
  wide: { flex: 1.7 },
  end: { width: 16 },
});
