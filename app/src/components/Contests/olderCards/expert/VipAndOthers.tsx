/*
 * Stacks the VIP winnings and their caption over those for others. The result is a fragment, so in
 * a PrizeBox each piece is a direct child of the frame and takes its centring and gap.
 */
import { StyleSheet, View } from 'react-native';
import { VipCrown } from '@/components/Commons/VipCrown';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { DownChevron } from '../ordinary/DownChevron';
import { WinText, type WinTextProps } from './WinText';

const ids = TestIds.LoyaltyPoints;
const caption = { size: 10, color: colors.textGrayDarker4 } as const;

/**
 * Without an id the spread receives undefined and adds no props, so the row is drawn unmarked.
 */
export const OnlyForVips = ({ id }: { id?: string }) => (
  <View {...(id && setTestIdPlatform(id, 'Only for VIP'))} style={styles.vips}>
    <CardText {...caption}>Only for</CardText>
    <VipCrown size={12} />
    <CardText {...caption}>VIP</CardText>
  </View>
);

type VipAndOthersProps = {
  contestId: number;
  /**
   * Spread after the id that is set below, so an id given in here would replace it; the same holds
   * for others.
   */
  vip: WinTextProps;
  /** A contest for members only has none. */
  others?: WinTextProps;
  /**
   * Has an effect only together with others, since the chevron is drawn in that half.
   */
  chevronId?: string;
};

/** Members of the VIP club win more than others: one above the other. */
export const VipAndOthers = ({ contestId, vip, others, chevronId }: VipAndOthersProps) => (
  <>
    <WinText id={ids.vipPSContest(contestId)} {...vip} />
    <OnlyForVips id={ids.vipPSSubHeader(contestId)} />
    {others ? (
      <>
        <View {...(chevronId && setTestIdPlatform(chevronId))} style={styles.chevron}>
          <DownChevron color={colors.textBlue} />
        </View>
        <View style={styles.divider} />
        <WinText id={ids.nonPSContest(contestId)} {...others} />
        <CardText id={ids.nonPSSubHeader(contestId)} {...caption}>
          For others
        </CardText>
      </>
    ) : null}
  </>
);

const styles = StyleSheet.create({
  vips: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  chevron: { marginTop: 4 },
  divider: { width: 70, height: 1, marginTop: 3, backgroundColor: '#70707039' },
});
