import { useEffect, useState } from 'react';
import { Animated, Modal, type ModalProps, Platform, StyleSheet } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { motion } from '@/ui/common/motion';
import { TopToastHost } from '@/ui/toast/TopToastHost';

/** Lies over the whole app, and so do as many others as there are. */
function Layer({ children, testID }: Pick<ModalProps, 'children' | 'testID'>) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 200, ...motion }).start();
  }, [opacity]);
  return (
    <FullWindowOverlay>
      <Animated.View testID={testID} style={[StyleSheet.absoluteFill, { opacity }]}>
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
}

/**
 * On a phone a dialog is a window of its own, over everything else: a toast has to be drawn inside it. An iPhone
 * presents one such window at a time and forgets the wish for another; there a dialog is a layer.
 */
export function DialogWindow({ children, visible = true, ...window }: ModalProps) {
  const [hasOpened, setOpened] = useState(visible);
  if (visible && !hasOpened) setOpened(true);
  if (!hasOpened) return null;
  const content = (
    <>
      {children}
      <TopToastHost />
    </>
  );
  if (Platform.OS === 'ios') return visible ? <Layer testID={window.testID}>{content}</Layer> : null;
  return (
    <Modal transparent visible={visible} {...window}>
      {content}
    </Modal>
  );
}
