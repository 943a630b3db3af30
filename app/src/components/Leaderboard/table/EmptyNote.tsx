/*
 * Fills the place of an empty list with a sketch for the sport, a title and a subtitle, all
 * centred.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Picture } from '@/ui/common/Picture';
import { Title } from '@/ui/text/Title';
import { base, widthToDp } from '@/ui/theme/DesignTokens';
import { useContestPlace } from '../../Contests/contestPlace';
import { sketches } from '../../Lobby/matchLists/EmptyMatchList';

type EmptyNoteProps = {
  title: string;
  subtitle: string;
  /** Of the picture, in hundredths of the screen's width. */
  share?: number;
};

/** In the place of a list that has nothing to show. */
export function EmptyNote({ title, subtitle, share = 35.55 }: EmptyNoteProps) {
  const { match } = useContestPlace();
  // Stands in when the contest place has no match or the match has no sports type, so the sketch
  // then follows the sport selected in the store.
  const shown = useAppSelector((state) => state.match.sportsType);
  // Used for both width and height, so the picture's area is square. On a screen 400 wide the
  // default share gives about 142.
  const side = widthToDp(share);
  return (
    <View style={styles.area}>
      <Picture
        source={sketches[match?.sportsType ?? shown]}
        contentFit="contain"
        style={{ width: side, height: side }}
      />
      <Title title={title} textType="title16" weight="medium" color={base.dark200} styleProps={styles.text} />
      <Title title={subtitle} textType="title12" color={base.dark200} styleProps={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 40,
  },
  text: { textAlign: 'center' },
});
