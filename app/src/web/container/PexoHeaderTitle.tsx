import { StyleSheet, View } from 'react-native';
import { CardText, type CardTextProps } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** The title of a page that keeps its balance at the right. */
export const PexoHeaderTitle = ({ title, ...text }: Omit<CardTextProps, 'children'> & { title: string }) => (
  <View style={styles.box}>
    <CardText weight="bold" size={16} color={colors.textWhite} lines={1} {...text}>
      {title}
    </CardText>
  </View>
);

const styles = StyleSheet.create({ box: { flex: 1, justifyContent: 'center', paddingLeft: 12 } });
