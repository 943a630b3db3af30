/*
 * Draws a box of fixed size with a picture in it and a name strip laid over the picture. Either
 * part is left out when its prop is missing or empty, and the box keeps its 99 by 112 all the
 * same.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/common/Picture';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * The last stop repeats the orange with an alpha of 00, so the strip is solid over its left half
 * and fades out over the right one.
 */
const ORANGE = ['#E46810', '#E46810', '#E4681000'] as const;
const across = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

/** The expert, with the name on a strip over the picture's foot. */
export const VipExpertPortrait = ({ name, imgUrl }: { name?: string; imgUrl?: string }) => (
  <View style={styles.portrait}>
    {imgUrl ? (
      <Picture uri={imgUrl} contentFit="contain" testID="expert-image" style={styles.picture} />
    ) : null}
    {name ? (
      <LinearGradient colors={ORANGE} {...across} style={styles.strip}>
        <CardText id="expert-name" size={9} color={colors.textWhite} lines={1}>
          {name}
        </CardText>
      </LinearGradient>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  portrait: { width: 99, height: 112, alignSelf: 'flex-end' },
  picture: { width: '100%', height: '100%' },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 6,
    height: 16,
    justifyContent: 'center',
    paddingLeft: 8,
    paddingRight: 20,
  },
});
