/*
 * Draws a player's carrom record: two columns for games played and wins, with the win rate under
 * them. Both columns come from one list, so they share their layout and differ by icon, count and
 * test ids. Every figure may be missing, because the stats are partial; the rest of the layout is
 * still drawn then.
 */
import { StyleSheet, View } from 'react-native';
import { Trophy } from '@/components/Commons/Trophy';
import type { CarromProfile } from '@/core/records/carrom';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { Mark } from '../look/marks';
import { Title } from '../look/Title';

const ids = TestIds.Carrom;
const { base } = CarromDesignTokens;

export function PlayerHistory({ stats }: { stats: Partial<CarromProfile['stats']> }) {
  const { totalMatchPlayed, totalMatchWon, winPerc } = stats;
  // Keeps "undefined%" off the screen: a winPerc of 40 gives "40%" and 0 gives "0%", while
  // undefined leaves the text empty.
  const rate = winPerc === undefined ? '' : `${winPerc}%`;
  // The order within testIds matters, since the render below takes them apart by position: icon,
  // count, title. The title is also the React key, so two columns can't share one. From the second
  // column on, a line on the left divides it from its neighbour.
  const columns = [
    {
      title: 'Games Played',
      count: totalMatchPlayed,
      icon: <Mark name="board" size={44} />,
      testIds: [ids.coinsImg, ids.gamesPlayedCount, ids.gamesPlayed],
    },
    {
      title: 'Wins',
      count: totalMatchWon,
      icon: <Trophy width={38} />,
      testIds: [ids.cupImg, ids.gamesWinsCount, ids.wins],
    },
  ];
  return (
    <View style={styles.page}>
      <View style={styles.columns}>
        {columns.map(({ title, count, icon, testIds: [iconId, countId, titleId] }, at) => (
          <View key={title} style={[styles.column, at > 0 && styles.ruled]}>
            <View {...setTestIdPlatform(iconId)}>{icon}</View>
            <Title
              {...setTestIdPlatform(countId, `${count ?? ''}`)}
              title={count}
              textType="title24"
              weight="bold"
              color={base.light0}
            />
            <Title
              {...setTestIdPlatform(titleId, title)}
              title={title}
              textType="title12"
              color={base.secondary750}
            />
          </View>
        ))}
      </View>
      <View style={styles.rate}>
        <Title
          {...setTestIdPlatform(ids.winRateLabel, 'Win Rate:')}
          title="Win Rate: "
          textType="title14"
          color={base.secondary900}
        />
        <Title
          {...setTestIdPlatform(ids.winRate(winPerc ?? ''), rate)}
          title={rate}
          textType="title14"
          weight="bold"
          color={base.primary670}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 22 },
  columns: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', gap: 6 },
  ruled: { borderLeftWidth: 1, borderLeftColor: '#2b5a8a' },
  rate: { flexDirection: 'row', justifyContent: 'center' },
});
