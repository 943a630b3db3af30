import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { AuthStackScreenProps } from './AuthStackScreenProps';
import { AuthNavigation } from './navigation/AuthNavigation';
import { authRoutes, FIRST_ROUTE } from './navigation/authRoutes';
import { useNavigationState } from './navigation/useNavigationState';
import { LoginToast } from './views/LoginToast';

type Props = {
  screenProps: AuthStackScreenProps;
  /** The splash has found nobody: whoever comes now logs in by hand. */
  onLoginScreen: () => void;
};

/** Everything from the splash to the lobby's door. The host shows it for as long as nobody is logged in. */
export function AuthStack({ screenProps, onLoginScreen }: Props) {
  const [navigation] = useState(() => new AuthNavigation(screenProps));
  const { visit, toast } = useNavigationState(navigation);
  const Screen = authRoutes[visit.route];

  // Before the effects of the screens, which read the host's values through the navigation.
  useLayoutEffect(() => navigation.setScreenProps(screenProps), [navigation, screenProps]);

  const isLoginScreen = visit.route !== FIRST_ROUTE;
  useLayoutEffect(() => {
    if (isLoginScreen) onLoginScreen();
  }, [isLoginScreen, onLoginScreen]);

  return (
    <SafeAreaProvider>
      <View style={styles.window}>
        {Screen ? (
          <Screen key={visit.key} screenProps={screenProps} params={visit.params} context={visit.context} />
        ) : null}
        {toast ? <LoginToast key={toast.key} text={toast.text} onEnd={navigation.toastEnded} /> : null}
      </View>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
