/*
 * Pages sideways through related leaderboards, one strip at a time between two arrows. The scroll
 * position is the source of truth: an arrow only scrolls the pager, and the scroll events then set
 * the index, just as they do after a swipe. The index in turn decides which arrow is at its end
 * and where the next press goes. The item width, the scroll target and the index all rest on the
 * one WIDTH, so they have to change together.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { AssociatedLB } from '@/core/records/leaderboards';
import { Picture } from '@/ui/common/Picture';
import { whenScrolled } from '@/ui/common/whenScrolled';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { Trophy } from '../../Commons/Trophy';
import { schemes } from './PrizeGround';
import { period } from './period';

const ARROW = 32;
/**
 * What the two arrows leave free: on a window 360 wide, 360 - 2 * 32 = 296. It is worked out once,
 * when the module loads, and doesn't follow a later change of the window.
 */
const WIDTH = windowSize.width - 2 * ARROW;
const { upcomingLb, upcomingLbLeft, upcomingLbRight } = TestIds.Bonanza;

/**
 * A leaderboard with a url is drawn as that picture alone. Otherwise the strip is built from a
 * tag, the name with its period and, unless totalPrize is missing or zero, a trophy and a ribbon
 * in the colour of the scheme.
 */
function Strip({ lb, isBlue }: { lb: AssociatedLB; isBlue: boolean }) {
  if (lb.url) return <Picture uri={lb.url} contentFit="cover" style={styles.picture} />;
  return (
    <>
      <View style={styles.tag}>
        <CardText weight="medium" size={9} color={colors.textWhite} style={styles.centred}>
          {'Upcoming\nLeaderboard'}
        </CardText>
      </View>
      <View style={styles.name}>
        <CardText weight="bold" size={12} lines={1}>
          {lb.lbName}
        </CardText>
        <CardText size={9} color={colors.textGrayDarker2} lines={1}>
          {period(lb.fromDate, lb.toDate)}
        </CardText>
      </View>
      {lb.totalPrize ? (
        <>
          <Trophy width={18} />
          <View style={[styles.ribbon, { backgroundColor: (isBlue ? schemes.blue : schemes.red).from }]}>
            <CardText weight="bold" size={11} color={colors.textWhite}>
              {`WIN ${formatPrizeMoneyInCrores(lb.totalPrize)}`}
            </CardText>
          </View>
        </>
      ) : null}
    </>
  );
}

type ArrowProps = { sign: '<' | '>'; isEnd: boolean; onPress: () => void };

/**
 * Both directions share one forward icon, turned by 180 degrees for '<'. Being disabled at the end
 * is what keeps turn from being asked for a page below 0 or past the last.
 */
const Arrow = ({ sign, isEnd, onPress }: ArrowProps) => (
  <TouchableOpacity
    {...setTestIdPlatform(sign === '<' ? upcomingLbLeft : upcomingLbRight, sign)}
    role="button"
    disabled={isEnd}
    onPress={onPress}
    style={styles.arrow}
  >
    <Icon
      name="chevron-forward"
      size={18}
      color={isEnd ? colors.textGrayLighter3 : colors.textGrayDarker8}
      style={sign === '<' && styles.turned}
    />
  </TouchableOpacity>
);

type AssociatedLeaderboardsProps = { leaderboards: readonly AssociatedLB[]; isBlue: boolean };

/** The leaderboards that go with the one shown, one at a time. */
export function AssociatedLeaderboards({ leaderboards, isBlue }: AssociatedLeaderboardsProps) {
  const pager = useRef<ScrollView>(null);
  // Rounding changes the index halfway between two pages: with a WIDTH of 296, x = 140 gives 0.47
  // and stays at 0, while x = 150 gives 0.51 and becomes 1.
  const [index, setIndex] = useState(0);
  // Leaves the index alone until the scroll events report it. A second press before the halfway
  // point therefore aims at the same page again and doesn't skip one.
  const turn = (to: number) => pager.current?.scrollTo({ x: to * WIDTH, animated: true });
  // With a single leaderboard, index 0 is the first and the last at once, so both arrows are
  // disabled.
  return (
    <View style={styles.row}>
      <Arrow sign="<" isEnd={index === 0} onPress={() => turn(index - 1)} />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={whenScrolled((x) => setIndex(Math.round(x / WIDTH)))}
      >
        {leaderboards.map((lb, at) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: they never change places, and two may have one name
            key={at}
            {...setTestIdPlatform(upcomingLb, upcomingLb)}
            style={styles.item}
          >
            <Strip lb={lb} isBlue={isBlue} />
          </View>
        ))}
      </ScrollView>
      <Arrow sign=">" isEnd={index === leaderboards.length - 1} onPress={() => turn(index + 1)} />
    </View>
  );
}

/**
 * Each item is exactly WIDTH wide, the space between the arrows, because pagingEnabled stops at
 * multiples of the ScrollView's own width. A gap or margin between items would make the pages
 * drift.
 */
const styles = StyleSheet.create({
  row: { height: 46, flexDirection: 'row', backgroundColor: colors.bgYellowLigher5 },
  arrow: { width: ARROW, alignItems: 'center', justifyContent: 'center' },
  turned: { transform: [{ rotate: '180deg' }] },
  item: { width: WIDTH, height: 46, flexDirection: 'row', alignItems: 'center', gap: 6 },
  picture: { width: WIDTH, height: 46 },
  tag: { borderRadius: 4, paddingHorizontal: 6, paddingVertical: 3, backgroundColor: colors.bgGraydarker4v1 },
  centred: { textAlign: 'center' },
  name: { flex: 1 },
  ribbon: { paddingHorizontal: 6, paddingVertical: 4, borderRadius: 4 },
});
