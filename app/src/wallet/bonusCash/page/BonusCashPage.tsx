import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { ClubDetails } from '@/core/api/operations/money';
import { Screen } from '@/core/constants/Screen';
import { SplitTest } from '@/core/featureData/SplitTest';
import { LOG_MODULES, Logger } from '@/core/logger';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { colors } from '@/ui/theme/LegacyTheme';
import { showServiceError } from '../../showServiceError';
import { clubToReach, isMember } from '../../vip/club';
import { BonusCashInnerHeader } from '../BonusCashInnerHeader';
import { useBonusCashInfo, useSports } from '../useBonusCashInfo';
import { BonusCashInfo } from './BonusCashInfo';
import { EarnBonus } from './EarnBonus';
import { LPBoosterInfo } from './LPBoosterInfo';
import { SaveYourMoney } from './SaveYourMoney';
import { VIPInfo } from './VIPInfo';

const { LOYALTY, BONUSCASH } = TaxonomyEvents;
const hasFields = (record: object | undefined) => !!record && Object.keys(record).length > 0;

/** The user's coins and club, asked for once a visit. */
function useClubDetails() {
  const { getState } = useAppStore();
  const [details, setDetails] = useState<Partial<ClubDetails>>({});
  const [currentRoute] = useState(() => getState().root.nav.currentRoute);
  useEffect(() => {
    let isOpen = true;
    const load = async () => {
      const reply = await ApiWrapper.Api.fetchZrvCoinsVipAndPerkInfo();
      if (isApiError(reply)) {
        if (isOpen) showServiceError(reply.errorMessage);
        return;
      }
      if (isOpen) setDetails(reply);
      Taxonomy.queue(BONUSCASH.T_BONUS_CASH_PAGE_LOADED, {
        currentRoute,
        balance: reply.coinInfo?.updatedCoins,
        userType: isMember(reply.vipInfo),
      });
    };
    load().catch((error) => Logger(LOG_MODULES.MISC).log('bonus cash page', error));
    return () => {
      isOpen = false;
    };
  }, []);
  return details;
}

/** What the user's bonus cash is worth, how to earn more, and what it buys. */
export function BonusCashPage() {
  const { vipInfo, bonusCashInfo, coinInfo = {}, perkInfo = [], loginId = '' } = useClubDetails();
  const appConfigs = useAppSelector(({ root }) => root.configData.zkData?.appConfigs) ?? {};
  const [hasVip] = useState(() => SplitTest.showVipInfo());
  const sports = useSports();

  const isVip = isMember(vipInfo);
  const vipClub = clubToReach(vipInfo);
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
    NavigationService.navigate(Screen.MATCH_CENTER);
  };
  const playToSave = () => {
    Taxonomy.queue(LOYALTY.T_CLICK_ON_PLAY_NOW, { isVip, vipInfo: spending, bonusCashInfo, ...sports() });
    NavigationService.navigate(Screen.MATCH_CENTER);
  };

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
      {hasFields(coinInfo) && appConfigs.showEarnBonusSection ? (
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
      {hasVip && vipInfo && hasFields(vipInfo) ? (
        <VIPInfo {...{ vipInfo, vipClub }} vipPresssed={learnOfVip} />
      ) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.bgGrayLighter7 } });
