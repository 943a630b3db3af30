/*
 * Draws the scratch card bar: picture, message with an optional expiry tag, and a claim button on
 * a gold ground. It holds no state; the texts and the press action come from the parent. Only the
 * extra height for the footer's round button is read here, through `useLauncherReach`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Buttons } from '@/ui/buttons/Buttons';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { Title } from '@/ui/text/Title';
import { base, widthToDp } from '@/ui/theme/DesignTokens';
import { ScratchCardPicture } from './ScratchCardPicture';
import type { ScratchCardTexts } from './scratchCardTexts';
import { useLauncherReach } from './useLauncherReach';

const GOLD = ['#f8c549', '#fff3cf', '#f8c549'] as const;

/**
 * The card and the button share one action, so a press anywhere on the bar does the same. The card
 * itself is not an accessibility element, which lets a screen reader reach the texts and the
 * button one by one.
 */
export function SmartWinBarComp({
  body,
  expiry,
  button,
  onPress,
}: ScratchCardTexts & { onPress: () => void }) {
  // The reach is added to the height and again as bottom padding, so the content keeps its place
  // above the round button. With a reach of 14, the bar grows by 14 and the row is still centred
  // in the upper `HEIGHT`.
  const launcher = useLauncherReach();
  return (
    <TouchableOpacity accessible={false} activeOpacity={0.95} onPress={onPress} style={styles.card}>
      <LinearGradient
        colors={GOLD}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.ground, { height: HEIGHT + launcher, paddingBottom: launcher }]}
      >
        <ScratchCardPicture width={widthToDp(16.66)} />
        <View style={styles.texts}>
          <Title
            {...setTestIdPlatform('smartWinZoneTitle', body)}
            title={body}
            textType="title12"
            weight="bold"
            lineValue={1}
            elipsisType="tail"
            color={base.dark200}
          />
          {expiry ? (
            <View style={styles.expiry}>
              <Icon name="time-outline" size={widthToDp(3.33)} color={base.danger0} />
              <Title
                {...setTestIdPlatform('ExpiryTag', expiry)}
                title={expiry}
                textType="title10"
                textCase="uppercase"
                weight="medium"
                lineValue={1}
                elipsisType="tail"
                color={base.danger0}
                styleProps={styles.expiryText}
              />
            </View>
          ) : null}
        </View>
        <Buttons
          {...setTestIdPlatform('ClaimNow', button)}
          btnType="link"
          btnSize="medium"
          btnStyle="rounded"
          fontWeight="bold"
          textTransform="capitalize"
          title={button}
          onPress={onPress}
          textStyleProps={{ fontSize: widthToDp(3.33) }}
        />
      </LinearGradient>
    </TouchableOpacity>
  );
}

/**
 * Used by both the card and the ground: the card's corners shape the shadow, and the gradient must
 * round its own, because the card doesn't clip it.
 */
const RADIUS = 14;
const HEIGHT = widthToDp(13.33);

/**
 * `texts` takes the width left between picture and button. The expiry tag is at most as wide as
 * that, and its text may shrink, so a long one is cut with an ellipsis while the clock keeps its
 * size.
 */
const styles = StyleSheet.create({
  card: {
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    boxShadow: '0 -3px 12px rgba(110, 71, 13, 0.28)',
  },
  ground: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: '#d9a02b',
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
  },
  texts: { flex: 1, alignItems: 'flex-start', marginHorizontal: 8, gap: 3 },
  expiry: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 20,
    backgroundColor: base.yellow950,
  },
  expiryText: { flexShrink: 1 },
});
