/*
 * Shows `Title` in its sizes, weights and colours, struck through and cut to one line, and a bare
 * `Text` to compare the platform's font with.
 */
import { Text, View } from 'react-native';
import { Title } from '@/ui/text/Title';
import { base } from '@/ui/theme/DesignTokens';
import { Section } from './Section';

export function TextSamples() {
  // `Section` lays its children out in a wrapping row. The full width puts these texts under each
  // other and gives the long one an edge to be cut at.
  return (
    <Section name="Text">
      <View style={{ width: '100%' }}>
        <Title title="₹ 2,50,000 to be won" textType="title24" weight="bold" color={base.primary0} />
        <Title title="Medium of size 16" textType="title16" weight="medium" color={base.dark200} />
        <Title title="Regular of size 14" textType="title14" weight="regular" color={base.dark400} />
        <Title title="Italic of size 12" textType="title12" weight="italic" color={base.dark450} />
        <Title title="₹ 49" textType="title14" weight="bold" strikeThrough color={base.dark600} />
        <Title
          title="One line that is too long for the width it gets, and is cut with an ellipsis at its end"
          textType="title12"
          lineValue={1}
          elipsisType="tail"
          color={base.dark200}
        />
        <Text style={{ fontWeight: 'bold' }}>The platform's own font in bold</Text>
      </View>
    </Section>
  );
}
