/*
 * Shows a modal that explains substitutes with a looping scene and two numbered steps. It keeps no
 * state: pressing the confirm button calls onConfirm, and whoever renders the modal decides when
 * it goes away.
 */
import { StyleSheet, View } from 'react-native';
import { UIModal } from '@/ui/dialogs/UIModal';
import { CardText } from '@/ui/text/CardText';
import { colors, Resp } from '@/ui/theme/LegacyTheme';
import { SubstitutionScene } from './SubstitutionScene';

/**
 * The order here is the order on screen, and the badge number comes from the position. Titles
 * serve as React keys, so no two may be the same.
 */
const steps = [
  { title: 'Add Substitutes', text: 'Strengthen your squad with 4 additional players as Substitutes' },
  {
    title: 'Player Not Playing?',
    text: 'Substitutes will replace members of your playing XI who are NOT PLAYING',
  },
];

/**
 * A badge with the number on the left, and beside it the title over one bulleted line of text.
 */
function Step({ number, title, text }: { number: number; title: string; text: string }) {
  return (
    <View style={styles.step}>
      <View style={styles.badge}>
        <CardText size={9} weight="bold" color={colors.textWhite}>
          STEP
        </CardText>
        <CardText size={20} weight="bold" color={colors.textWhite} style={styles.number}>
          {number}
        </CardText>
      </View>
      <View style={styles.texts}>
        <CardText size={15} weight="bold" color={colors.textGrayDarker9}>
          {title}
        </CardText>
        <View style={styles.line}>
          <View style={styles.dot} />
          <CardText size={13} color={colors.textGrayDarker5} style={styles.text}>
            {text}
          </CardText>
        </View>
      </View>
    </View>
  );
}

/** Stands between a new user of substitutes and the first save. */
export function SubstitutesIntro({ onConfirm }: { onConfirm: () => void }) {
  // The modal is visible for as long as it is mounted, so it closes by no longer being rendered.
  // With the cancel button off, the confirm button is the one that this component offers.
  return (
    <UIModal
      modalVisible
      modalData={{ header: 'Introducing Substitutes', confirmText: 'OK, GOT IT', confirmCallback: onConfirm }}
      background={false}
      cancelButton={false}
      blueConfirmButton
      footerStyle={styles.footer}
      bodyStyle={styles.body}
    >
      <SubstitutionScene />
      <View style={styles.steps}>
        {steps.map((step, at) => (
          <Step key={step.title} number={at + 1} {...step} />
        ))}
      </View>
    </UIModal>
  );
}

/**
 * The body has no padding, so the scene reaches its edges, and the steps bring their own. They
 * share what the scene leaves of the fixed height: with a body of 470 and a scene of 310 that is
 * 160, with 510 it is 200.
 */
const styles = StyleSheet.create({
  body: { height: Resp({ sm: 470, md: 500, lg: 510 }), paddingHorizontal: 0, paddingVertical: 0 },
  footer: { height: 50, paddingVertical: 4 },
  steps: { flex: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 16 },
  step: { flexDirection: 'row', gap: 12 },
  badge: {
    width: 46,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.bgBlueDarker1,
  },
  number: { lineHeight: 23 },
  texts: { flex: 1, gap: 3 },
  line: { flexDirection: 'row', gap: 7 },
  dot: { width: 5, height: 5, marginTop: 7, borderRadius: 3, backgroundColor: colors.bgBlueDarker1 },
  text: { flex: 1, lineHeight: 18 },
});
