/*
 * Shows a picture with a title and a line below it, centred in a box that is sized by the window.
 */
import { Image, StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';

/** In the place of contests that there aren't. */
export const NothingFound = ({ titleText, subtitleText }: { titleText: string; subtitleText: string }) => (
  <View style={styles.box}>
    <Image source={require('@assets/images/empty_list/sketch_1.svg')} style={styles.picture} />
    <CardText weight="bold" size={14}>
      {titleText}
    </CardText>
    <CardText size={12} color={colors.textGrayDarker3}>
      {subtitleText}
    </CardText>
  </View>
);

/**
 * Worked out once, when the module loads, and used for both sides: a window 360 wide gives a
 * square of about 200.
 */
const SIZE = windowSize.width * 0.5555;

const styles = StyleSheet.create({
  box: { height: windowSize.height * 0.6, alignItems: 'center', justifyContent: 'center', gap: 6 },
  picture: { width: SIZE, height: SIZE, resizeMode: 'contain' },
});
