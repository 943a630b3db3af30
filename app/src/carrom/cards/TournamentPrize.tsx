/*
 * Writes what a tournament pays out: a sum of money, goods with an optional picture, or both
 * joined by a plus sign, and then the number of winners. It returns a fragment, so the lines take
 * their spacing from the card top around them.
 */
import { StyleSheet, View } from 'react-native';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { CarromTournament } from '@/core/records/carrom';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { Title } from '../look/Title';

const ids = TestIds.Carrom;
const { base } = CarromDesignTokens;

/** Money, goods or both; a tournament that names no money is for practice. */
export function TournamentPrize({
  item: { totalPrizePool, wgText, wgImgUrl, noOfwinners },
}: {
  item: CarromTournament;
}) {
  // No money line is shown for 0 or for a missing pool, but the two differ further down: only a
  // pool that is undefined brings up the Practice Tournament title, while 0 leaves the goods to
  // stand alone, without the plus. The goods hang on their text; a picture url without wgText
  // shows nothing.
  const money = totalPrizePool ? formatPrizeMoneyInCrores(totalPrizePool) : null;
  return (
    <>
      {money ? (
        <Title
          {...setTestIdPlatform(ids.trnCardTotalPrizePool, money)}
          title={money}
          textType="title24"
          weight="bold"
          numberOfLines={1}
          color={base.light0}
        />
      ) : null}
      {totalPrizePool === undefined ? (
        <Title
          {...setTestIdPlatform(ids.trnCardName, 'Practice Tournament')}
          title={'Practice\nTournament'}
          textType="title20"
          weight="bold"
          color={base.light0}
          styleProps={styles.centred}
        />
      ) : null}
      {wgText ? (
        <View style={styles.row}>
          {money ? <Title title="+" textType="title12" color={base.light0} /> : null}
          {wgImgUrl ? <Picture uri={wgImgUrl} contentFit="contain" style={styles.goods} /> : null}
          <Title
            {...setTestIdPlatform(ids.trnCardTotalPrizePool, wgText)}
            title={wgText}
            textType="title12"
            color={base.light0}
          />
        </View>
      ) : null}
      {noOfwinners ? (
        <Title title={`Winners ${noOfwinners}`} textType="title12" color={base.secondary900} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  goods: { width: 20, height: 20 },
});
