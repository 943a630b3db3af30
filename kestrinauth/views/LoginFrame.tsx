import { Image } from 'expo-image';
import { type ReactNode, useRef } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import { StadiumNight } from '../art/StadiumNight';
import { focusedField } from '../native/phone';
import { LoginStyles } from '../theme/LoginStyles';
import { LoginTestIds } from '../theme/LoginTestIds';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';
import { isNarrow } from '../theme/sizeByHeight';
import { LoginHeader } from './LoginHeader';
import { useCachedImage } from './useCachedImage';

/** What stays in view over the field when the keyboard comes: the error that it may have. */
const OVER_FIELD = 70;
const NOTICE = '© Nortavik. All rights reserved.';

type Props = {
  screenProps: AuthStackScreenProps;
  /** What stands in the panel, and what follows under it. */
  children: ReactNode;
  below?: ReactNode;
};

/** Background, header, form panel and legal notice of every login screen. A tap beside a control closes the keyboard. */
export function LoginFrame({ screenProps, children, below }: Props) {
  const background = useCachedImage('login.png');
  const scroller = useRef<ScrollView>(null);

  const content = useRef<View>(null);

  // Runs when the keyboard has taken its room: the button under the field comes into view with it.
  const showField = () => {
    if (!content.current) return;
    focusedField()?.measureLayout(content.current, (_left, top) =>
      scroller.current?.scrollTo({ y: Math.max(0, top - OVER_FIELD) }),
    );
  };

  return (
    <View style={styles.window}>
      {background ? (
        <Image source={{ uri: background }} style={StyleSheet.absoluteFill} contentFit="fill" />
      ) : (
        <StadiumNight />
      )}
      <SafeAreaView style={styles.window}>
        <KeyboardAvoidingView style={styles.window} behavior="padding">
          <ScrollView
            ref={scroller}
            onLayout={showField}
            contentContainerStyle={styles.scrolled}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
          >
            <View ref={content} style={styles.content}>
              <LoginHeader screenProps={screenProps} />
              <View style={styles.middle}>
                <View style={LoginStyles.panel}>{children}</View>
                {below ? <View style={styles.below}>{below}</View> : null}
              </View>
              <Text
                style={styles.notice}
                {...setTestIdPlatform(LoginTestIds.LoginReg.c_nortavik_label, NOTICE)}
              >
                {NOTICE}
              </Text>
            </View>
          </ScrollView>
        </KeyboardAvoidingView>
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  scrolled: { flexGrow: 1 },
  content: { flexGrow: 1, paddingHorizontal: isNarrow ? 10 : 18, paddingTop: 14, paddingBottom: 12 },
  middle: { flexGrow: 1, justifyContent: 'center', paddingVertical: 24 },
  below: { marginTop: 20 },
  notice: { color: 'rgba(255,255,255,0.65)', fontSize: 11, textAlign: 'center' },
});
