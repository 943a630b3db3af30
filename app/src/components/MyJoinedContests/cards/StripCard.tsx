import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';

type StripCardProps = {
  /** Test id of the strip. */
  id: string;
  /** For a contest that the user has missed. */
  isRed?: boolean;
  onOpen: () => void;
  /** Across the whole card, below the rest. */
  foot?: ReactNode;
  children: ReactNode;
};

/** How a contest stands for the user, with the way to its leaderboard along the right side. */
export const StripCard = ({ id, isRed, onOpen, foot, children }: StripCardProps) => (
  <View style={styles.card}>
    <View style={styles.main}>
      <View style={styles.content}>{children}</View>
      <TouchableOpacity
        {...setTestIdPlatform(id, 'Leaderboard')}
        role="button"
        activeOpacity={0.6}
        onPress={onOpen}
        style={[styles.strip, isRed && styles.red]}
      >
        <Icon name="podium" size={24} color={isRed ? colors.textWhite : colors.textBlue} />
      </TouchableOpacity>
    </View>
    {foot}
  </View>
);

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderGrayLighter8,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.14)',
    backgroundColor: colors.bgWhite,
  },
  main: { flexDirection: 'row' },
  content: { flex: 1 },
  strip: {
    width: '13.45%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bgGrayLighter7,
  },
  red: { backgroundColor: colors.bgRedDarker5 },
});
