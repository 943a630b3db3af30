/*
 * Draws one role tab: a circle with a picture or short name, and a badge with the number of picked
 * players. RoleTabItem splits its props into what the circle needs and the facts that badgeColor
 * turns into the badge's background. The selected state comes from comparing activeTab with
 * roleId, so the tab holds no state and reports taps through onClick.
 */
import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CreateTeam } from '@/core/constants/CreateTeam';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { RoleRule } from '../selectionRules';

const { roleTab, badgeCount } = TestIds.CreateTeam;

type BadgeFacts = {
  /** Picked players of the role, and of the whole team. */
  count: number;
  allPlayerCount: number;
  /**
   * The size of a whole team, compared with allPlayerCount; it is no limit on a single role.
   */
  maxPlayerAllowed: number;
  /**
   * Narrowed to the two limits that badgeColor reads, so a caller can pass a plain pair without
   * building a full RoleRule.
   */
  rule: Pick<RoleRule, 'minPlayersPerRole' | 'maxPlayersPerRole'>;
};

/** How the role stands against its limits; a whole team is well in every role. */
export function badgeColor({ count, allPlayerCount, maxPlayerAllowed, rule }: BadgeFacts): string {
  const { minPlayersPerRole, maxPlayersPerRole } = rule;
  // Must come first: with 11 of 11 picked, a role at 0 is green even if its minimum is 1.
  if (allPlayerCount === maxPlayerAllowed) return colors.bgGreenDaker2;
  if (count < minPlayersPerRole) return colors.bgGrayLigher1v1;
  // From here the minimum is met. With limits 1 and 4, counts 1 to 3 are yellow, 4 is green and 5
  // is red.
  if (count < maxPlayersPerRole) return colors.bgYellow;
  return count === maxPlayersPerRole ? colors.bgGreenDaker2 : colors.bgRedDarker1v1;
}

type RoleTabItemProps = BadgeFacts & {
  /** A role without a picture shows its short name. */
  src?: number;
  roleId: number;
  activeTab: number;
  onClick: (roleId: number) => void;
};

/**
 * The rest object collects count, allPlayerCount, maxPlayerAllowed and rule, which is what
 * badgeColor takes. A prop added to BadgeFacts reaches it without a change here.
 */
export function RoleTabItem({ src, roleId, activeTab, onClick, ...badge }: RoleTabItemProps) {
  const roleKey = CreateTeam.PLAYER_ROLE_KEYS[roleId] ?? '';
  const isActive = activeTab === roleId;
  return (
    <TouchableOpacity role="tab" aria-selected={isActive} accessible={false} onPress={() => onClick(roleId)}>
      <View
        {...setTestIdPlatform(roleTab(roleKey), roleKey)}
        style={[styles.circle, isActive && styles.active]}
      >
        {src ? (
          <Image source={src} contentFit="contain" style={styles.picture} />
        ) : (
          <CardText size={11} weight="bold" color={isActive ? colors.textBlue : colors.textGrayDarker2}>
            {CreateTeam.PLAYER_ROLE_MAP[roleId]}
          </CardText>
        )}
      </View>
      <View style={[styles.badge, { backgroundColor: badgeColor(badge) }]}>
        <CardText id={badgeCount(roleKey)} size={11} weight="bold" color={colors.textWhite}>
          {badge.count}
        </CardText>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    borderWidth: 2,
    borderColor: colors.borderGrayLighter5,
    backgroundColor: colors.bgWhite,
  },
  active: { borderColor: colors.borderBlue },
  picture: { width: 28, height: 28 },
  badge: {
    position: 'absolute',
    right: -5,
    bottom: -2,
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
});
