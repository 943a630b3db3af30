import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SplashScene } from '../art/SplashScene';
import { AB_PATHS } from '../constants/enums';
import { useFlow } from '../flow/useFlow';
import type { AuthScreenProps } from '../navigation/authRoutes';
import { sizeByHeight } from '../theme/sizeByHeight';
import { LoginErrorDialog } from '../views/LoginErrorDialog';
import { ProductLogo } from '../views/ProductLogo';
import { useCachedImage } from '../views/useCachedImage';
import { NoAnswer } from './NoAnswer';
import { OnboardingBaseController } from './OnboardingBaseController';
import { RollingBall } from './RollingBall';

const logoWidth = sizeByHeight({ sm: 180, md: 198, lg: 198 }) ?? 180;
const logoHeight = sizeByHeight({ sm: 43, md: 47, lg: 47 }) ?? 43;

function createController(context: AuthScreenProps['context']) {
  const controller = new OnboardingBaseController(context);
  controller.setPath(AB_PATHS.PATHC);
  return controller;
}

export function OnBoardingScreen({ screenProps, context }: AuthScreenProps) {
  const [state, controller] = useFlow(() => createController(context));
  const background = useCachedImage('splash.png');
  const logoUri = useCachedImage('vpxlogo.png');
  const { isLoaded, hasLoggedOutOnce } = screenProps;
  const [band, setBand] = useState(0);

  useEffect(() => controller.decidePath(), [controller, isLoaded, hasLoggedOutOnce]);

  return (
    <View style={styles.window}>
      <StatusBar backgroundColor="#ea2015" barStyle="dark-content" />
      {background ? (
        <Image source={{ uri: background }} style={StyleSheet.absoluteFill} contentFit="cover" />
      ) : (
        <SplashScene />
      )}
      <SafeAreaView style={styles.content}>
        <ProductLogo uri={logoUri} width={logoWidth} height={logoHeight} />
        {state.isUnanswered && isLoaded ? (
          <NoAnswer onTryAgain={() => controller.tryAgain()} />
        ) : (
          <View style={styles.band} onLayout={({ nativeEvent }) => setBand(nativeEvent.layout.width)}>
            <RollingBall percentage={state.progressPercentage} width={band} />
          </View>
        )}
      </SafeAreaView>
      {state.errorDialogVisible ? (
        <LoginErrorDialog
          errorTitle={state.errorTitle}
          errorMessage={state.errorMessage}
          closeDialog={() => controller.closeDialog()}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: '#b41509' },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: sizeByHeight({ sm: 60, md: 66.3, lg: 66.3 }) ?? 60,
    paddingBottom: sizeByHeight({ sm: 34, md: 37.3, lg: 37.3 }) ?? 34,
  },
  band: { width: '50%' },
});
