/*
 * Puts together the screen for hosting a private contest or joining one by code. A user new to
 * hosting may first see a welcome picture; once that is closed, the host account decides between a
 * spinner and the strip with its two tabs. The create form calls back into the screen: checkHost
 * may hold a submit back for terms or PAN, setCreating feeds the deadline hook, and remember
 * records the first paid contest.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Screen } from '@/core/constants/Screen';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { colors } from '@/ui/theme/LegacyTheme';
import { MatchHeaderTitle } from '../Commons/matchHeader/MatchHeaderTitle';
import { MatchTopBar } from '../Commons/matchHeader/MatchTopBar';
import { tellTooLate } from '../Commons/tellTooLate';
import { useDeadline } from '../CreateTeam/useDeadline';
import { PrivateContestForm } from './form/PrivateContestForm';
import { HostStrip } from './HostStrip';
import { openWithdrawal, reportWithdrawal } from './hostAccount';
import { askForTerms, isNewToHosting, rememberHosting } from './hostingGates';
import { InviteCode } from './inviteCode/InviteCode';
import { PrivateContestTabs } from './PrivateContestTabs';
import { useHostAccount } from './useHostAccount';
import { WelcomeBanner } from './WelcomeBanner';

export type PrivateContestParams = { matchId: number };

const { PRIVATE_CONTEST } = TaxonomyEvents;
const openTransactions = () => NavigationService.navigate(Screen.PRIVATE_CONTEST_TRANSACTIONS);

/** The picture that comes first until the user has hosted for money. */
function useWelcome() {
  const store = useAppStore();
  const url = useAppSelector(
    ({ root }) => root.configData.zkData?.appConfigs?.privateContest?.welcomeBannerWithRevenueShare,
  );
  // Read from the store once, when the screen mounts. Hosting a contest meanwhile doesn't change
  // isNew until the screen is mounted again.
  const [isNew] = useState(() => isNewToHosting(store.getState()));
  // The start value counts for the first render alone. If the config brings the url later, the
  // banner stays hidden for this visit.
  const [isShown, setShown] = useState(isNew && !!url);
  // The empty dependency list reports the banner at most once per mount.
  useEffect(() => {
    if (isShown) Taxonomy.queue(PRIVATE_CONTEST.T_PRIVATE_CONTEST_BANNER_SHOWN);
  }, []);
  const close = () => setShown(false);
  return { isNew, close, picture: isShown ? url : undefined };
}

/** Host a contest for friends, or join one by its code. */
export function PrivateContestScreen({ route }: StaticScreenProps<PrivateContestParams>) {
  const { matchId } = route.params;
  const navigation = useNavigation();
  const { dispatch, getState } = useAppStore();
  const account = useHostAccount();
  const welcome = useWelcome();
  // Starts as true for a user who isn't new, so nothing is recorded for them. A ref is enough,
  // since nothing drawn depends on it.
  const isRemembered = useRef(!welcome.isNew);
  const [isCreating, setCreating] = useState(false);
  useDeadline(matchId, isCreating, tellTooLate);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => (
        <MatchHeaderTitle header={Screen.CONTESTS} testid={['header', 'match-status']} state={route} />
      ),
    });
  }, [navigation, route]);

  // Asks the store again at the moment of submitting instead of using welcome.isNew, which may be
  // out of date after a first contest. Terms come first for a newcomer, the PAN step for a host,
  // and anyone else proceeds at once. In the first two cases proceed is handed on, and the contest
  // waits until it is called.
  const checkHost = (proceed: () => void) => {
    if (isNewToHosting(getState())) dispatch(askForTerms(proceed));
    else if (account.isHost) account.withPan(proceed);
    else proceed();
  };
  // A free contest leaves the user new to hosting. The flag is set before the call, so a second
  // paid contest on the same screen doesn't record it again.
  const remember = (isPaid: boolean) => {
    if (!isPaid || isRemembered.current) return;
    isRemembered.current = true;
    rememberHosting();
  };
  const withdraw = () => {
    // Reported before the PAN step, so presses that get no further are counted too.
    reportWithdrawal();
    account.withPan(openWithdrawal, () => {});
  };
  const openBanner = () => {
    welcome.close();
    Taxonomy.queue(PRIVATE_CONTEST.T_CLICK_ON_PRIVATE_CONTEST_BANNER);
  };

  // Has to stay below the hooks, because React needs the same hooks on each render. Until the
  // banner closes, the tabs and the form aren't mounted.
  if (welcome.picture) {
    return (
      <View style={styles.screen}>
        <MatchTopBar matchId={matchId} />
        <WelcomeBanner url={welcome.picture} onOpen={openBanner} onMissing={welcome.close} />
      </View>
    );
  }
  const create = (
    <PrivateContestForm
      key="create"
      matchId={matchId}
      onPrivateContestCreate={remember}
      onPreSubmit={checkHost}
      onCreating={setCreating}
    />
  );
  // The spinner takes the place of the tabs instead of covering them, so state held inside them is
  // lost if isLoading turns true again. A missing balance leaves out just the strip; hosting and
  // joining still work.
  return (
    <View style={styles.screen}>
      <MatchTopBar matchId={matchId} />
      {account.isLoading ? (
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.spinner} />
      ) : (
        <>
          {account.balance ? (
            <HostStrip
              balance={account.balance}
              hasPan={account.hasPan}
              onOpen={openTransactions}
              onWithdraw={withdraw}
            />
          ) : null}
          <PrivateContestTabs
            tabs={[
              { key: 'createContest', title: 'Create Contest', ground: colors.pcfooterbg, page: create },
              {
                key: 'joinContest',
                title: 'Join Contest',
                ground: colors.pcMianbg,
                page: <InviteCode key="join" matchId={matchId} showFixtureCard={false} />,
              },
            ]}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.pcMianbg },
  spinner: { flex: 1 },
});
