/*
 * Draws the header with the back button and title, and under them a banner that folds away. It
 * only reads `fold`, which its owner animates; colour, height and opacity all derive from that one
 * value and so stay in step. The row with the button keeps its height throughout.
 */
import { Animated, StatusBar, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Circle, Path } from 'react-native-svg';
import { Constants, Messages } from '@/core/challenges/ChallengerConstants';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { headerHeight } from '@/ui/theme/headerHeight';
import { ChallengerColors as colors } from '../ChallengerColors';

const ids = TestIds.CHALLENGER;
/**
 * Height of the open banner, which leaves room for the trophy's 96.
 */
const BANNER = 108;
/**
 * Open, half folded and folded. Each interpolation below needs one output for each of these.
 */
const steps = [0, Constants.headerHeight / 2, Constants.headerHeight];

function Trophy() {
  return (
    <Svg width={104} height={96} viewBox="0 0 104 96">
      <Circle cx={54} cy={46} r={42} fill="#ffffff" fillOpacity={0.1} />
      <Path d="M32 14h40v22a20 20 0 0 1-40 0Z" fill="#ffc600" />
      <Path
        d="M32 20H20c0 14 5 21 14 22M72 20h12c0 14-5 21-14 22"
        fill="none"
        stroke="#ffc600"
        strokeWidth={5}
      />
      <Path d="M48 55h8v13h-8ZM38 68h28v9H38Z" fill="#e0a800" />
      <Path d="m52 21 3.6 7.4 8 1.1-5.8 5.6 1.4 8-7.2-3.8-7.2 3.8 1.4-8-5.8-5.6 8-1.1Z" fill="#fff2c7" />
      <Path
        d="m14 62 3 6 6 3-6 3-3 6-3-6-6-3 6-3Zm76-56 2.5 5 5 2.5-5 2.5-2.5 5-2.5-5-5-2.5 5-2.5Z"
        fill="#ffe17a"
      />
    </Svg>
  );
}

/** Title and banner of the challenges. The banner folds as `fold` goes from 0 to 200. */
export function HeaderBar({ fold }: { fold: Animated.Value }) {
  // The inset becomes padding, so the header's colour also lies behind the status bar while the
  // title stays clear of it.
  const { top } = useSafeAreaInsets();
  // The first two outputs are equal, so the colour holds through the first half of the fold and
  // shifts only in the second.
  const backgroundColor = fold.interpolate({
    inputRange: steps,
    outputRange: ['hsl(350,78%,44%)', 'hsl(350,78%,44%)', 'hsl(4,81%,48%)'],
    extrapolate: 'clamp',
  });
  // Halfway the banner is 54 high, and half as opaque. Clamping keeps the height from falling
  // below 0 should `fold` run past the last step.
  const height = fold.interpolate({
    inputRange: steps,
    outputRange: [BANNER, BANNER / 2, 0],
    extrapolate: 'clamp',
  });
  const opacity = fold.interpolate({ inputRange: steps, outputRange: [1, 0.5, 0], extrapolate: 'clamp' });
  return (
    <Animated.View style={{ backgroundColor, paddingTop: top }}>
      <StatusBar barStyle="light-content" />
      <View style={styles.bar}>
        <TouchableOpacity
          {...setTestIdPlatform(ids.BACK_BUTTON)}
          role="button"
          hitSlop={12}
          onPress={() => NavigationService.goBack()}
        >
          <Icon name="arrow-back" size={22} color={colors.light0} />
        </TouchableOpacity>
        <CardText id={ids.HEADER_TITLE} weight="bold" size={16} color={colors.light0}>
          {Messages.challenges}
        </CardText>
      </View>
      <Animated.View style={[styles.banner, { height, opacity }]}>
        <View style={styles.words}>
          <CardText id={ids.HEADER_DESC} size={15} color={colors.light0}>
            {Messages.completeChallengesAndEarn}
          </CardText>
          <CardText weight="bold" size={20} color={colors.light0}>
            {Messages.amazingRewards}
          </CardText>
        </View>
        <Trophy />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The banner's `overflow` cuts off the words and the trophy as it shrinks; without it they would
 * hang over what stands below.
 */
const styles = StyleSheet.create({
  bar: { height: headerHeight, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 15 },
  banner: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden', paddingHorizontal: 16 },
  words: { flex: 1, gap: 2 },
});
