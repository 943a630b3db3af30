import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { isAndroid } from '@/core/platformName';
import { sendVendorAckToNative } from '@/shell/services/vendor/vendorApp';
import { motion } from '@/ui/common/motion';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { ModalPage } from './ModalPage';
import { pageAddress } from './pageAddress';

export type PexoModalProps = {
  show: boolean;
  /** The page without a query. */
  baseUrl?: string;
  queryParams?: Record<string, unknown> | null;
  onClose: () => void;
  /** The vendor app that sent the user here. */
  channelId?: number | string | null;
  onAddressFormSubmitSuccess?: (() => void) | null;
  openRulesOfTournament?: () => void;
  navigation?: unknown;
  /** What the page is told about its height. */
  height?: number;
};

// Quick at first: most of the way lies below the screen.
const SLIDE = { toValue: 1, duration: 500, easing: Easing.out(Easing.cubic), ...motion };

/**
 * A page of the service over whatever screen is open, out of sight until it says that it is ready. A page that was
 * ready once is shown at once the next time.
 */
export function PexoModal({ show, baseUrl = '', queryParams, onClose, channelId, ...page }: PexoModalProps) {
  const [isShown, setIsShown] = useState(false);
  const [slide] = useState(() => new Animated.Value(0));

  const showPage = () => {
    setIsShown(true);
    Animated.timing(slide, SLIDE).start();
  };
  const goBack = () => {
    setIsShown(false);
    slide.setValue(0);
    onClose();
  };

  // The owner forgets the channel when it closes the modal.
  const openFor = useRef<PexoModalProps['channelId']>(undefined);
  const wasOpen = useRef(false);
  useEffect(() => {
    if (wasOpen.current && !show && isAndroid()) sendVendorAckToNative({ channelId: openFor.current });
    wasOpen.current = show;
    openFor.current = channelId;
  });

  return (
    <DialogWindow holdsPage visible={show} statusBarTranslucent onRequestClose={goBack}>
      {show ? (
        <ModalPage
          {...page}
          address={pageAddress(baseUrl, queryParams)}
          slide={slide}
          isShown={isShown}
          showPage={showPage}
          onClose={onClose}
        />
      ) : null}
    </DialogWindow>
  );
}
