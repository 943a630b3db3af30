import { StyleSheet, View } from 'react-native';
import { base } from '@/ui/theme/DesignTokens';
import { VipProgressCard } from '@/wallet/vip/VipProgressCard';

type WayIntoClubProps = {
  /** What is kept for members. */
  text: string;
  toPlayAmount: number;
  /** In percent. */
  progress: number;
};

/** What a user who isn't a member of the VIP club has still to do for it. */
export const WayIntoClub = ({ text, toPlayAmount, progress }: WayIntoClubProps) => (
  <View style={styles.place}>
    <VipProgressCard
      onlyVipJoin={text}
      title="Play for "
      toPlayAmount={toPlayAmount}
      descText="in this month to become a VIP and enjoy more benefits!"
      descTextColor={base.dark900}
      fill={progress}
      isVip={false}
    />
  </View>
);

const styles = StyleSheet.create({ place: { paddingHorizontal: 14, paddingBottom: 14 } });
