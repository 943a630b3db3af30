/*
 * Decides from the controller's state and the store what the user sees: nothing, the failure page,
 * the login, the logged-in root, or these last two together during a renewal. The component makes
 * one `StartupController`, starts it after mounting, stops it on unmounting and redraws as its
 * state changes. Flags and sign-in data in the store reach the controller and the login package
 * through effects.
 */
import { AuthStack } from '@kestrinauth/AuthNavigator';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventBus } from '@/core/events';
import { isAndroid } from '@/core/platformName';
import { appStore } from '@/core/store/appStore';
import { useAppSelector } from '@/core/store/hooks';
import { LoggedInRoot } from '@/shell/root/LoggedInRoot';
import { StartFailure } from '@/shell/root/StartFailure';
import type { HubInputs } from '@/shell/root/useHubInputs';
import { useWatched } from '@/ui/hooks/useWatched';
import { colors } from '@/ui/theme/LegacyTheme';
import { rootRoutes } from '../navigation/rootRoutes';
import { authCallbacks, authValues } from './authScreenProps';
import { CoveredScreens } from './CoveredScreens';
import { StartupController } from './StartupController';

type Props = { areFontsReady: boolean; hub?: HubInputs };

/** The first thing under the store: the login package, or the logged-in root, once either can be shown. */
export function StartupContainer({ areFontsReady, hub }: Props) {
  // The function form builds the controller once; a plain `new` here would make another on each
  // render.
  const [controller] = useState(() => new StartupController(appStore));
  const [eventEmitter] = useState(() => new EventBus());
  const [callbacks] = useState(() => authCallbacks(controller));
  const state = useWatched(controller);

  const areExperimentsKnown = useAppSelector(({ root }) => root.VBEExperimentDataFetched);
  const VBEexperimentData = useAppSelector(({ root }) => root.VBEexperimentData);
  const appleAuthCompleteData = useAppSelector(({ root }) => root.appleAuthCompleteData);
  const initNotifier = useAppSelector(({ root }) => root.initNotifier);
  const tqLogout = useAppSelector(({ root }) => root.tqLogout);

  useEffect(() => {
    void controller.start();
    return () => controller.stop();
  }, [controller]);

  // The login waits for the service now, so the lobby's code can come meanwhile.
  useEffect(() => {
    if (state.isLoaded) rootRoutes.Home.screen.load().catch(() => {});
  }, [state.isLoaded]);

  useEffect(() => {
    // Null and `{}` both mean that no sign-in has come, so the login package hears nothing.
    const isSignedIn = appleAuthCompleteData && Object.keys(appleAuthCompleteData).length > 0;
    if (isSignedIn) eventEmitter.emit('appleAuthCompletion', appleAuthCompleteData);
  }, [appleAuthCompleteData, eventEmitter]);

  useEffect(() => {
    // Runs as the flag turns true. While it stays true there is no second reconnect, so it has to
    // fall back in between.
    if (initNotifier && isAndroid()) controller.reconnect();
  }, [initNotifier, controller]);

  useEffect(() => {
    if (tqLogout && isAndroid()) void controller.tqLogout();
  }, [tqLogout, controller]);

  // The requests of the start don't wait for the fonts; what is drawn does.
  if (!areFontsReady) return null;
  if (state.failure) return <StartFailure reason={state.failure} onRetry={controller.retry} />;
  // Traced: 'inside' with known experiments shows the root alone, 'renewing' shows both, and
  // 'leaving' shows the login unsettled. While the experiments are unknown even 'inside' shows the
  // login.
  const isSettled = areExperimentsKnown && state.session !== 'leaving';
  const isRenewing = state.session === 'renewing';
  const isLoggedIn = isSettled && state.session !== 'login';
  const screenProps = { ...callbacks, ...authValues(state, isSettled), VBEexperimentData, eventEmitter };
  return (
    <>
      {isLoggedIn ? (
        <CoveredScreens isCovered={isRenewing}>
          <LoggedInRoot {...hub} configDataString={state.configDataString} logout={controller.logout} />
        </CoveredScreens>
      ) : null}
      {!isLoggedIn || isRenewing ? (
        <View style={styles.login}>
          <AuthStack screenProps={screenProps} onLoginScreen={controller.giveUpRenewal} />
        </View>
      ) : null}
    </>
  );
}

/**
 * During a renewal the login is drawn after the screens and fills the same space; the white
 * background hides them.
 */
const styles = StyleSheet.create({ login: { ...StyleSheet.absoluteFill, backgroundColor: colors.bgWhite } });
