/*
 * Shows the restart dialog with texts from the remote config and hands the user's choice to its
 * caller. The first button calls `onClose` and the second `onSuccess`; what these do is decided
 * where the dialog is queued, so nothing restarts from here.
 */
import type { OtaUpdateModalProps } from '@/core/store/modalTypes';
import { GenericDialog } from '@/ui/dialogs/GenericDialog';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { widthToDp } from '@/ui/theme/DesignTokens';

type Props = OtaUpdateModalProps & {
  modalVisible?: boolean;
  onClose: () => void;
  onSuccess: () => void;
};

/**
 * Made once for the module, so each render passes the same object.
 */
const imageSize = { width: widthToDp(55.55), height: widthToDp(38.88) };

/** Offers the restart that an installed update waits for. */
export function OtaUpdateModal({ updateModal, modalVisible, onClose, onSuccess }: Props) {
  // Launcher passes `config?.messages?.updateModal`, which may be undefined; without texts no
  // dialog is drawn.
  if (!updateModal) return null;
  const { title, bodyTxt, negativeCta, positiveCta } = updateModal;
  return (
    <GenericDialog
      modalVisible={modalVisible}
      BodyImgUrl={require('@assets/images/app-update.svg')}
      BodyImgStyle={imageSize}
      BodyTitle={title}
      BodyText={bodyTxt}
      isDoubleBtn
      FirstBtnText={negativeCta}
      onPressFirstBtn={() => onClose()}
      otherPropsFirstBtn={setTestIdPlatform(TestIds.OTA.otaModalSkipBtn, negativeCta)}
      SecondBtnText={positiveCta}
      onPressSecondBtn={() => onSuccess()}
      otherPropsSecondBtn={setTestIdPlatform(TestIds.OTA.otaModalUpdateBtn, positiveCta)}
    />
  );
}
