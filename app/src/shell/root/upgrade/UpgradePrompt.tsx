/*
 * Draws the content of the upgrade dialog in one of two forms. Before the download it lists what
 * is new and offers the upgrade; afterwards it confirms the start and leaves a single button. It
 * keeps no state: the caller chooses the form through `isDownloading` and acts on the presses
 * through the two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { CtaButton } from '@/ui/buttons/CtaButton';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { type AppUpdate, updatePoints } from './appUpdate';

/**
 * `onClose` serves both "Ok" and "Remind me later". With `update.forceUpgrade` the second is left
 * out, so the invitation has no button for putting the upgrade off.
 */
type Props = { update: AppUpdate; isDownloading: boolean; onUpgrade: () => void; onClose: () => void };

/** What the upgrade dialog holds, before its download and once that has begun. */
export function UpgradePrompt({ update, isDownloading, onUpgrade, onClose }: Props) {
  // Second line of the text, below the sentence with the version, which simply lacks its number if
  // the host gave none.
  const invitation = isDownloading
    ? 'Your download should start shortly.'
    : 'Click on Upgrade Now to enjoy the fastest fantasy experience';
  return (
    <View style={styles.prompt}>
      <CardText size={14} color={colors.textGrayDarker7} grows style={styles.text}>
        {`An updated version ${update.versionName ?? ''} of the app is now available.\n${invitation}`}
      </CardText>
      {isDownloading ? null : (
        <>
          <View style={styles.divider} />
          {updatePoints(update).map((point) => (
            <View key={point} style={styles.point}>
              <Icon name="checkmark" size={16} color={colors.bgGreenDaker1} />
              <CardText size={12} color={colors.textGrayDarker7} grows style={styles.pointText}>
                {point}
              </CardText>
            </View>
          ))}
        </>
      )}
      <View style={styles.divider} />
      {isDownloading ? (
        <CtaButton type="greenBtn" text="Ok" onPress={onClose} />
      ) : (
        <>
          <CtaButton type="greenBtn" text="UPGRADE NOW" onPress={onUpgrade} />
          {update.forceUpgrade ? null : (
            <CtaButton
              type="linkTxt"
              text="Remind me later"
              size="sm"
              onPress={onClose}
              style={styles.later}
            />
          )}
        </>
      )}
    </View>
  );
}

/**
 * `prompt` centres its children, which shrinks them to their content. The divider has none and
 * would get no width without `stretch`; the points need it to start at the left edge. `flex: 1`
 * makes a long point wrap beside its icon.
 */
const styles = StyleSheet.create({
  prompt: { alignItems: 'center', padding: 12 },
  text: { lineHeight: 20, textAlign: 'center' },
  divider: {
    alignSelf: 'stretch',
    height: StyleSheet.hairlineWidth,
    marginVertical: 12,
    backgroundColor: colors.grayseven2,
  },
  point: { alignSelf: 'stretch', flexDirection: 'row', marginBottom: 6 },
  pointText: { flex: 1, marginLeft: 8, lineHeight: 16 },
  later: { marginTop: 12 },
});
