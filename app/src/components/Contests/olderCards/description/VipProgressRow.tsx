/*
 * Reads the user's VIP data from the store and shows it through VipCardLine: a full ring and
 * congratulations for a member, or else the progress so far and the sum still to play for.
 */
import { StyleSheet } from 'react-native';
import { vipData } from '@/core/helpers/UserDataHelpers';
import { useAppSelector } from '@/core/store/hooks';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { VipCardLine } from './VipCardLine';

/** The legend's last fact: the user's own way into the VIP club. */
export function VipProgressRow() {
  // Selects the raw record and derives from it outside the selector, so the row renders again only
  // when vipInfo itself changes.
  const vipInfo = useAppSelector(({ vip }) => vip.vipInfo);
  const { isVip, amountToSpendToBecomeVip, amountSpentByNonVip } = vipData(vipInfo);
  return (
    <VipCardLine
      isVip={isVip}
      fill={isVip ? 100 : amountSpentByNonVip}
      border={2}
      style={styles.strip}
      vipDesc={
        isVip ? (
          'Congrats! You are a VIP.'
        ) : (
          <CardText>
            {'Play for '}
            <CardText
              weight="bold"
              color={colors.textYellowDarker1v1}
            >{`₹${amountToSpendToBecomeVip}`}</CardText>
            {' to become a VIP'}
          </CardText>
        )
      }
    />
  );
}

/**
 * Passed as style, these come after VipCardLine's own values and undo its padding.
 */
const styles = StyleSheet.create({
  strip: {
    height: 20,
    alignSelf: 'flex-start',
    paddingVertical: 0,
    paddingLeft: 0,
    paddingRight: 12,
    borderRadius: 13,
  },
});
