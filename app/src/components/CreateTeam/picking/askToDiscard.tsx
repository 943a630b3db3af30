import { StyleSheet } from 'react-native';
import type { AppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { watchUser } from '@/core/store/watchUser';
import { leaveScreens } from '@/shell/services/navigation/leaving';
import { LumbrelConfirmModalButtonTypes } from '@/ui/dialogs/LumbrelConfirmModal';
import { openDialog } from '@/ui/dialogs/openDialog';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { whenClear } from '@/ui/toast/whenClear';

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
  if (!question && keep) leaveLater(store, discard, keep);
}

/**
 * Asks again once the other dialog has closed. By then the team may have been saved or left, and there is no
 * question.
 */
function leaveLater({ getState, subscribe }: AppStore, leave: () => void, stay: () => void) {
  const hasLeft = watchUser(getState);
  const dialogs = { isOn: () => getState().appModals.modals.length > 0, subscribe };
  whenClear(() => hasLeft() || leaveScreens(leave, stay), 0, dialogs);
}

const styles = StyleSheet.create({ body: { lineHeight: 20, textAlign: 'center' } });
