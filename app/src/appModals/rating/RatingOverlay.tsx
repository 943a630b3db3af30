/*
 * Runs the rating dialog as a small state machine: the service's message is parsed into a table of
 * steps, and the current name picks the one to draw. The steps move on through setOverlay, which
 * also records whether the last one should lead to the platform's rating prompt. A name without an
 * entry in the table closes the dialog.
 */
import { useEffect, useState } from 'react';
import { DialogGround } from '@/ui/dialogs/DialogGround';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { colors } from '@/ui/theme/LegacyTheme';
import { MainFeedback } from './MainFeedback';
import { type Rating, readRatingSteps, stepName } from './ratingSteps';
import { ThankYouForFeedback } from './ThankYouForFeedback';
import { WriteReview } from './WriteReview';

export type RatingOverlayProps = {
  /** The zone message as it came. */
  configData?: unknown;
  sendEventToEds: (rating: Rating) => void;
  launchPlatformRatingModal: () => void;
  modalVisible?: boolean;
  onClose: () => void;
};

/** Asks whether the user likes the app, in the steps that the service names. */
export function RatingOverlay(props: RatingOverlayProps) {
  const { configData, sendEventToEds, launchPlatformRatingModal, modalVisible, onClose } = props;
  // Parsed once per mount; a configData that changes later is not read again.
  const [{ first, steps }] = useState(() => readRatingSteps(configData));
  const [currentModal, setCurrentModal] = useState(first);
  const [triggerAppStoreModal, setTriggerAppStoreModal] = useState(true);

  // WriteReview passes false here, so a user who has just sent a suggestion is thanked without
  // being sent on to the store.
  const setOverlay = (name: string | undefined, trigger = true) => {
    setCurrentModal(stepName(name));
    setTriggerAppStoreModal(trigger);
  };

  const step = steps.get(currentModal);
  // There would be no way out of an empty backdrop.
  useEffect(() => {
    // The dependency is a boolean, so this runs on mount and when a step goes missing or comes
    // back, not on each change of step.
    if (!step) onClose();
  }, [!step]);
  // Must stay below the hooks, since React needs the same hooks in each render.
  if (!step) return null;

  return (
    <DialogWindow visible={modalVisible} statusBarTranslucent animationType="fade" onRequestClose={() => {}}>
      <DialogGround color={colors.backgroungGrayLighter5}>
        {step.name === 'MainFeedback' ? (
          <MainFeedback
            texts={step.texts}
            sendEventToEds={sendEventToEds}
            setOverlay={setOverlay}
            onClose={onClose}
          />
        ) : null}
        {step.name === 'WriteReview' ? (
          <WriteReview texts={step.texts} setOverlay={setOverlay} onClose={onClose} />
        ) : null}
        {step.name === 'ThankYouForFeedback' ? (
          <ThankYouForFeedback
            texts={step.texts}
            asksForStore={triggerAppStoreModal}
            onDone={() => {
              // The dialog is closed before the platform's own prompt is launched.
              onClose();
              if (triggerAppStoreModal) launchPlatformRatingModal();
            }}
          />
        ) : null}
      </DialogGround>
    </DialogWindow>
  );
}
