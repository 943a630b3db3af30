/*
 * Draws the way to the rummy app in two shapes, a full-width menu row and a small header pill.
 * Both take their tap from useRummySwitch, which acts on the current offer, and both render
 * nothing without one. The header form is also bound to the lobby through useHeaderSwitch.
 */
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Config } from '@/core/constants/Config';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { useAppSelector } from '@/core/store/hooks';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { RummyMark } from './RummyMark';
import { SwitchTooltip } from './SwitchTooltip';
import { useHeaderSwitch, useRummySwitch } from './useRummySwitch';

const TITLE = 'Switch to Tavrelo';

function MenuForm() {
  // True makes the press report the More menu as its starting point; what the tap then does is the
  // same as in the header.
  const { isOffered, press } = useRummySwitch(true);
  if (!isOffered) return null;
  return (
    <Pressable
      {...setTestIdPlatform('goToRummy', TITLE)}
      role="button"
      onPress={press}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <RummyMark size={22} />
      <CardText size={14} color={colors.textGrayDarker8} lines={1} style={styles.title}>
        {TITLE}
      </CardText>
      <Icon name="chevron-forward" size={18} color={colors.textGrayLighter1} />
    </Pressable>
  );
}

function HeaderForm() {
  // Decides over the tooltip alone; the button appears in other flavours too.
  const isPrimary = useAppSelector(({ root }) => root.configData.appFlavor === Config.LUMBREL_PRIMARY);
  const isShown = useHeaderSwitch();
  // isOffered is left aside here because it is wider than isShown: an offer can also exist on the
  // More screen.
  const { press } = useRummySwitch(false);
  // Stays below the hooks, which have to run in the same order on each render.
  if (!isShown) return null;
  return (
    <View>
      <TouchableOpacity
        {...setTestIdPlatform('goToRummy', TITLE)}
        role="button"
        hitSlop={8}
        onPress={press}
        style={styles.button}
      >
        <RummyMark size={20} />
        <CardText size={10} weight="bold" color={colors.textWhite}>
          Rummy
        </CardText>
      </TouchableOpacity>
      {isPrimary ? <SwitchTooltip /> : null}
    </View>
  );
}

/** The way to the rummy app of the house: in the lobby's header, or as a row of the More menu. */
export function RummySwitchButton({ type }: { type?: 'more-menu' }) {
  // Returns before either form is mounted, so none of their hooks run in a Play Store build.
  if (isPlaystoreBuild) return null;
  return type === 'more-menu' ? <MenuForm /> : <HeaderForm />;
}

/**
 * The pill's radius of 13 is half its height of 26, which rounds its ends fully. With the hitSlop
 * of 8 on each side the touch area grows from 61 by 26 to 77 by 42.
 */
const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 1,
    paddingHorizontal: 16,
    backgroundColor: colors.bgWhite,
  },
  pressed: { backgroundColor: colors.bgGrayLighter7 },
  title: { flex: 1, marginHorizontal: 14 },
  button: {
    width: 61,
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    marginLeft: 12,
    borderRadius: 13,
    backgroundColor: 'rgba(0, 0, 0, 0.22)',
  },
});
