import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GenericDialog } from '@/ui/dialogs/GenericDialog';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';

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
      onClose={() => onClose()}
    >
      <CardText id="modal-header" weight="bold" size={size} style={styles.heading}>
        {heading}
      </CardText>
      {children}
    </GenericDialog>
  );
}

const styles = StyleSheet.create({ heading: { textAlign: 'center', paddingTop: 14, paddingBottom: 6 } });
