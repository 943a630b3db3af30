import { StyleSheet } from 'react-native';
import type { AppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { leaveScreens } from '@/shell/services/navigation/leaving';
import { LumbrelConfirmModalButtonTypes } from '@/ui/dialogs/LumbrelConfirmModal';
import { openDialog } from '@/ui/dialogs/openDialog';
import { whenNoDialogIsUp } from '@/ui/dialogs/whenNoDialogIsUp';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const texts = {
  edit: {
    header: 'Edit Discard confirmation',
    body: 'Are you sure you want to discard your team edit?',
  },
  team: {
    header: 'Team Discard Confirmation',
    body: 'Are you sure you want to discard your team?',
  },
};

/**
 * `keep` runs when the user stays. It comes from whatever leads elsewhere, such as a link: while another
 * dialog is up, such a question waits. A step back can be pressed again.
 */
export function askToDiscard(store: AppStore, isEdit: boolean, discard: () => void, keep?: () => void) {
  const { header, body } = texts[isEdit ? 'edit' : 'team'];
  const stay = () => {
    question?.close();
    keep?.();
  };
  const question = openDialog(store, {
    modalType: ModalTypes.LumbrelConfirm,
    priority: ModalPriority.HIGH,
    viewProps: {
      name: 'create-team-back-confirmation',
      header,
      showBackground: false,
      children: (
        <CardText size={14} color={colors.textGrayDarker7} style={styles.body}>
          {body}
        </CardText>
      ),
      footerOptions: [
        {
          text: 'Discard',
          onPress: () => {
            question?.close();
            discard();
          },
        },
        { text: 'Cancel', type: LumbrelConfirmModalButtonTypes.PRIMARY, onPress: stay },
      ],
    },
    onClose: stay,
  });
  // By the time it asks again the team may have been saved or left, and there is no question.
  if (!question && keep) whenNoDialogIsUp(store, () => leaveScreens(discard, keep));
}

const styles = StyleSheet.create({ body: { lineHeight: 20, textAlign: 'center' } });
