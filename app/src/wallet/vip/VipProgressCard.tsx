/*
 * Draws a row with the crown ring on the left, a title line and a description beside it, and an
 * optional icon at the end. The title line can carry a rupee amount, and a centred line can stand
 * above the row. It keeps no state and reads no store: the caller works out the percent, the
 * membership and the wording and passes them in.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { Title, type TitleProps } from '@/ui/text/Title';
import { base, radius, spacing } from '@/ui/theme/DesignTokens';
import { VipCrownProgress } from './VipCrownProgress';
import { VipGround } from './VipGround';

type Props = {
  /** A line above the card. */
  onlyVipJoin?: string;
  /**
   * An element is allowed as well as text, but then the test id gets an empty label, since labelOf
   * passes on plain strings alone.
   */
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
  /**
   * Defaults to 64, like the box in styles.ring. That box does not follow this number, so another
   * size needs its width and height in styleOverRide too.
   */
  vipCircularProgressSize?: number;
  vipCircularProgressImgSize?: number;
  /**
   * Lands on the ring, not on the card; vipContStyles is for the card and vipRightConStyles for
   * the column of texts.
   */
  styleOverRide?: StyleProp<ViewStyle>;
  vipContStyles?: StyleProp<ViewStyle>;
  vipRightConStyles?: StyleProp<ViewStyle>;
};

const ids = TestIds.VipExclusive;
const labelOf = (text: ReactNode) => (typeof text === 'string' ? text : '');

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
          styleProps={styles.above}
        />
      ) : null}
      <View style={[styles.card, radius.radius.x2, spacing.px.x4, spacing.pyh.x3, vipContStyles]}>
        <VipGround />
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

/**
 * The hidden overflow cuts off what reaches past the rounded corners. The texts take the width
 * that the ring leaves, which pushes the icon to the right end, and the wrap lets the amount drop
 * below a long title.
 */
const styles = StyleSheet.create({
  above: { textAlign: 'center', marginBottom: 6 },
  card: { flexDirection: 'row', alignItems: 'center', marginTop: 4, overflow: 'hidden' },
  ring: { width: 64, height: 64 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap', marginBottom: 2 },
});
