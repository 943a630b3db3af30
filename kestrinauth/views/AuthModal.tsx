/*
 * Lays a fading window with a dimmed ground over the screen and puts the caller's children into a
 * rounded box, under an optional header and close button. It holds no state: the button and the
 * system's own request to close both call `close`, and the window goes when the caller clears
 * `visible` or stops rendering it.
 */
import type { ReactNode } from 'react';
import { Modal, type ModalProps, Pressable, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Icon } from '../art/Icon';
import { LoginColors } from '../theme/LoginColors';
import { LoginTestIds } from '../theme/LoginTestIds';
import { setTestIdPlatform } from '../theme/setTestIdPlatform';

type Props = ModalProps & {
  name?: string;
  header?: string;
  /**
   * Without the icon, the system's request, such as Android's back button, is what still calls
   * `close` from here.
   */
  showCloseIcon?: boolean;
  close: () => void;
  children: ReactNode;
};

export function AuthModal(props: Props) {
  // What is left in `modal` is spread after the look of the window, so a caller can change
  // `animationType`, but before the test id and `onRequestClose`, so those two can't be replaced.
  const { name = 'lumbrel-modal', header, showCloseIcon = true, close, children, ...modal } = props;
  return (
    <Modal
      transparent
      hardwareAccelerated
      animationType="fade"
      {...modal}
      {...LoginTestIds.setTestId(name)}
      onRequestClose={close}
    >
      <SafeAreaView style={styles.ground}>
        <View style={styles.box}>
          {showCloseIcon ? (
            <Pressable
              accessibilityRole="button"
              hitSlop={8}
              onPress={close}
              style={({ pressed }) => [styles.close, pressed && styles.pressed]}
              {...setTestIdPlatform(LoginTestIds.LoginReg.forgotPasswordModalCloseBtn, 'Close')}
            >
              <Icon name="close" size={18} color={LoginColors.textWhite} />
            </Pressable>
          ) : null}
          <View style={styles.content}>
            {header ? <Text style={styles.header}>{header}</Text> : null}
            {children}
          </View>
        </View>
      </SafeAreaView>
    </Modal>
  );
}

/**
 * The content begins 14 below the top of the box and the close button is 30 high, so they overlap
 * by 16; `zIndex` keeps the button on top.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.3)' },
  box: { width: '97%', maxHeight: '97%', paddingTop: 14 },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: LoginColors.textGrayDarker9,
  },
  pressed: { opacity: 0.8 },
  content: {
    flexShrink: 1,
    width: '97%',
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: LoginColors.bgWhite,
  },
  header: { padding: 14, fontSize: 16, fontWeight: '700', textAlign: 'center' },
});
