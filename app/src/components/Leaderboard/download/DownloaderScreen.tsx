/*
 * Draws a still page with a spinner and a button that goes back. It knows nothing of the transfer:
 * no progress comes in, and leaving it cancels nothing. useTeamsTransfer opens it and, when the
 * transfer succeeds or fails, closes it if it is still in front.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { buttonStyles } from '@/ui/buttons/buttonStyles';
import { Picture } from '@/ui/common/Picture';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';

/** Shown while an iPhone fetches the file of the teams. The user may leave: the file comes all the same. */
export const DownloaderScreen = () => (
  <View style={styles.page}>
    <Picture source={require('@assets/images/download_team/fair_game.svg')} style={styles.picture} />
    <CardText weight="bold" size={Resp(fontSize.Size15)} color={colors.textGrayDarker8} style={styles.title}>
      FAIR PLAY
    </CardText>
    <ActivityIndicator size="large" color={colors.bgRed} />
    <CardText weight="bold" size={Resp(fontSize.Size17)} color={colors.textBlack} style={styles.state}>
      Downloading is in progress
    </CardText>
    <CardText size={Resp(fontSize.Size15)} color={colors.textGrayDarker7} style={styles.text}>
      {'Please stay on the app until the\ndownload is completed'}
    </CardText>
    <TouchableOpacity
      role="button"
      onPress={() => NavigationService.goBack()}
      style={[buttonStyles.btnPrimary, styles.button]}
    >
      <CardText weight="bold" size={14} color={colors.textWhite}>
        Keep Playing
      </CardText>
    </TouchableOpacity>
  </View>
);

/**
 * The picture has nearly the same proportions here as in the dialog, 45 by 51 against 39 by 44, so
 * a change to one size should keep the ratio. The text centres its lines because it carries a line
 * break of its own.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', padding: 40, backgroundColor: colors.bgWhite },
  picture: { width: 45, height: 51 },
  title: { marginTop: 10, marginBottom: 50 },
  state: { marginTop: 24, marginBottom: 10 },
  text: { textAlign: 'center', lineHeight: 22 },
  button: { marginTop: 40 },
});
