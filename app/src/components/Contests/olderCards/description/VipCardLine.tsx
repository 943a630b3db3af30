import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { VipCrownProgress } from '@/wallet/vip/VipCrownProgress';

type VipCardLineProps = {
  vipDesc: ReactNode;
  /** In percent. */
  fill: number;
  isVip: boolean;
  /** The ring's width. */
  border?: number;
  /** Tells the lines of a list apart. */
  id?: number;
  style?: StyleProp<ViewStyle>;
};

/** How far the user is from the VIP club, in one line at a card's foot. */
export const VipCardLine = ({ vipDesc, fill, isVip, border, id = 0, style }: VipCardLineProps) => (
  <View style={[styles.strip, style]}>
    <VipCrownProgress size={25} imgSize={13} fill={fill} isVip={isVip} border={border} />
    <CardText
      id={TestIds.VipExclusive.vipBottomTxt(id)}
      size={10}
      color={colors.textWhite}
      style={styles.text}
    >
      {vipDesc}
    </CardText>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: colors.bgGrayDarker5,
  },
  text: { flexShrink: 1 },
});
