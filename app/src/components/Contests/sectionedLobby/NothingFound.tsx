/*
 * Fills the place of an empty list with a sketch for the sport and two lines of text from the
 * caller.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { sketches } from '@/components/Lobby/matchLists/EmptyMatchList';
import { useAppSelector } from '@/core/store/hooks';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { useContestPlace } from '../contestPlace';

type NothingFoundProps = { titleText: string; subtitleText: string };

/** In the place of contests that there aren't. */
export function NothingFound({ titleText, subtitleText }: NothingFoundProps) {
  const { match } = useContestPlace();
  // The sport selected in the app stands in as long as the match isn't known; a known match's own
  // sport goes first.
  const shown = useAppSelector((state) => state.match.sportsType);
  return (
    <View style={styles.box}>
      <Image source={sketches[match?.sportsType ?? shown]} contentFit="contain" style={styles.picture} />
      <CardText weight="bold" size={14}>
        {titleText}
      </CardText>
      <CardText size={12} color={colors.textGrayDarker3}>
        {subtitleText}
      </CardText>
    </View>
  );
}

/**
 * A square of a little over half the window's width, 222.2 for a window 400 wide. It is worked out
 * once, when the module loads, so a later change of the window's size doesn't reach it.
 */
const SIZE = windowSize.width * 0.5555;

const styles = StyleSheet.create({
  box: { height: windowSize.height * 0.6, alignItems: 'center', justifyContent: 'center', gap: 6 },
  picture: { width: SIZE, height: SIZE },
});
