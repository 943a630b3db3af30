import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomInset } from '@/ui/common/BottomInset';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type PrizePanelProps = {
  heading: string | undefined;
  /** Prefix of the test ids of heading and cross. */
  name?: string;
  /** Under the heading, in the same bar. */
  more?: ReactNode;
  onClose: () => void;
  /** The system's back key; without it only the cross closes the panel. */
  onBack?: () => void;
  children: ReactNode;
};

/** The panel at the foot of the screen that tells what can be won. */
export const PrizePanel = (props: PrizePanelProps) => {
  const { heading, name = 'modal', more, onClose, onBack, children } = props;
  return (
    <DialogWindow visible animationType="fade" statusBarTranslucent onRequestClose={() => onBack?.()}>
      <View style={styles.ground}>
        <View style={styles.bar}>
          <CardText id={`${name}-header`} weight="bold" size={15} style={styles.heading}>
            {heading}
          </CardText>
          {more}
          <CloseControl
            {...setTestIdPlatform(`${name}-close-btn`, 'Close')}
            size={26}
            onPress={onClose}
            style={styles.close}
          />
        </View>
        <View style={styles.panel}>
          {children}
          <BottomInset />
        </View>
      </View>
    </DialogWindow>
  );
};

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.backgroungGrayLighter1 },
  bar: {
    minHeight: 41,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingVertical: 6,
    paddingHorizontal: 44,
    backgroundColor: colors.bgModalHeader,
  },
  heading: { textAlign: 'center' },
  close: { position: 'absolute', right: 10 },
  panel: { flexShrink: 1, backgroundColor: colors.bgWhite },
});
