/*
 * Draws the label at the top left of a contest card and settles which one a contest gets.
 * ContestTags tests in a fixed order: private first, then VIP, then the tag text its caller hands
 * in; with none of these it draws nothing. Host and Tag draw two of the outcomes, while the VIP
 * label is built in place on the same base tag style. Host also reads the shared contest place, to
 * tell whether the viewer is the creator.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { VipCrown } from '@/components/Commons/VipCrown';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isEnhancedPrize } from '../../contestFacts';
import { useContestPlace } from '../../contestPlace';

/**
 * The dispStyle that gives a tag its pink ground, red text and the orange bar at its left edge.
 */
const HIGHLIGHTED = 3;

/** Who has made a private contest. */
function Host({ contest }: { contest: ContestRecord }) {
  // The creator's id is made a string before the strict comparison below, which a number would
  // fail. With userId '42' and creatorId 42 the line reads "Hosted by You". Without a creatorLogin
  // the line is left out, even for the creator.
  const { userId } = useContestPlace();
  const { contestId, contestName, creatorLogin, creatorId } = contest;
  return (
    <View style={styles.host}>
      <Svg width={17} height={14} viewBox="0 0 17 14">
        <Path d="M6 0a3 3 0 1 1 0 6 3 3 0 0 1 0-6ZM0 12.4C0 9.4 2.6 7.4 6 7.4s6 2 6 5V14H0Z" fill="#024680" />
        <Path
          d="M11.6.6a2.6 2.6 0 1 1-.3 5.1 4.6 4.6 0 0 0 .3-5.1ZM13.4 14H17v-1.8c0-2.5-1.9-4.2-4.6-4.5 1 1.1 1.4 2.7 1 6.3Z"
          fill="#4a90c4"
        />
      </Svg>
      <View style={styles.names}>
        <CardText
          id={TestIds.PrivateContest.privateContestName(contestId)}
          weight="bold"
          size={11}
          color={colors.textBlue}
          lines={1}
        >
          {contestName}
        </CardText>
        {creatorLogin ? (
          <CardText
            id={TestIds.PrivateContest.privateContestHostInfo(contestId)}
            size={10}
            color={colors.textGrayDarker3}
            lines={1}
          >
            {`Hosted by ${userId === String(creatorId) ? 'You' : creatorLogin}`}
          </CardText>
        ) : null}
      </View>
    </View>
  );
}

function Tag({ contest, text }: { contest: ContestRecord; text: string }) {
  // This and isDark can both hold; highlighted comes later in the style array, so its background
  // wins.
  const isHighlighted = contest.displayAttributes?.dispStyle === HIGHLIGHTED;
  const isDark = !!contest.displayAttributes?.dyw || isEnhancedPrize(contest);
  return (
    <View style={[styles.tag, isDark && styles.dark, isHighlighted && styles.highlighted]}>
      {isHighlighted ? <View style={styles.corner} /> : null}
      <CardText
        id={TestIds.Contests.newContestCardTitle(contest.contestId)}
        weight="medium"
        size={10}
        color={isHighlighted ? colors.textRedDarker5 : colors.textGrayDarker6}
        lines={1}
        style={styles.text}
      >
        {text}
      </CardText>
    </View>
  );
}

/** Above the prize: what kind of contest this is, or whose. */
export function ContestTags({ contest, tag }: { contest: ContestRecord; tag?: string }) {
  if (contest.isPrivate) return <Host contest={contest} />;
  if (contest.vipExclusive) {
    return (
      <View {...setTestIdPlatform(TestIds.Contests.vipExclusiveTag())} style={[styles.tag, styles.vip]}>
        <VipCrown />
        <CardText weight="medium" size={10} color={colors.textWhite} lines={1}>
          VIP Exclusive
        </CardText>
      </View>
    );
  }
  // An empty tag draws nothing, just as a missing one does.
  return tag ? <Tag contest={contest} text={tag} /> : null;
}

/**
 * The corner bar is positioned absolutely, so it takes no part in the row's gap and does not push
 * the text aside.
 */
const styles = StyleSheet.create({
  host: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingLeft: 10,
    paddingTop: 5,
  },
  names: { flexShrink: 1 },
  tag: {
    maxWidth: '100%',
    height: 18,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    borderBottomRightRadius: 8,
    backgroundColor: colors.bgGrayLighter5,
  },
  text: { flexShrink: 1 },
  dark: { backgroundColor: colors.bgGrayLighter4 },
  highlighted: { backgroundColor: colors.bgPink },
  corner: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 3, backgroundColor: colors.bgOrange },
  vip: { backgroundColor: colors.bgGraydarker4v1 },
});
