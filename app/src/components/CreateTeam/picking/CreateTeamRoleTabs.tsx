/*
 * Keeps the tab bar and the pages on the same role. A press on the bar and a turn of the page both
 * go through turnTo, which updates the picks, the selected index and the parent.
 */
import { useState } from 'react';
import { TabPages } from '@/components/Commons/TabPages';
import { CreateTeamPlayers } from './CreateTeamPlayers';
import { RoleTabBar } from './RoleTabBar';
import type { RoleTab } from './roleTabs';
import { useTeamPicking } from './TeamPicking';

type CreateTeamRoleTabsProps = { tabs: readonly RoleTab[]; onTab: (role: number) => void };

/** The players by role, a page each. */
export function CreateTeamRoleTabs({ tabs, onTab }: CreateTeamRoleTabsProps) {
  const { picks } = useTeamPicking();
  const [selected, select] = useState(0);
  const turnTo = (index: number) => {
    // A report of the page already selected ends here, so onTab hears of real changes only.
    if (index === selected) return;
    // An index outside the tabs falls back to role 0.
    const { role = 0 } = tabs[index] ?? {};
    picks.show(role);
    select(index);
    onTab(role);
  };
  return (
    <>
      <RoleTabBar tabs={tabs} selected={selected} onPress={turnTo} />
      <TabPages
        pages={tabs.map((tab, index) => (
          <CreateTeamPlayers key={tab.role} tab={tab} tabIndex={index} isShown={index === selected} />
        ))}
        selected={selected}
        onTurn={turnTo}
      />
    </>
  );
}
