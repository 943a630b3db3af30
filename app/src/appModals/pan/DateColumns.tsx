/*
 * Lets the user pick a date from three scrolling columns and hands it over when Done is pressed.
 * DateColumns keeps a private draft, shown, which a tap in a column replaces; the new draft then
 * sets what each column marks as chosen and how many days are listed. The caller's date is read
 * once, at the first render, and Cancel reports nothing but the cancelling.
 */
import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { monthAbbreviation } from '@/core/helpers/monthNames';
import { CtaButton } from '@/ui/buttons/CtaButton';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * The length of the year list, with this year counted: in 2024 the ages 0 to 109 give 2024 down to
 * 1915.
 */
const OLDEST = 110;
/**
 * count(3, 1) gives 1, 2, 3. Days start at 1, while months start at 0 as dayjs numbers them.
 */
const count = (length: number, first = 0) => Array.from({ length }, (_, at) => first + at);

type ColumnProps = {
  name: string;
  values: readonly number[];
  chosen: number;
  textOf?: (value: number) => string;
  onChoose: (value: number) => void;
};

function Column({ name, values, chosen, textOf = String, onChoose }: ColumnProps) {
  const list = useRef<ScrollView>(null);
  // Leaves one row visible above the chosen one: day 15 has index 14, so the list scrolls to 13 *
  // 34 = 442. The first row, or a value that is not listed, would give a negative offset and is
  // held at 0. It runs on layout, not on a tap, so the list doesn't jump under the finger.
  const showChosen = () =>
    list.current?.scrollTo({ y: Math.max(0, values.indexOf(chosen) - 1) * ROW, animated: false });
  return (
    <ScrollView
      ref={list}
      onLayout={showChosen}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      style={styles.column}
    >
      {values.map((value) => (
        <TouchableOpacity
          key={value}
          testID={`pan-details-${name}-${value}`}
          role="radio"
          aria-checked={value === chosen}
          onPress={() => onChoose(value)}
          style={[styles.row, value === chosen && styles.chosen]}
        >
          <CardText
            weight={value === chosen ? 'bold' : 'regular'}
            size={14}
            color={value === chosen ? colors.textWhite : colors.textGrayDarker7}
          >
            {textOf(value)}
          </CardText>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

type DateColumnsProps = { date: Date; onDone: (date: Date) => void; onCancel: () => void };

/** Day, month and year side by side: the same on every phone, and quick for a year long ago. */
export function DateColumns({ date, onDone, onCancel }: DateColumnsProps) {
  // Setters of dayjs return a new date, so the draft is replaced, not altered. A day that the new
  // month lacks becomes its last: 31 January with February chosen in 2023 gives the 28th.
  const [shown, setShown] = useState(() => dayjs(date).startOf('day'));
  const thisYear = dayjs().year();
  return (
    <View style={styles.box}>
      <View style={styles.columns}>
        <Column
          name="day"
          values={count(shown.daysInMonth(), 1)}
          chosen={shown.date()}
          onChoose={(day) => setShown(shown.date(day))}
        />
        <Column
          name="month"
          values={count(12)}
          chosen={shown.month()}
          textOf={(month) => monthAbbreviation(new Date(2000, month))}
          onChoose={(month) => setShown(shown.month(month))}
        />
        <Column
          name="year"
          values={count(OLDEST).map((age) => thisYear - age)}
          chosen={shown.year()}
          onChoose={(year) => setShown(shown.year(year))}
        />
      </View>
      <View style={styles.buttons}>
        <CtaButton
          type="linkTxt"
          size="md"
          text="Cancel"
          testID="pan-details-date-cancel"
          onPress={onCancel}
        />
        <CtaButton
          type="linkTxt"
          size="md"
          text="Done"
          testID="pan-details-date-done"
          onPress={() => onDone(shown.toDate())}
        />
      </View>
    </View>
  );
}

/**
 * Row height and scroll step in one: showChosen lands between rows if the two differ.
 */
const ROW = 34;

const styles = StyleSheet.create({
  box: {
    marginTop: 6,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.pcInputBorder,
    backgroundColor: colors.bgWhite,
  },
  columns: { flexDirection: 'row', height: ROW * 4.5, padding: 6, gap: 6 },
  column: { flex: 1 },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  chosen: { backgroundColor: colors.bgBlueDarker1 },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter8,
  },
});
