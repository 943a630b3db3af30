/*
 * Supplies the two building blocks of the private contest panel: a section that folds under its
 * header, and a wide action button. Neither keeps state; what is open and what can be pressed is
 * decided by the parent and comes back in as props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Collapsible } from '@/ui/common/Collapsible';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * A press only calls `onToggle`; the section moves once the parent passes a new `isOpen`. The
 * title also serves as the test id, so rewording it changes the id, and two sections with one
 * title would share it.
 */
type PanelSectionProps = { title: string; isOpen: boolean; onToggle: () => void; children: ReactNode };

export const PanelSection = ({ title, isOpen, onToggle, children }: PanelSectionProps) => (
  <View style={styles.section}>
    <TouchableOpacity
      {...setTestIdPlatform(title, title)}
      role="button"
      aria-expanded={isOpen}
      onPress={onToggle}
      style={[styles.header, isOpen && styles.open]}
    >
      <CardText weight="bold" size={14} color={colors.textBlue}>
        {title}
      </CardText>
      <Icon name={isOpen ? 'chevron-down' : 'chevron-up'} size={16} color={colors.textBlue} />
    </TouchableOpacity>
    <Collapsible isOpen={isOpen}>
      <View style={styles.body}>{children}</View>
    </Collapsible>
  </View>
);

/**
 * `isOn` sets the colour and `aria-disabled`, not the `disabled` prop. Callers repeat the
 * condition in their own handlers, as the create and join handlers do, and a new caller should
 * too.
 */
type PanelButtonProps = { id: string; text: string; isOn: boolean; onPress: () => void };

/** Pale where a press has no answer yet. */
export const PanelButton = ({ id, text, isOn, onPress }: PanelButtonProps) => (
  <TouchableOpacity
    {...setTestIdPlatform(id, text)}
    role="button"
    aria-disabled={!isOn}
    onPress={onPress}
    style={[styles.button, !isOn && styles.pale]}
  >
    <CardText weight="bold" size={14} color={colors.textWhite}>
      {text}
    </CardText>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  section: {
    backgroundColor: colors.bgWhite,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
  },
  header: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  open: { backgroundColor: colors.bgBlueLighter1 },
  body: { gap: 12, padding: 16 },
  button: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.bgGreenDaker1,
  },
  pale: { backgroundColor: colors.bgGreenLighther1 },
});
