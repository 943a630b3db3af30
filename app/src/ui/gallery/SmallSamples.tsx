/*
 * Shows the smaller shared pieces: tooltips, input fields, a list and a text that changes each
 * second. The arrow positions serve twice, as the tooltips to draw and as ready data for the list.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { FloatingLabelInput } from '@/ui/common/FloatingLabelInput';
import { Tooltip } from '@/ui/common/Tooltip';
import { tooltipArrows } from '@/ui/common/tooltipStyles';
import { useSecondTick } from '@/ui/hooks/useSecondTick';
import { List } from '@/ui/list/List';
import { Title } from '@/ui/text/Title';
import { base } from '@/ui/theme/DesignTokens';
import { Section } from './Section';

/**
 * `Object.keys` is typed as plain strings, hence the cast. A position added to `tooltipArrows`
 * appears in both places without a change here.
 */
const positions = Object.keys(tooltipArrows) as (keyof typeof tooltipArrows)[];

/**
 * A component of its own, so that the tick draws this one text again and not all the samples
 * around it.
 */
function Clock() {
  const now = useSecondTick();
  return <Title title={new Date(now).toLocaleTimeString()} textType="title12" />;
}

export function SmallSamples() {
  // Only the first field can be typed into. The second keeps a fixed value, so that its error
  // state stays in view.
  const [name, setName] = useState('');
  return (
    <>
      <Section name="Tooltips">
        {positions.map((position) => (
          <Tooltip
            key={position}
            title={position}
            position={position}
            tooltipSize="tooltipLg"
            bgColor={base.dark270}
            textColor={base.light0}
          />
        ))}
      </Section>
      <Section name="Fields">
        <View style={{ width: '46%' }}>
          <FloatingLabelInput
            label="Contest Name"
            value={name}
            onChangeText={setName}
            requiredAsterix
            error=""
          />
        </View>
        <View style={{ width: '46%' }}>
          <FloatingLabelInput label="Entry Fee (\u20b9)" value="4" error="Entry fee should be at least ₹ 5" />
        </View>
      </Section>
      <Section name="List">
        <List
          horizontal
          data={positions}
          keyExtractor={(position) => position}
          renderItem={({ item }) => <Title title={item} textType="title12" styleProps={{ padding: 10 }} />}
          style={{ width: '100%', height: 40 }}
        />
      </Section>
      <Section name="Ticker">
        <Clock />
      </Section>
    </>
  );
}
