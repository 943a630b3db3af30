/*
 * Turns a player's status into a small coloured line with an icon. playerStatus decides which
 * status applies, if any, and the looks table gives its words, colour and icon. An experiment in
 * the store has a say in that decision through showsLastMatch.
 */
import { StyleSheet, View } from 'react-native';
import type { SquadPlayer } from '@/core/records/teams';
import { useAppSelector } from '@/core/store/hooks';
import { Icon } from '@/ui/icons/Icon';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { type PlayerStatus, playerStatus } from './playerStatus';

/**
 * The satisfies check makes a status without a look a compile error, while "as const" keeps the
 * icon names as literals rather than plain strings.
 */
const looks = {
  playing: { text: 'Playing', color: colors.textGreenDraker1, icon: 'checkmark-circle' },
  'not-playing': { text: 'Not Playing', color: colors.selectionStatusRed, icon: 'close-circle' },
  onbench: { text: 'On Bench', color: colors.textBlueLighter2, icon: 'remove-circle' },
  lastplayed: { text: 'In Last Game', color: colors.textBlue1, icon: 'time' },
} as const satisfies Record<PlayerStatus, { text: string; color: string; icon: string }>;

/** Under a player's picture. It keeps its height when there is nothing to say. */
export function PlayerStatusLine({ player }: { player: SquadPlayer }) {
  // Experiment data that is absent at any step of the path counts as false. The selector gives a
  // plain boolean, so other changes in the store do not redraw the line.
  const showsLastMatch = useAppSelector(
    ({ root }) => !!root.experimentData.create_team_last_match_played?.data?.showLastMatchPlayed,
  );
  const status = playerStatus(player, showsLastMatch);
  // The empty view has the same style as the filled one, so rows do not shift when a status comes
  // or goes.
  if (!status) return <View style={styles.line} />;
  const { text, color, icon } = looks[status];
  return (
    <View style={styles.line}>
      <Icon name={icon} size={11} color={color} />
      <CardText
        id={TestIds.CreateTeam.createTeamRowPlayerStatus(status, player.id)}
        size={10}
        weight="medium"
        lines={1}
        color={color}
      >
        {text}
      </CardText>
    </View>
  );
}

/**
 * The fixed height of 14 leaves room for the icon of 11 and the text of size 10.
 */
const styles = StyleSheet.create({
  line: { height: 14, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 },
});
