/*
 * Shows the pictures to choose from as a wrapping, scrollable grid. It keeps no choice itself: a
 * press hands the url to onChoose, and the frame moves only when the caller passes a new current.
 */
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';

const { base } = CarromDesignTokens;

type Props = { urls: readonly string[]; current: string | undefined; onChoose: (url: string) => void };

/**
 * The url is the React key, so the list must not hold one twice. Test ids and labels count from 1:
 * the first picture is "Avatar 1".
 */
export const Avatars = ({ urls, current, onChoose }: Props) => (
  <ScrollView contentContainerStyle={styles.grid}>
    {urls.map((url, at) => (
      <TouchableOpacity
        key={url}
        {...setTestIdPlatform(TestIds.Carrom.avatarNumber(at + 1), `Avatar ${at + 1}`)}
        role="button"
        aria-selected={url === current}
        onPress={() => onChoose(url)}
        style={[styles.avatar, url === current && styles.current]}
      >
        <Picture uri={url} contentFit="cover" style={styles.picture} />
      </TouchableOpacity>
    ))}
  </ScrollView>
);

/**
 * The border is 3 wide on each avatar and merely transparent when not chosen, so choosing changes
 * a colour and shifts nothing.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', rowGap: 10, padding: 12 },
  avatar: {
    width: 72,
    height: 72,
    marginHorizontal: 8,
    borderRadius: 10,
    borderWidth: 3,
    borderColor: 'transparent',
    backgroundColor: base.secondary390,
    overflow: 'hidden',
  },
  current: { borderColor: base.success430 },
  picture: { width: '100%', height: '100%' },
});
