/*
 * Shows a sheet at the bottom of a dimmed window: a gradient panel with an optional close control,
 * a body and a footer. The sheet takes out the properties it uses itself and hands the rest, as
 * one set, to both the body and the footer, which pick their own. Taps and the back key just call
 * the caller's handlers; the sheet goes away when the caller sets `modalVisible` to false or
 * unmounts it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useContext } from 'react';
import { Pressable, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { base, radius } from '@/ui/theme/DesignTokens';
import { DialogWindow } from './DialogWindow';
import { GenericDialogBody, type GenericDialogBodyProps } from './GenericDialogBody';
import { GenericDialogFooter, type GenericDialogFooterProps } from './GenericDialogFooter';

type GenericDialogProps = GenericDialogBodyProps &
  GenericDialogFooterProps & {
    /**
     * Left out, the sheet is up as soon as it is mounted, since `DialogWindow` takes undefined for
     * true.
     */
    modalVisible?: boolean;
    /** False puts `children` in the place of image, title and text. */
    isModalBody?: boolean;
    children?: ReactNode;
    /**
     * False leaves out both buttons, but the back key still calls `onPressFirstBtn`.
     */
    isFooter?: boolean;
    /** The glyph of the close control; without one there is no control. */
    closeIcon?: IconName;
    closeIconColor?: string;
    closeIconSize?: number;
    closeStyle?: StyleProp<ViewStyle>;
    closeIconTestId?: string;
    onClose?: (result?: unknown) => void;
    onBackDropClick?: () => void;
    /**
     * Runs from left to right.
     */
    gradientColor?: readonly [string, string, ...string[]];
    modalStyle?: StyleProp<ViewStyle>;
    modalTestId?: string;
  };

/**
 * Two equal stops, because the gradient needs at least two colours even for an even ground.
 */
const white = [base.light0, base.light0] as const;

type GroundProps = { onPress: (() => void) | undefined; children: ReactNode };

/**
 * Takes touches only when a tap has something to do: an iPhone doesn't scroll inside a view that takes them.
 */
function Ground({ onPress, children }: GroundProps) {
  // A handler that comes or goes while the sheet is up changes the element's type, so React mounts
  // the content anew and its state is lost.
  if (!onPress) return <View style={styles.ground}>{children}</View>;
  // A Pressable is one accessible element by default, which would hide the buttons inside it from
  // a screen reader.
  return (
    <Pressable accessible={false} onPress={() => onPress()} style={styles.ground}>
      {children}
    </Pressable>
  );
}

/** The sheet at the bottom of the screen. The system's back key presses the first button. */
export function GenericDialog({
  modalVisible,
  isModalBody = true,
  children,
  isFooter = true,
  closeIcon,
  closeIconColor,
  closeIconSize = 12,
  closeStyle,
  closeIconTestId,
  onClose,
  onBackDropClick,
  gradientColor = white,
  modalStyle,
  modalTestId,
  ...content
}: GenericDialogProps) {
  // Read outside `DialogWindow`, so these are the insets around the sheet, not those the window
  // measures for its own content. `modalStyle` comes later in the style list and can replace this
  // padding.
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <DialogWindow
      visible={modalVisible}
      statusBarTranslucent
      animationType="fade"
      onRequestClose={() => content.onPressFirstBtn?.()}
    >
      <Ground onPress={onBackDropClick}>
        <LinearGradient
          {...setTestIdPlatform(modalTestId, modalTestId)}
          accessible={false}
          colors={gradientColor}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[radius.TL.x3, radius.TR.x3, { paddingBottom: insets?.bottom }, modalStyle]}
        >
          {closeIcon ? (
            <TouchableOpacity
              {...setTestIdPlatform(closeIconTestId, closeIcon)}
              role="button"
              hitSlop={10}
              onPress={(event) => onClose?.(event)}
              style={closeStyle}
            >
              <Icon name={closeIcon} color={closeIconColor} size={closeIconSize} />
            </TouchableOpacity>
          ) : null}
          {isModalBody ? <GenericDialogBody {...content} /> : children}
          {isFooter ? <GenericDialogFooter {...content} /> : null}
        </LinearGradient>
      </Ground>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', backgroundColor: base.darkAlpha5 },
});
