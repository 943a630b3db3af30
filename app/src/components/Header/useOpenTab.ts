import { useLayoutEffect, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { NavigationService } from '@/shell/services/navigation/NavigationService';

/** The tab that is in front of the others, also while another screen lies over it. */
export function useOpenTab() {
  const nav = useAppSelector(({ root }) => root.nav);
  const [tab, setTab] = useState<string>();
  useLayoutEffect(() => setTab(NavigationService.getCurrentRouteFromNavigator()), [nav]);
  return tab;
}
