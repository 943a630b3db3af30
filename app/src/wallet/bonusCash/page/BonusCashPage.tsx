/*
 * Loads the user's coins, club and perks, and lays them out as the sections of the bonus cash
 * page. A failed load shows an error with a retry, a pending one shows a spinner, and a reply is
 * split into the props of the sections. Which optional sections appear depends on the reply, the
 * remote app config and a split test. The press handlers queue their analytics event first and
 * then navigate.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { ClubDetails } from '@/core/api/operations/money';
import { Screen } from '@/core/constants/Screen';
import { SplitTest } from '@/core/featureData/SplitTest';
import type { CoinInfo } from '@/core/records/money';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { ScreenError } from '@/ui/common/ScreenError';
import { colors } from '@/ui/theme/LegacyTheme';
import { goHome } from '@/ui/web/goHome';
import { clubToReach, isMember } from '../../vip/club';
import { BonusCashInnerHeader } from '../BonusCashInnerHeader';
import { useBonusCashInfo, useSports } from '../useBonusCashInfo';
import { useLatestReply } from '../useLatestReply';
import { BonusCashInfo } from './BonusCashInfo';
import { EarnBonus } from './EarnBonus';
import { LPBoosterInfo } from './LPBoosterInfo';
import { SaveYourMoney } from './SaveYourMoney';
import { VIPInfo } from './VIPInfo';

const { LOYALTY, BONUSCASH } = TaxonomyEvents;
/**
 * An empty object is truthy, so the keys are counted to tell a record with content from a blank
 * one.
 */
const hasFields = (record: object | undefined) => !!record && Object.keys(record).length > 0;

/** The user's coins and club. */
function useClubDetails() {
  const { getState } = useAppStore();
  // A ref, because the route is wanted for the analytics event alone and a change to it needn't
  // redraw the page.
  const openedFrom = useRef('');
  // The first drawing may come before the store has the new route, or after it.
  useEffect(() => {
    // Read once after mounting through getState, which doesn't subscribe, so later navigation
    // leaves the recorded route as it was.
    openedFrom.current = getState().root.nav.prevRoute;
  }, [getState]);
  return useLatestReply(
    () => ApiWrapper.Api.fetchZrvCoinsVipAndPerkInfo(),
    (reply) => {
      // An error reply carries no balance or club, so it isn't counted as a loaded page.
      if (isApiError(reply)) return;
      Taxonomy.queue(BONUSCASH.T_BONUS_CASH_PAGE_LOADED, {
        currentRoute: openedFrom.current,
        balance: reply.coinInfo?.updatedCoins,
        userType: isMember(reply.vipInfo),
      });
    },
  );
}

/** What the user's bonus cash is worth, how to earn more, and what it buys. */
export function BonusCashPage() {
  const { reply, failure, retry } = useClubDetails();
  // The hooks and handlers below run before the reply is there too, so missing data is replaced by
  // empty values here and the early returns can wait until after the last hook.
  const details: Partial<ClubDetails> = reply ?? {};
  const { vipInfo, bonusCashInfo, perkInfo = [], loginId = '' } = details;
  const coinInfo: Partial<CoinInfo> = details.coinInfo ?? {};
  const appConfigs = useAppSelector(({ root }) => root.configData.zkData?.appConfigs) ?? {};
  // The lazy initialiser asks the split test once per mount, so the VIP parts can't appear or
  // vanish between renders.
  const [hasVip] = useState(() => SplitTest.showVipInfo());
  const sports = useSports();

  const isVip = isMember(vipInfo);
  const vipClub = clubToReach(vipInfo);
  // For analytics: the fields of the club to reach, together with what the user has spent so far.
  const spending = { ...vipClub, amountSpent: vipInfo?.amountSpent };
  const showInfo = useBonusCashInfo(() => ({ isVip, coinInfo }));

  const openHistory = () => {
    Taxonomy.queue(LOYALTY.T_CLICK_ON_VIEW_HISTORY, { isVip, coinInfo, ...sports() });
    NavigationService.navigate(Screen.BONUSCASHHISTORY, { isVip, coinInfo });
  };
  const openVip = () => {
    Taxonomy.queue(LOYALTY.T_CLICK_VIP_ACCESS_TAG, { isVip, coinInfo, vipInfo: spending, ...sports() });
    NavigationService.navigate(Screen.VIPLANDING, { initiationPoint: 'vip_access_tag' });
  };
  const learnOfVip = () => {
    Taxonomy.queue(LOYALTY.T_CLICK_ON_KNOW_MORE, { isVip, source: 'bonus_cash_page', ...sports() });
    NavigationService.navigate(Screen.VIPLANDING, { initiationPoint: 'click_on_know_more_on_bonus_cash' });
  };
  const playToEarn = () => {
    Taxonomy.queue(LOYALTY.T_CLICK_ON_PLAY_CONTEST, { isVip, vipInfo: spending, ...sports() });
    goHome();
  };
  const playToSave = () => {
    Taxonomy.queue(LOYALTY.T_CLICK_ON_PLAY_NOW, { isVip, vipInfo: spending, bonusCashInfo, ...sports() });
    goHome();
  };

  // Compared with undefined so that an empty message still counts as a failure. This comes before
  // the check for a reply, so a failure wins if both are set.
  if (failure !== undefined) return <ScreenError errorMessage={failure} onPress={retry} />;
  if (!reply) {
    return <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.page} />;
  }
  // The optional sections use a ternary with null rather than a bare &&. A cashToSpendForOneCoin
  // of 0 would otherwise be rendered itself, and React Native throws on text outside a Text
  // element. The same test keeps EarnBonus from being shown without a price.
  return (
    <ScrollView style={styles.page}>
      <BonusCashInnerHeader
        cashToSpendForOneCoin={appConfigs.bonusCashValue ?? 0}
        showCoinsModal={showInfo}
      />
      <BonusCashInfo
        {...{ loginId, coinInfo, vipInfo, vipClub, hasVip }}
        historyClicked={openHistory}
        vipPresssed={openVip}
      />
      {coinInfo.cashToSpendForOneCoin && appConfigs.showEarnBonusSection ? (
        <EarnBonus coinInfo={coinInfo} navigateToMatchLobby={playToEarn} />
      ) : null}
      {bonusCashInfo && hasFields(bonusCashInfo) ? (
        <SaveYourMoney
          {...{ bonusCashInfo, isVip }}
          featureAvailabilityMsg={appConfigs.contestDiscountAvailabilityMsg}
          navigateToMatchLobby={playToSave}
        />
      ) : null}
      <LPBoosterInfo perkInfo={perkInfo} />
      {hasVip && vipInfo && vipClub.cashSpendAmountRequired ? (
        <VIPInfo {...{ vipInfo, vipClub }} vipPresssed={learnOfVip} />
      ) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.bgGrayLighter7 } });
