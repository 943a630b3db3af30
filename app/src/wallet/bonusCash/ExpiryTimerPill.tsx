import { StyleSheet, View } from 'react-native';
import { getVIPEndTimerString } from '@/core/helpers/Loyalty';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type Props = {
  expiryTime: number;
  isTransparent?: boolean;
  /** The time of its owner's clock. */
  currentTimeStamp: number;
};

/** When a batch of bonus cash ends: a date, and on the last day a countdown. */
export const ExpiryTimerPill = ({ expiryTime, isTransparent = false, currentTimeStamp }: Props) => (
  <View style={[styles.pill, !isTransparent && styles.filled]}>
    <CardText
      id={TestIds.BonusCash.bonusExpiringTimer(expiryTime)}
      weight="bold"
      size={10}
      color={isTransparent ? colors.bgRed2 : colors.textWhite}
      lines={1}
      style={styles.text}
    >
      {getVIPEndTimerString(expiryTime, 0, '', currentTimeStamp)}
    </CardText>
  </View>
);

const styles = StyleSheet.create({
  pill: { minHeight: 20, justifyContent: 'center', alignSelf: 'flex-start', borderRadius: 10 },
  filled: { paddingHorizontal: 8, backgroundColor: colors.bgRed2 },
  text: { fontVariant: ['tabular-nums'] },
});
