/*
 * Shows a row of role tabs and, below it, how many players the role in front needs.
 * RolePictureTabs gets the rules and the active role from its parent and keeps no state. Each Tab
 * reads its counts from the picks through usePicks, chooses a picture and hands everything to
 * RoleTabItem, which draws it. A tap goes back up through onClick, and the parent answers with a
 * new activeTab.
 */
import { StyleSheet, View } from 'react-native';
import { CreateTeam } from '@/core/constants/CreateTeam';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { usePicks } from '../picking/TeamPicking';
import { pickedCount, type RoleRule } from '../selectionRules';
import { RoleTabItem } from './RoleTabItem';

const { BM, BO, WK, AR_C, FW, MF, DF_F, GK } = CreateTeam.PLAYER_ROLES;

/**
 * Image sources are numbers, as require gives them for bundled assets; active is optional because
 * some roles have a single picture.
 */
type Pictures = { plain: number; active?: number };

/**
 * Keyed by role id. A role that is not listed gets no picture, and RoleTabItem then writes its
 * short name instead.
 */
const pictures: Readonly<Record<number, Pictures | undefined>> = {
  [BM]: { plain: require('@assets/images/choose_team/bat.svg') },
  [BO]: { plain: require('@assets/images/choose_team/ball.svg') },
  [WK]: { plain: require('@assets/images/choose_team/wicketKeeper.svg') },
  [AR_C]: { plain: require('@assets/images/choose_team/allRounder.svg') },
  [FW]: {
    plain: require('@assets/images/choose_team/forward.svg'),
    active: require('@assets/images/choose_team/forward_active.svg'),
  },
  [MF]: {
    plain: require('@assets/images/choose_team/midfielder.svg'),
    active: require('@assets/images/choose_team/midfielder_active.svg'),
  },
  [DF_F]: {
    plain: require('@assets/images/choose_team/defender.svg'),
    active: require('@assets/images/choose_team/defender_active.svg'),
  },
  [GK]: {
    plain: require('@assets/images/choose_team/goalkeeper.svg'),
    active: require('@assets/images/choose_team/goalkeeper_active.svg'),
  },
};

/**
 * Falls back in two steps: an active tab without a picture of its own uses the plain one, and an
 * unlisted role ends as undefined.
 */
const pictureOf = (role: number, isActive: boolean) =>
  (isActive && pictures[role]?.active) || pictures[role]?.plain;

/**
 * Limits of 1 and 4 read "PICK 1-4", followed by the role's plural; equal limits, say 1 and 1,
 * shrink to "PICK 1".
 */
function pickLine({ role, minPlayersPerRole: least, maxPlayersPerRole: most }: RoleRule) {
  const range = least === most ? least : `${least}-${most}`;
  return `PICK ${range} ${CreateTeam.PLAYER_ROLES_STRING_PLURAL[role]}`;
}

/**
 * A component of its own, because hooks can't be called inside the map over rules, whose length
 * may change between renders.
 */
function Tab({ rule, ...tab }: { rule: RoleRule; activeTab: number; onClick: (role: number) => void }) {
  const { role } = rule;
  // A role missing from the stats counts as 0, so the badge has a number to show and compare.
  const count = usePicks((picks) => picks.stats().roles[role] ?? 0);
  const allPlayerCount = usePicks((picks) => pickedCount(picks.stats()));
  const maxPlayerAllowed = usePicks((picks) => picks.squad.teamRule.maxPlayerAllowed);
  return (
    <RoleTabItem
      {...{ ...tab, rule, count, allPlayerCount, maxPlayerAllowed }}
      roleId={role}
      src={pictureOf(role, tab.activeTab === role)}
    />
  );
}

type RolePictureTabsProps = {
  rules: readonly RoleRule[];
  activeTab: number;
  onClick: (role: number) => void;
};

/** A picture a role, and how many the team needs of the one in front. */
export function RolePictureTabs({ rules, activeTab, onClick }: RolePictureTabsProps) {
  // When no rule matches activeTab, the line below the tabs is left out.
  const active = rules.find(({ role }) => role === activeTab);
  return (
    <View style={styles.area}>
      <View role="tablist" style={styles.tabs}>
        {rules.map((rule) => (
          <Tab key={rule.role} rule={rule} activeTab={activeTab} onClick={onClick} />
        ))}
      </View>
      {active ? (
        <CardText id="player-type-info" size={13} weight="bold" color={colors.textGrayDarker7}>
          {pickLine(active)}
        </CardText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: 8, paddingVertical: 9, backgroundColor: colors.bgWhite },
  tabs: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-evenly' },
});
