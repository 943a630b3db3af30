/*
 * Puts together the VIP page: the status, a line on how long the membership lasts, and the picture
 * of benefits. Opening it reports a page view and fetches the VIP data, and the parts redraw when
 * the store receives the answer. The picture's address comes from the app configuration.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getVipInfo } from '@/core/actions/vipActions';
import { formatDate } from '@/core/helpers/DateHelpers';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useAnswerInTime } from '@/ui/hooks/useSecondTick';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { BenefitsPicture } from './BenefitsPicture';
import { clubToReach, isMember } from './club';
import { VipStatus } from './VipStatus';

export type VipLandingParams = { initiationPoint?: string } | undefined;

/** How near the user is to the VIP club, or how long they belong to it, and what it offers. */
export function VipLanding({ route }: StaticScreenProps<VipLandingParams>) {
  const { dispatch, getState } = useAppStore();
  const info = useAppSelector(({ vip }) => vip.vipInfo);
  const benefits = useAppSelector(({ root }) => root.configData.zkData?.appConfigs?.benefitsPageImage);

  // Runs once per opening and reads the store directly, so later changes send no second event. It
  // stands before the fetch below and therefore reports what was known until then.
  useEffect(() => {
    const { vip, match } = getState();
    const { vipInfo } = vip;
    Taxonomy.queue(TaxonomyEvents.LOYALTY.T_LOAD_VIP_PAGE_FROM_VIP_TAG, {
      isVip: isMember(vipInfo),
      initiationPoint: route.params?.initiationPoint,
      vipInfo: { ...clubToReach(vipInfo), amountSpent: vipInfo.amountSpent },
      sportsType: match.sportsType,
      defaultSportsType: match.defaultSportsType,
    });
  }, []);
  // The page may stay open into a new month.
  const month = useAnswerInTime(true, (now) => formatDate(now, 'MMMM YYYY'));
  // Runs at opening and whenever the month's text changes, as from March 2026 to April 2026.
  // `void` keeps React from taking the result of `dispatch` for a cleanup function.
  useEffect(() => void dispatch(getVipInfo()), [dispatch, month]);

  // The picture is keyed by its address, so a new one starts with a square shape again and not
  // with the old one's proportions.
  return (
    <View style={styles.page}>
      <VipStatus info={info} month={month} />
      {isMember(info) && info.endMembershipDate ? (
        <View style={styles.pill}>
          <CardText id={TestIds.LoyaltyPoints.vipValidity} size={12} color={colors.textGrayDarker8}>
            {`Enjoy the VIP benefits till ${formatDate(info.endMembershipDate, 'Do MMMM')}`}
          </CardText>
        </View>
      ) : null}
      <ScrollView style={styles.benefits}>
        {benefits ? <BenefitsPicture key={benefits} uri={benefits} /> : null}
      </ScrollView>
    </View>
  );
}

/**
 * The pill is 30 high with margins of −15, so it covers the seam between status and benefits by
 * half each and takes no height of its own.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.bgWhite },
  pill: {
    zIndex: 1,
    alignSelf: 'center',
    marginVertical: -15,
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 15,
    backgroundColor: colors.bgWhite,
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.25)',
  },
  benefits: { flex: 1 },
});
