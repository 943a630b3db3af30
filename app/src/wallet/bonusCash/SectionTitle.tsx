/*
 * Heads a section with a bold title and, if there is one, a smaller subtitle below it.
 */
import { View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { commonStyles } from './commonStyles';

type Props = { title: string; subtitle?: string; id?: string; subtitleId?: string };

/**
 * An empty subtitle gives null, not the empty string itself, which React Native does not accept
 * directly inside a View.
 */
export const SectionTitle = ({ title, subtitle, id, subtitleId }: Props) => (
  <View style={commonStyles.titleArea}>
    <CardText id={id} weight="bold" size={16} color={colors.textGrayDarker9}>
      {title}
    </CardText>
    {subtitle ? (
      <CardText id={subtitleId} size={12} color={colors.textGrayDarker4} style={{ marginTop: 2 }}>
        {subtitle}
      </CardText>
    ) : null}
  </View>
);
