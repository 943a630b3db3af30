/*
 * Shows a title, some lines of text and a row of buttons in a box in the middle of the screen. It
 * decides nothing itself: the caller supplies the buttons, and each handler has to take the
 * overlay away. The dialog's own close request is deliberately without effect.
 */
import { StyleSheet, View } from 'react-native';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { Buttons } from '../look/Buttons';
import { Title } from '../look/Title';

const ids = TestIds.Carrom;
const { base, widthToDp } = CarromDesignTokens;

/**
 * `text` is also the button's key and part of its test id, so two buttons of one overlay need
 * different texts. The colour picks a look: green is filled, blue only outlined.
 */
export type OverlayButton = { text: string; color: 'blue' | 'green'; onPress: () => void };

/**
 * With an empty `actionBtn` the user could not leave the overlay. The lines of `bodyText` serve as
 * keys and must differ as well.
 */
type Props = { title: string; bodyText: readonly string[]; actionBtn: readonly OverlayButton[] };

/** Why there is no game. Only its buttons close it. */
export const ValidationOverlay = ({ title, bodyText, actionBtn }: Props) => (
  <DialogWindow animationType="fade" statusBarTranslucent onRequestClose={() => {}}>
    <View style={styles.ground}>
      <View style={styles.box}>
        <Title
          {...setTestIdPlatform(ids.validationTitle(title), title)}
          title={title}
          textType="title16"
          weight="bold"
          color={base.light0}
          styleProps={styles.header}
        />
        <View
          {...setTestIdPlatform(ids.validationMessage(bodyText.join(',')), bodyText.join(' '))}
          style={styles.panel}
        >
          {bodyText.map((line) => (
            <Title key={line} title={line} textType="title14" color={base.dark200} styleProps={styles.line} />
          ))}
        </View>
        <View style={styles.buttons}>
          {actionBtn.map(({ text, color, onPress }) => (
            <Buttons
              key={text}
              {...setTestIdPlatform(ids.validationButton(text), text)}
              title={text}
              btnSize="medium"
              btnStyle="rounded"
              fontWeight="bold"
              onPress={onPress}
              styleProps={color === 'green' ? styles.green : styles.blue}
            />
          ))}
        </View>
      </View>
    </View>
  </DialogWindow>
);

/**
 * Both kinds of button have the same minimum width, so a short text such as "okay" gets a
 * full-sized one. Two of them with the gap need at least 118 + 16 + 118 = 252.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: base.darkAlpha600 },
  box: { width: widthToDp(84), borderRadius: 14, overflow: 'hidden', backgroundColor: '#0d3158' },
  header: { marginVertical: 14, textAlign: 'center' },
  panel: {
    alignItems: 'center',
    gap: 4,
    paddingVertical: 26,
    paddingHorizontal: 20,
    backgroundColor: base.dark930,
  },
  line: { textAlign: 'center', lineHeight: 22 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16, paddingVertical: 16 },
  green: { minWidth: 118, backgroundColor: '#12a53c', borderColor: '#12a53c' },
  blue: { minWidth: 118, backgroundColor: 'transparent', borderColor: base.light0 },
});
