/*
 * Puts the VIP price of a contest into a FactRow whose end is a link made of CoinsEntryInfo and a
 * chevron. Pressing the link navigates to the VIP screen and queues a click event.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { VipCrown } from '@/components/Commons/VipCrown';
import { CoinsEntryInfo } from '@/components/Contests/entry/CoinsEntryInfo';
import { Screen } from '@/core/constants/Screen';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { base } from '@/ui/theme/DesignTokens';
import { FactRow } from './FactRow';

/** What the entry would cost a member of the VIP club, and the way there. */
export function VipPriceRow({ contest, about }: { contest: ContestRecord; about: object }) {
  // The event carries about just as the parent built it, so a field added there turns up in this
  // event too.
  const open = () => {
    NavigationService.navigate(Screen.VIPLANDING);
    Taxonomy.queue(TaxonomyEvents.CONTEST_DETAILS.T_VIP_CLICK_ON_CONTEST_DETAIL, about);
  };
  // Only the link reacts to a press, not the crown or the text. Its hitSlop adds 8 on each side to
  // the small touch area.
  return (
    <FactRow
      id="vip-text-cd"
      mark={
        <View {...setTestIdPlatform('vip-icon-cd', 'VIP')}>
          <VipCrown size={18} />
        </View>
      }
      text="Discount for VIP users"
    >
      <TouchableOpacity
        {...setTestIdPlatform('more-info-cta', 'More')}
        role="link"
        hitSlop={8}
        onPress={open}
        style={styles.link}
      >
        <CoinsEntryInfo contest={contest} fromContestDetails disableBg />
        <Icon name="chevron-forward" size={11} color={base.dark400} />
      </TouchableOpacity>
    </FactRow>
  );
}

const styles = StyleSheet.create({ link: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
