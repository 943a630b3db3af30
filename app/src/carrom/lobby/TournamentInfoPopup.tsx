/*
 * Shows one message in a sheet at the bottom of the screen, over a darkened ground. It keeps no
 * state: the caller decides how long it is there, and the dialog's close request, a tap just above
 * the sheet and the button all end in the same `closeModal`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { BottomInset } from '@/ui/common/BottomInset';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { Buttons } from '../look/Buttons';
import { Mark } from '../look/marks';
import { Title } from '../look/Title';

const ids = TestIds.Carrom;
const { base } = CarromDesignTokens;

/** A tap this near to the sheet closes it. */
const STRIP = 200;

/**
 * The message is shown as it comes. `closeModal` has to clear its source, or the popup stays; the
 * button navigates nowhere itself, since the lobby already lies beneath.
 */
type Props = { message: string; closeModal: () => void };

/** Says that something about a tournament has failed. */
export const TournamentInfoPopup = ({ message, closeModal }: Props) => (
  <DialogWindow animationType="none" statusBarTranslucent onRequestClose={closeModal}>
    <View style={styles.ground}>
      <Pressable accessible={false} onPress={closeModal} style={styles.strip} />
      <View style={styles.sheet}>
        <View style={styles.body}>
          <View {...setTestIdPlatform(ids.trnWarningIcon)}>
            <Mark name="error" size={56} />
          </View>
          <Title
            {...setTestIdPlatform(ids.trnErrorMessage, message)}
            title={message}
            textType="title20"
            weight="bold"
            color={base.dark200}
            styleProps={styles.message}
          />
        </View>
        <View style={styles.footer}>
          <Buttons
            {...setTestIdPlatform(ids.trnFullLobby, 'GO TO LOBBY')}
            title="GO TO LOBBY"
            btnType="btnGradientPrimary"
            btnSize="large"
            btnStyle="rounded"
            gradient
            shadow
            fontWeight="medium"
            onPress={closeModal}
          />
        </View>
        <BottomInset />
      </View>
    </View>
  </DialogWindow>
);

/**
 * The ground pushes its children to the bottom, so the strip lies directly on top of the sheet.
 * Only those 200 units react to a tap; the ground above them has no handler.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', backgroundColor: base.darkAlpha600 },
  strip: { height: STRIP },
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: base.light0 },
  body: { alignItems: 'center', gap: 16, paddingTop: 32, paddingBottom: 28, paddingHorizontal: 24 },
  message: { textAlign: 'center' },
  footer: { padding: 16, borderTopWidth: 1, borderTopColor: base.dark930 },
});
