import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Modal,
  type ModalProps,
  Platform,
  Pressable,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ofWidth } from './sizes';

export type BottomSheetModalProps = Omit<ModalProps, 'visible' | 'children'> & {
  children?: ReactNode;
  visible: boolean;
  closeModal?: () => void;
  /** A tap beside the sheet closes it, unless this says no. */
  closeOnOutsideClick?: boolean;
};

const IN = 300;
const OUT = 200;

/** A sheet that slides up from the bottom, and is gone once it has slid down again. */
export function BottomSheetModal(props: BottomSheetModalProps) {
  const { children, visible, closeModal, closeOnOutsideClick = true, onRequestClose, ...window } = props;
  const { height } = useWindowDimensions();
  const [shown, show] = useState(visible);
  const [share] = useState(() => new Animated.Value(1));
  if (visible && !shown) show(true);
  useEffect(() => {
    const slide = Animated.timing(share, {
      toValue: visible ? 0 : 1,
      duration: visible ? IN : OUT,
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start(({ finished }) => {
      if (finished && !visible) show(false);
    });
    return () => slide.stop();
  }, [visible, share]);
  const translateY = Animated.multiply(share, height);
  return (
    <Modal transparent animationType="fade" {...window} visible={shown} onRequestClose={onRequestClose}>
      <Pressable
        accessible={false}
        onPress={() => closeOnOutsideClick && closeModal?.()}
        style={styles.backdrop}
      />
      <Animated.View style={[styles.sheet, { transform: [{ translateY }] }]}>
        {children}
        <SafeAreaView edges={['bottom']} />
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: ofWidth(0.0833),
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: '#ffffff',
  },
});
