/*
 * Shows a full-screen overlay with the main booster and, below it, a sideways row of others. All
 * of its data comes in `modalData`; without a main booster it draws nothing and closes itself
 * through `onClose`.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { HeroBooster } from './HeroBooster';
import { OtherBooster } from './OtherBooster';
import { type Booster, type HeroPerk, shownAmount } from './perks';

export type ProductDrivenOverlayProps = {
  /**
   * Everything here may be missing. The row of others needs an array of at least two: one entry
   * shows no row, two show cards at positions 1 and 2.
   */
  modalData?: { heroPerk?: HeroPerk; otherPerk?: Booster[] } | null;
  modalVisible?: boolean;
  /**
   * Also called by the overlay itself when there is no main booster, so it can run without a tap.
   */
  onClose: () => void;
};

const ids = TestIds.LoyaltyPoints;

/** How much bonus cash a booster still needs, and what else there is. */
export function ProductDrivenOverlay({ modalData, modalVisible, onClose }: ProductDrivenOverlayProps) {
  // Null and undefined data both end up as no main booster.
  const { heroPerk, otherPerk } = modalData ?? {};
  // Closing also clears the stored message, which would come back on every contest screen.
  useEffect(() => {
    // The dependency is a boolean, so this runs on mounting and when the main booster appears or
    // goes, not for each new `modalData` object or `onClose` function.
    if (!heroPerk) onClose();
  }, [!heroPerk]);
  // Must stay below the effect: hooks have to run in every render, and it is the effect that
  // closes the overlay when this returns null.
  if (!heroPerk) return null;

  // Formatted like the figure on the main card, so title and card name the same amount.
  const title = `Need ${shownAmount(heroPerk.coinNeeded)} more Bonus Cash`;
  return (
    <DialogWindow
      visible={modalVisible}
      statusBarTranslucent
      animationType="fade"
      onRequestClose={() => onClose()}
    >
      <View style={styles.ground}>
        <View style={styles.header}>
          <CardText
            id={ids.pdoHeader}
            weight="bold"
            size={16}
            color={colors.textWhite}
            grows
            style={styles.title}
          >
            {title}
          </CardText>
          <CloseControl {...setTestIdPlatform(ids.close)} onPress={() => onClose()} />
        </View>
        <HeroBooster booster={heroPerk} />
        {Array.isArray(otherPerk) && otherPerk.length > 1 ? (
          <View style={styles.others}>
            <CardText
              id={ids.otherBoosterTitle}
              weight="bold"
              size={14}
              color={colors.textWhite}
              grows
              style={styles.subtitle}
            >
              Other Boosters
            </CardText>
            <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
              {otherPerk.map((booster, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the list doesn't change while it shows
                <OtherBooster key={index} booster={booster} position={index + 1} />
              ))}
            </ScrollView>
          </View>
        ) : null}
      </View>
    </DialogWindow>
  );
}

/**
 * The header has 46 of padding on the left against 16 on the right; the extra 30 offsets the close
 * control, which would otherwise push the centred title to the left.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'center', backgroundColor: colors.backgroungGrayLighter5 },
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 46, paddingRight: 16, marginBottom: 18 },
  title: { flex: 1, textAlign: 'center' },
  others: { marginTop: 28 },
  subtitle: { marginHorizontal: 16, marginBottom: 10 },
  row: { gap: 10, paddingHorizontal: 16 },
});
