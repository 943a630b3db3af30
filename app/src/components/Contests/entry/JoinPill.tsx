import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { JoinButtonState, JoinLabel } from '../contestFacts';

export type JoinPillProps = {
  /** Test id, where it isn't that of every card. */
  id?: string;
  onJoin: (label: JoinLabel) => void;
  onInvite?: () => void;
  /** Of the touch area. */
  style?: StyleProp<ViewStyle>;
};

/** The green button at the end of each card, with the number of teams that the user has in the contest. */
export function JoinPill({
  contestId,
  id = TestIds.Contests.contestCardJoin(contestId),
  state,
  onJoin,
  onInvite,
  style,
}: JoinPillProps & { contestId: number; state: JoinButtonState }) {
  const { label, joinedTeams, action, isPale } = state;
  const press = () => {
    if (action === 'invite') onInvite?.();
    else if (action === 'join' && label !== 'Invite') onJoin(label);
  };
  return (
    <TouchableOpacity
      {...setTestIdPlatform(id, label)}
      role="button"
      aria-disabled={!action}
      // On a phone the card below would answer in the place of a disabled button.
      disabled={false}
      activeOpacity={action ? 0.7 : 1}
      hitSlop={HIT_SLOP}
      onPress={press}
      style={style}
    >
      <View style={[styles.button, isPale && styles.pale]}>
        <CardText weight="bold" size={13} color={colors.textWhite}>
          {label}
        </CardText>
      </View>
      {joinedTeams ? (
        <View style={styles.badge}>
          <CardText weight="bold" size={9} color={colors.textWhite}>
            {joinedTeams}
          </CardText>
        </View>
      ) : null}
    </TouchableOpacity>
  );
}

const HIT_SLOP = { top: 10, bottom: 10, left: 12, right: 8 };

const styles = StyleSheet.create({
  button: {
    width: 65,
    height: 25.5,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bgGreenDaker1,
  },
  pale: { borderWidth: 1, borderColor: '#c1ecc3', backgroundColor: '#c1f0c2' },
  badge: {
    position: 'absolute',
    top: -7,
    right: -6,
    minWidth: 15,
    height: 15,
    paddingHorizontal: 3,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.borderWhite,
    backgroundColor: colors.bgjoinCTABadge,
  },
});
