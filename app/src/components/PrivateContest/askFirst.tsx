/*
 * Makes a thunk that queues a high-priority confirm dialog with a text and two buttons. The caller
 * supplies wording and steps, while the closing is added here, so callers needn't remove the
 * dialog themselves.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import type { AppThunk } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { LumbrelConfirmModalButtonTypes } from '@/ui/dialogs/LumbrelConfirmModal';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type Answer = { text: string; onPress?: () => void };
type Question = {
  name: string;
  header: string;
  body: ReactNode;
  /** Test id. */
  bodyId: string;
  /**
   * The order matters: the first becomes the ordinary button, the second gets the primary look.
   */
  answers: [plain: Answer, primary: Answer];
};

/** A question with two answers. Each closes the dialog before it does what it says. */
export const askFirst =
  ({ name, header, body, bodyId, answers: [plain, primary] }: Question): AppThunk =>
  (dispatch) => {
    // Returns a handler for later. Removal goes by modal type, so it must come before the step: a
    // step that queues another confirm dialog could otherwise lose it again. An answer without
    // onPress just closes.
    const closeThen = (step?: () => void) => () => {
      dispatch(removeModalFromQueue(ModalTypes.LumbrelConfirm));
      step?.();
    };
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.LumbrelConfirm,
        priority: ModalPriority.HIGH,
        viewProps: {
          name,
          header,
          showBackground: false,
          children: (
            <CardText id={bodyId} size={14} color={colors.textGrayDarker7} grows style={styles.body}>
              {body}
            </CardText>
          ),
          footerOptions: [
            { text: plain.text, onPress: closeThen(plain.onPress) },
            {
              text: primary.text,
              type: LumbrelConfirmModalButtonTypes.PRIMARY,
              onPress: closeThen(primary.onPress),
            },
          ],
        },
      }),
    );
  };

const styles = StyleSheet.create({ body: { lineHeight: 20, textAlign: 'center' } });
