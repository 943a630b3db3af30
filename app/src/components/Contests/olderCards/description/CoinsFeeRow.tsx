/*
 * Draws the legend line with the entry fee for VIP members, in the parts that useCoinParts finds,
 * and a link to the VIP page. The whole line is left out when there are no parts, and the link
 * alone when the navigation doesn't know that page.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { VipCrown } from '@/components/Commons/VipCrown';
import { Screen } from '@/core/constants/Screen';
import type { ContestRecord } from '@/core/records/contests';
import { knows, NavigationService } from '@/shell/services/navigation/NavigationService';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { CoinsEntryTag, useCoinParts } from '../../entry/CoinsEntryInfo';
import { LegendLine, LegendText } from './LegendLine';

const CAPTION = 'Entry fee for VIP: ';

/** What the entry would cost a member of the VIP club. Without a sum there is nothing to say. */
export function CoinsFeeRow({ contest }: { contest: ContestRecord }) {
  // A hook, so it has to run on each render, before the early return.
  const parts = useCoinParts(contest, true);
  if (!parts) return null;
  return (
    <LegendLine mark={<VipCrown size={16} />}>
      <View style={styles.row}>
        <LegendText>{CAPTION}</LegendText>
        <CoinsEntryTag {...parts} contestId={contest.contestId} hideOrText disableBg />
        {knows(Screen.VIPLANDING) ? (
          <TouchableOpacity
            role="link"
            hitSlop={8}
            onPress={() => NavigationService.navigate(Screen.VIPLANDING)}
            style={styles.link}
          >
            <CardText weight="medium" size={11} color={colors.textBlue}>
              More Info
            </CardText>
            <Icon name="caret-forward" size={9} color={colors.textBlue} />
          </TouchableOpacity>
        ) : null}
      </View>
    </LegendLine>
  );
}

/**
 * The row wraps on a narrow card. The link's automatic left margin keeps it at the right edge on
 * whichever line it lands.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 4 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 3, marginLeft: 'auto' },
});
