/*
 * Draws the button pieces in their variants, in two sections: `Buttons` by type, size, badge and
 * gradient, then the pieces of the older screens. Short lists drive the repeated samples; the
 * others are written out because their props differ. No sample gets a press handler, so they show
 * looks and not behaviour.
 */
import { Text, View } from 'react-native';
import { Buttons } from '@/ui/buttons/Buttons';
import { type BtnType, btnTypes } from '@/ui/buttons/btnTypes';
import { buttonStyles } from '@/ui/buttons/buttonStyles';
import { CtaButton } from '@/ui/buttons/CtaButton';
import { Section } from './Section';

/**
 * Read from `btnTypes`, so a new type turns up by itself. The pattern is case-sensitive and drops
 * names such as `TabSelect` and `gradientPrimary`: tabs stand in a row of fixed height below, and
 * the gradient needs a prop of its own.
 */
const types = (Object.keys(btnTypes) as BtnType[]).filter((type) => !/^(Tab|gradient)/.test(type));
/**
 * Parts of style names: `Primary` gives `btnPrimary` for the box and `btnPrimaryText` for its
 * label. `as const` lets the compiler check the built keys against `buttonStyles`.
 */
const outlined = ['Primary', 'Secondary', 'Success', 'Warning', 'Danger', 'Transparent'] as const;
/**
 * `Success` adds `btnSuccessBgActive` and `btnSuccessTextActive`. They stand after the base styles
 * because the later entry of a style array wins.
 */
const active = ['Success', 'Warning', 'Danger'] as const;

export function ButtonSamples() {
  return (
    <>
      <Section name="Buttons">
        {types.map((type) => (
          <Buttons key={type} btnType={type} title={type} btnStyle="rounded" fontWeight="medium" />
        ))}
        <Buttons btnType="secondary" btnSize="small" title="Small" btnStyle="roundedPill" fontWeight="bold" />
        <Buttons btnType="secondary" btnSize="large" title="Large" btnStyle="rounded" fontWeight="bold" />
        <Buttons btnType="primary" title="Teams" value="3" btnStyle="rounded" badgePosition="topRight" />
        <Buttons
          btnType="secondary"
          title="₹ 39"
          subtitle="₹ 49 "
          stylePropsSub={{ textDecorationLine: 'line-through' }}
          value="2"
          btnStyle="rounded"
          badgePosition="verticalCenterRightOuter"
        />
        <Buttons btnType="primary" title="Filters" value="1" badgePosition="verticalCenterLeft" />
        <Buttons btnType="gradientPrimary" gradient title="Gradient" btnStyle="rounded" btnSize="large" />
        <View style={{ flexDirection: 'row', height: 40 }}>
          <Buttons btnType="TabSelect" title="Upcoming" />
          <Buttons btnType="Tab" title="Live" />
        </View>
      </Section>
      <Section name="Buttons of the older screens">
        <CtaButton type="greenBtn" text="Join" />
        <CtaButton type="blueBtn" text="Add Cash" />
        <CtaButton type="greenBtn" text="Join" disabled />
        <CtaButton type="blueBtn" text="Add Cash" disabled />
        <CtaButton type="hollowBlue" text="OK" />
        <CtaButton type="linkButton" text="Know More" />
        <CtaButton type="linkTxt" text="Terms" size="md" />
        {outlined.map((type) => (
          <View key={type} style={buttonStyles[`btn${type}`]}>
            <Text style={buttonStyles[`btn${type}Text`]}>{type}</Text>
          </View>
        ))}
        {active.map((type) => (
          <View key={type} style={[buttonStyles[`btn${type}`], buttonStyles[`btn${type}BgActive`]]}>
            <Text style={[buttonStyles[`btn${type}Text`], buttonStyles[`btn${type}TextActive`]]}>{type}</Text>
          </View>
        ))}
      </Section>
    </>
  );
}
