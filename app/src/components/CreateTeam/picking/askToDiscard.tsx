import { StyleSheet } from 'react-native';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import type { AppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { LumbrelConfirmModalButtonTypes } from '@/ui/dialogs/LumbrelConfirmModal';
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

export function askToDiscard(
  { dispatch, getState }: AppStore,
  isEdit: boolean,
  discard: () => void,
  keep = () => {},
) {
  const { header, body } = texts[isEdit ? 'edit' : 'team'];
  const close = () => void dispatch(removeModalFromQueue(ModalTypes.LumbrelConfirm));
  const stay = () => {
    close();
    keep();
  };
  dispatch(
    showModalWithQueue({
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
              close();
              discard();
            },
          },
          { text: 'Cancel', type: LumbrelConfirmModalButtonTypes.PRIMARY, onPress: stay },
        ],
      },
      onClose: stay,
    }),
  );
  // Behind a dialog that stays nobody can be asked.
  if (!getState().appModals.modals.some(({ modalType }) => modalType === ModalTypes.LumbrelConfirm)) keep();
}

const styles = StyleSheet.create({ body: { lineHeight: 20, textAlign: 'center' } });
