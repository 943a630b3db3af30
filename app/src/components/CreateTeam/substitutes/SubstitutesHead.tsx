/*
 * Draws one line that says how many substitutes may be chosen, with a link to the page about their
 * rules. The number is the count of places that the parent has set up. A press on the link first
 * queues an analytics event for the match and then opens the page.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Screen } from '@/core/constants/Screen';
import type { RootStackParams } from '@/shell/navigation/rootStackParams';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Icon } from '@/ui/icons/Icon';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isSmallPhone } from '@/ui/theme/windowSize';

/** How many substitutes a team may have, and the way to their rules. */
export function SubstitutesHead({ matchId, count }: { matchId: number; count: number }) {
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const openRules = () => {
    Taxonomy.queue(TaxonomyEvents.SUBSTITUTE.CLICK_ON_SUB_RULE_SUBSTITUTE, { matchId });
    navigation.navigate(Screen.SUBS_INFO);
  };
  return (
    <View style={styles.line}>
      <CardText id={TestIds.ChooseSubstitute.subsRuleInfo} size={13} color={colors.textGrayDarker7}>
        {'Select up to '}
        <CardText weight="bold">{count}</CardText>
        {' substitutes'}
      </CardText>
      <TouchableOpacity role="link" hitSlop={12} onPress={openRules} style={styles.link}>
        <CardText id="subs-rules-cta" size={12} weight="bold" color={colors.textBlue}>
          Subs Rules
        </CardText>
        <Icon name="chevron-forward" size={13} color={colors.textBlue} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * On a small phone the text and the link share a row, pushed to its two ends. On larger ones the
 * text is centred and the link is taken out of the flow, 12 from the right edge, so that its width
 * doesn't push the text off centre. Both layouts leave the same 12 on the right, by padding or by
 * position.
 */
const styles = StyleSheet.create({
  line: isSmallPhone
    ? {
        height: 30,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        paddingHorizontal: 12,
      }
    : { height: 30, alignItems: 'center', justifyContent: 'center' },
  link: {
    position: isSmallPhone ? 'relative' : 'absolute',
    right: isSmallPhone ? 0 : 12,
    flexDirection: 'row',
    alignItems: 'center',
  },
});
