/*
 * Lays out the buttons of a sheet in one row. The second button is always drawn; the first joins
 * it at the left when `isDoubleBtn` is set, and the two then share the width equally.
 */
import { StyleSheet, View } from 'react-native';
import { Buttons, type ButtonsProps } from '@/ui/buttons/Buttons';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { spacingX } from '@/ui/theme/spacingScales';

export type GenericDialogFooterProps = {
  /**
   * Without it `FirstBtnText` and `otherPropsFirstBtn` have no effect, though the sheet still
   * calls `onPressFirstBtn` for the back key.
   */
  isDoubleBtn?: boolean;
  FirstBtnText?: string;
  onPressFirstBtn?: () => void;
  otherPropsFirstBtn?: Partial<ButtonsProps>;
  SecondBtnText?: string;
  onPressSecondBtn?: () => void;
  /**
   * Spread last, so it can replace whatever is set here, even the title and `onPress`.
   */
  otherPropsSecondBtn?: Partial<ButtonsProps>;
  /**
   * Used for a single button alone; beside a first button, an id has to come through
   * `otherPropsSecondBtn`.
   */
  secondBtnTestId?: string;
};

const look = { btnSize: 'large', btnStyle: 'rounded', fontWeight: 'bold' } as const;

/** A single button is the one that the second one's properties describe. */
export function GenericDialogFooter({
  isDoubleBtn,
  FirstBtnText,
  onPressFirstBtn,
  otherPropsFirstBtn,
  SecondBtnText,
  onPressSecondBtn,
  otherPropsSecondBtn,
  secondBtnTestId,
}: GenericDialogFooterProps) {
  return (
    <View style={styles.footer}>
      {isDoubleBtn ? (
        <Buttons
          {...look}
          btnType="borderPrimary"
          title={FirstBtnText}
          onPress={() => onPressFirstBtn?.()}
          styleProps={styles.half}
          {...otherPropsFirstBtn}
        />
      ) : null}
      <Buttons
        {...look}
        btnType="primary"
        title={SecondBtnText}
        onPress={() => onPressSecondBtn?.()}
        styleProps={isDoubleBtn && styles.half}
        {...(isDoubleBtn ? undefined : setTestIdPlatform(secondBtnTestId, SecondBtnText))}
        {...otherPropsSecondBtn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacingX.x4.key,
    paddingHorizontal: spacingX.x6.key,
    paddingBottom: spacingX.x6.key,
  },
  half: { flex: 1 },
});
