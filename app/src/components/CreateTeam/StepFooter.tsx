/*
 * Gives the steps of team making a common bar and the buttons to put in it. StepFooter lays its
 * children out in a row, and since a StepButton has flex 1, two of them share the width equally.
 * What a press does, and when a button is off or busy, is up to the caller.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** The ways on, at the foot of each step of a team. */
export function StepFooter({ children }: { children: ReactNode }) {
  return <View style={styles.footer}>{children}</View>;
}

type StepButtonProps = {
  id: string;
  textId?: string;
  text: string;
  /** Beside the way on. */
  isSecond?: boolean;
  /** Pale, and without effect. */
  isOff?: boolean;
  /**
   * Only adds the spinner. A button that must not be pressed meanwhile needs isOff as well, as
   * CaptainFooter does while saving.
   */
  isBusy?: boolean;
  onPress: () => void;
};

/**
 * When off, the handler is taken away and the opacity on touch stays at 1, so a press neither acts
 * nor seems to. The touchable itself is not disabled; aria-disabled tells assistive tools.
 */
export function StepButton({ id, textId, text, isSecond, isOff, isBusy, onPress }: StepButtonProps) {
  return (
    <TouchableOpacity
      {...setTestIdPlatform(id, text)}
      role="button"
      aria-disabled={isOff}
      activeOpacity={isOff ? 1 : 0.7}
      onPress={isOff ? undefined : onPress}
      style={[styles.button, isOff && styles.off, isSecond && styles.second]}
    >
      {isBusy ? <ActivityIndicator size="small" color={colors.textWhite} /> : null}
      <CardText
        id={textId}
        size={15}
        weight="bold"
        lines={1}
        color={isSecond ? colors.textBlue : colors.textWhite}
        style={isSecond && isOff && styles.offText}
      >
        {text}
      </CardText>
    </TouchableOpacity>
  );
}

/**
 * In the button's style list "second" comes after "off", so a second button keeps its white ground
 * even when off. That is why its text is faded by offText instead.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 9,
    backgroundColor: colors.bgWhite,
    boxShadow: '0 -2px 6px rgba(16, 32, 56, 0.12)',
  },
  button: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 6,
    backgroundColor: colors.bgBlueBtn,
  },
  off: { backgroundColor: colors.bgBlueBtnDisabled },
  second: { borderWidth: 1, borderColor: colors.borderBlueBtn, backgroundColor: colors.bgWhite },
  offText: { opacity: 0.7 },
});
