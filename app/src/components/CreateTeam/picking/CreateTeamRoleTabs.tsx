import { useState } from 'react';
import { TabPages } from '@/components/Commons/TabPages';
import { CreateTeamPlayers } from './CreateTeamPlayers';
import { RoleTabBar } from './RoleTabBar';
import type { RoleTab } from './roleTabs';

type CreateTeamRoleTabsProps = { tabs: readonly RoleTab[]; onTab: (role: number) => void };

/** The players by role, a page each. */
export function CreateTeamRoleTabs({ tabs, onTab }: CreateTeamRoleTabsProps) {
  const [selected, select] = useState(0);
  const turnTo = (index: number) => {
    if (index === selected) return;
    select(index);
    onTab(tabs[index]?.role ?? 0);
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
