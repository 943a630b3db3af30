import { StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/common/Picture';
import { Title } from '@/ui/text/Title';
import { base, widthToDp } from '@/ui/theme/DesignTokens';

type EmptyNoteProps = {
  title: string;
  subtitle: string;
  /** Of the picture, in hundredths of the screen's width. */
  share?: number;
};

/** In the place of a list that has nothing to show. */
export function EmptyNote({ title, subtitle, share = 35.55 }: EmptyNoteProps) {
  const side = widthToDp(share);
  return (
    <View style={styles.area}>
      <Picture
        source={require('@assets/images/empty_list/sketch_1.svg')}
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
