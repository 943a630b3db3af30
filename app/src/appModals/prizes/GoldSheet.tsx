/*
 * Wraps its children in a GenericDialog with a gold gradient, a centred heading and a cross in the
 * top right corner. It is visible as long as it is mounted, so the caller shows and hides it by
 * mounting and unmounting.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GenericDialog } from '@/ui/dialogs/GenericDialog';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { windowSize } from '@/ui/theme/windowSize';

const GOLD = [base.yellow9501, base.yellow9501, base.yellow850] as const;

type GoldSheetProps = { heading: string; size?: number; onClose: () => void; children: ReactNode };

/** The sheet of everything that belongs to the VIP club. Only its cross closes it. */
export function GoldSheet({ heading, size = 16, onClose, children }: GoldSheetProps) {
  return (
    <GenericDialog
      modalVisible
      isModalBody={false}
      isFooter={false}
      gradientColor={GOLD}
      closeIcon="close"
      closeIconColor={base.dark450}
      closeIconSize={20}
      closeIconTestId="close-btn"
      closeStyle={styles.close}
      onClose={() => onClose()}
    >
      <CardText id="modal-header" weight="bold" size={size} style={styles.heading}>
        {heading}
      </CardText>
      {children}
    </GenericDialog>
  );
}

/**
 * On a window 360 wide this is about 16. The heading then keeps 2 * 16 + 20 = 52 free on both
 * sides, room for the cross of 20 with an edge before and after it, so a long heading wraps before
 * it runs under the cross.
 */
const EDGE = windowSize.width * 0.0444;

const styles = StyleSheet.create({
  close: { position: 'absolute', zIndex: 1, top: EDGE, right: EDGE },
  heading: { textAlign: 'center', paddingTop: 14, paddingBottom: 6, paddingHorizontal: 2 * EDGE + 20 },
});
