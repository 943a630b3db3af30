import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { Title, type TitleProps } from '@/ui/text/Title';
import { base, radius, spacing } from '@/ui/theme/DesignTokens';
import { VipCrownProgress } from './VipCrownProgress';

type Props = {
  /** A line above the card. */
  onlyVipJoin?: string;
  title?: ReactNode;
  /** Rupees after the title; 0 hides them. */
  toPlayAmount?: number;
  descText?: string;
  /** Percent of the ring. */
  fill?: number;
  isVip?: boolean;
  titleSize?: TitleProps['textType'];
  descTextSize?: TitleProps['textType'];
  descTextColor?: string;
  /** At the right end, for a card that leads somewhere. */
  iconName?: IconName;
  vipCircularProgressSize?: number;
  vipCircularProgressImgSize?: number;
  styleOverRide?: StyleProp<ViewStyle>;
  vipContStyles?: StyleProp<ViewStyle>;
  vipRightConStyles?: StyleProp<ViewStyle>;
};

const ids = TestIds.VipExclusive;
const labelOf = (text: ReactNode) => (typeof text === 'string' ? text : '');

function Ground() {
  return (
    <View style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="0 0 360 84" preserveAspectRatio="xMaxYMin slice">
        <Defs>
          <LinearGradient id="vip-ground" x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor="#2b2417" />
            <Stop offset="0.55" stopColor="#3b2f1a" />
            <Stop offset="1" stopColor="#1f1b14" />
          </LinearGradient>
        </Defs>
        <Rect width="360" height="84" fill="url(#vip-ground)" />
        <Path d="M222 84 270 0h30l-48 84ZM292 84 340 0h14l-48 84Z" fill="#ffd877" fillOpacity={0.07} />
      </Svg>
    </View>
  );
}

/** How far the user is from the VIP club, or until when they belong to it. */
export function VipProgressCard({
  onlyVipJoin,
  title,
  toPlayAmount = 0,
  descText,
  fill,
  isVip,
  titleSize = 'title24',
  descTextSize = 'title12',
  descTextColor = base.dark270,
  iconName,
  vipCircularProgressSize = 64,
  vipCircularProgressImgSize = 32,
  styleOverRide,
  vipContStyles,
  vipRightConStyles,
}: Props) {
  return (
    <View>
      {onlyVipJoin ? (
        <Title
          {...setTestIdPlatform(ids.onlyVipTxt, onlyVipJoin)}
          title={onlyVipJoin}
          textType="title14"
          weight="bold"
          color={base.dark200}
        />
      ) : null}
      <View style={[styles.card, radius.radius.x2, spacing.px.x4, spacing.pyh.x3, vipContStyles]}>
        <Ground />
        <VipCrownProgress
          fill={fill}
          isVip={isVip}
          size={vipCircularProgressSize}
          imgSize={vipCircularProgressImgSize}
          styleOverRide={[styles.ring, styleOverRide]}
        />
        <View style={[styles.texts, spacing.ml.x3, vipRightConStyles]}>
          <View style={styles.line}>
            <Title
              {...setTestIdPlatform(ids.playFor, labelOf(title))}
              title={title}
              textType={titleSize}
              weight="bold"
              color={base.light0}
            />
            {toPlayAmount ? (
              <Title
                {...setTestIdPlatform(ids.playAmt, `${toPlayAmount}`)}
                title={`₹${toPlayAmount}`}
                textType={titleSize}
                weight="bold"
                color={base.yellow570}
              />
            ) : null}
          </View>
          <Title
            {...setTestIdPlatform(ids.playDescTxt, descText)}
            title={descText}
            textType={descTextSize}
            color={descTextColor}
          />
        </View>
        {iconName ? <Icon name={iconName} size={20} color={base.light0} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', marginTop: 4, overflow: 'hidden' },
  ring: { width: 64, height: 64 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap', marginBottom: 2 },
});
