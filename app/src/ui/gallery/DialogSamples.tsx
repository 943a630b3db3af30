/*
 * Lists a button for each dialog and toast, and shows the piece when its button is pressed. Some
 * samples go through the app's own actions or `showTopToast`, as a real caller would. The others
 * set `open`, which decides which of the dialogs drawn below is visible, and each of those comes
 * back to `close`.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { showGenericError, showLocationError } from '@/core/actions/errorActions';
import { isIOS } from '@/core/platformName';
import { useAppDispatch } from '@/core/store/hooks';
import { Buttons } from '@/ui/buttons/Buttons';
import { GenericDialog } from '@/ui/dialogs/GenericDialog';
import { LumbrelConfirmModal, LumbrelConfirmModalButtonTypes } from '@/ui/dialogs/LumbrelConfirmModal';
import { LumbrelModal } from '@/ui/dialogs/LumbrelModal';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import { VideoPlayer } from '@/ui/web/VideoPlayer';
import { Section } from './Section';

/**
 * The GPS sample dispatches the same action as the plain error and differs from it in this text
 * alone, so the wording is part of the sample.
 */
const gps = 'Your GPS seem to be disabled. Please turn on your GPS and try again.';
/**
 * Also the building block of the long error: 30 copies of 50 characters with 29 spaces between
 * them make 1529, to show how a dialog copes with more text than usual.
 */
const failure = 'Something went wrong. Our team is looking into it.';
const location = 'Please share your location to join contests.';
/**
 * The title is the button's label and its React key too, so no two samples may share one.
 */
type Sample = [title: string, show: () => void];
/**
 * One value instead of a flag for each dialog, so two of these can't be open together. Undefined
 * means that none is.
 */
type Open = 'sheet' | 'sheet with close' | 'question' | 'plain' | 'video';

export function DialogSamples() {
  const dispatch = useAppDispatch();
  const [open, setOpen] = useState<Open>();
  // Shared by all the dialogs below. It needs no name of the one to close, since only one can be
  // open.
  const close = () => setOpen(undefined);
  // Built anew at each render, which is cheap here. Where the platform is not iOS the spread adds
  // an empty array, so no gap is left in the list. The `as Sample` is needed because a bare array
  // literal would not be taken for a tuple.
  const samples: Sample[] = [
    ['Error dialog', () => dispatch(showGenericError(failure))],
    ['GPS dialog', () => dispatch(showGenericError(gps))],
    ['Long error', () => dispatch(showGenericError(Array(30).fill(failure).join(' ')))],
    // Only an iPhone has this dialog.
    ...(isIOS() ? [['Location dialog', () => dispatch(showLocationError(location, 4))] as Sample] : []),
    ['Error toast', () => dispatch(showGenericError(failure, 'TOAST'))],
    [
      'Toast',
      () => showTopToast({ text: 'Your team is saved', icon: 'check', iconColor: colors.toastGreen }),
    ],
    ['Question', () => setOpen('question')],
    ['Plain dialog', () => setOpen('plain')],
    ['Sheet', () => setOpen('sheet')],
    ['Sheet with close', () => setOpen('sheet with close')],
    ['Video', () => setOpen('video')],
  ];
  // The video player is mounted only while it is open, so closing it unmounts it. The other
  // dialogs stay mounted and are told by a prop whether to show. The first sheet can be left by
  // its two buttons; the second also passes `close` for its icon and for a press beside it.
  return (
    <Section name="Dialogs and toasts">
      {samples.map(([title, onPress]) => (
        <Buttons key={title} btnType="borderPrimary" btnStyle="rounded" title={title} onPress={onPress} />
      ))}
      <LumbrelConfirmModal
        modalVisible={open === 'question'}
        name="gallery"
        header="Leave without saving?"
        onClose={close}
        footerOptions={[
          { text: 'Maybe Later', onPress: close },
          { text: 'I Agree', type: LumbrelConfirmModalButtonTypes.PRIMARY, onPress: close },
        ]}
      >
        <Text style={{ textAlign: 'center', lineHeight: 20 }}>Your changes to this team will be lost.</Text>
      </LumbrelConfirmModal>
      {open === 'video' ? <VideoPlayer videoCode="?v=sample" close={close} /> : null}
      <LumbrelModal visible={open === 'plain'} header="How it works" onClose={close}>
        <Text style={{ padding: 20, lineHeight: 20 }}>Any content stands right under the header.</Text>
      </LumbrelModal>
      <GenericDialog
        modalVisible={open === 'sheet'}
        BodyTitle="App Update"
        BodyText="A new version is ready. It takes a few seconds."
        isDoubleBtn
        FirstBtnText="Skip"
        onPressFirstBtn={close}
        SecondBtnText="Update"
        onPressSecondBtn={close}
      />
      <GenericDialog
        modalVisible={open === 'sheet with close'}
        closeIcon="close"
        closeIconSize={20}
        closeIconColor={colors.textGrayDarker2}
        closeStyle={{ position: 'absolute', top: 16, right: 16, zIndex: 1 }}
        onClose={close}
        onBackDropClick={close}
        BodyTitle="Challenge won"
        BodyText="₹ 25 bonus cash is yours."
        gradientColor={['#fff7dd', '#fff7dd', '#f2dfb3']}
        SecondBtnText="Got it"
        onPressSecondBtn={close}
      />
    </Section>
  );
}
