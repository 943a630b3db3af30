/*
 * Shows the header's way to the promotions screen, with a configured picture or, without one, a
 * gift icon. A press queues the analytics event and then navigates.
 */
import { useState } from 'react';
import { Screen } from '@/core/constants/Screen';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';
import { HeaderIcon } from './HeaderIcon';

function openPromotions() {
  Taxonomy.queue(TaxonomyEvents.FOOTER.T_PROMOTIONS_CLICKED, { initiationPoint: 'headerRightClick' });
  NavigationService.navigate(Screen.PROMOTIONS);
}

export function PromotionsIcon() {
  const store = useAppStore();
  // The initialiser runs once, at mount, so the picture stays the same for as long as the icon is
  // mounted. A configuration that arrives later shows only after a new mount.
  const [picture] = useState(
    () =>
      store.getState().root.configData.zkData?.appConfigs?.doubleYourWinnings?.matchLobby?.promotionsImgUrl,
  );
  return (
    <HeaderIcon
      {...setTestIdPlatform('header-right-promotions', 'Open Promotions Screen')}
      icon={picture}
      onPress={openPromotions}
    >
      <Icon name="gift" size={23} color={colors.textWhite} />
    </HeaderIcon>
  );
}
