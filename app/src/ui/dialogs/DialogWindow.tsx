import { type ReactNode, use, useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Modal, type ModalProps, Platform, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext, SafeAreaProvider } from 'react-native-safe-area-context';
import { FullWindowOverlay } from 'react-native-screens';
import { AppIsCovered } from '@/ui/common/appCover';
import { motion } from '@/ui/common/motion';
import { TopToastHost } from '@/ui/toast/TopToastHost';
import { dialogChanged } from '@/ui/touch/unreadSpot';

/** Lies over the whole app. Several can be up at once. */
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

const none = { frame: { x: 0, y: 0, width: 0, height: 0 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

/** Measures the system's bars for this window: the screen around it may already have kept their room free. */
function OwnInsets({ children }: { children: ReactNode }) {
  const isMeasured = !!use(SafeAreaInsetsContext);
  return <SafeAreaProvider initialMetrics={isMeasured ? null : none}>{children}</SafeAreaProvider>;
}

/** Milliseconds that an iPhone needs to send one window away; until then it shows no other. */
const GOING = 1000;
let presented = 0;

/**
 * An iPhone presents one window at a time. True when this page gets it, which is decided each time it opens.
 */
function usePresented(isOpen: boolean) {
  const [opened, setOpened] = useState({ isOpen: false, isFirst: false });
  if (opened.isOpen !== isOpen) setOpened({ isOpen, isFirst: isOpen ? !presented : opened.isFirst });
  const { isFirst } = opened;
  useEffect(() => {
    if (!isOpen || !isFirst) return;
    presented++;
    return () => void setTimeout(() => presented--, GOING);
  }, [isOpen, isFirst]);
  return isFirst;
}

type DialogWindowProps = ModalProps & {
  /** It shows a page of the service, from which the system may open a photo chooser, a payment or a player. */
  holdsPage?: boolean;
};

/**
 * On a phone a dialog is a window of its own, over everything else, so toasts are drawn inside it. An iPhone
 * presents only one such window at a time and ignores a second one; there a dialog is a layer of the app.
 * Whatever the system opens would lie behind a layer, so a page gets the window if it is free.
 */
export function DialogWindow({
  children,
  visible: isOpen = true,
  holdsPage = false,
  ...window
}: DialogWindowProps) {
  const visible = !use(AppIsCovered) && isOpen;
  const isIPhone = Platform.OS === 'ios';
  const [hasOpened, setOpened] = useState(visible);
  const isPresented = usePresented(isIPhone && holdsPage && visible);
  if (visible && !hasOpened) setOpened(true);
  useLayoutEffect(() => {
    if (!visible) return;
    dialogChanged();
    return dialogChanged;
  }, [visible]);
  if (!hasOpened) return null;
  const content = (
    <OwnInsets>
      {children}
      <TopToastHost />
    </OwnInsets>
  );
  if (isIPhone && !isPresented) return visible ? <Layer testID={window.testID}>{content}</Layer> : null;
  return (
    <Modal transparent visible={visible} {...window}>
      {content}
    </Modal>
  );
}
