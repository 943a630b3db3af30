/*
 * Draws one player of the stats table: picture, name and team, the share of teams that picked him,
 * and his points with a star for an ultimate player. It keeps no state; orDash handles the figures
 * that may be missing.
 */
import { StyleSheet, View } from 'react-native';
import { PlayerImage } from '@/components/CreateTeam/PlayerImage';
import type { CompletedPlayer } from '@/core/records/players';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { orDash } from '../../Commons/orDash';

/**
 * The team ids are used by the picture alone, and are the same for all rows.
 */
type PlayerStatsRowProps = { player: CompletedPlayer; teamIds: readonly number[] };

export function PlayerStatsRow({ player, teamIds }: PlayerStatsRowProps) {
  // The user's own players are marked by the number 1, compared strictly, so a true would not tint
  // the row; the star goes by any truthy value.
  const { name, teamName, selectPerc, points, isMyPlayer, isUltimatePlayer } = player;
  return (
    <View style={[styles.row, isMyPlayer === 1 && styles.own]}>
      <View style={styles.picture}>
        <PlayerImage {...player} teamIds={teamIds} playerImageStyle={styles.portrait} />
      </View>
      <View style={styles.name}>
        <CardText size={13} weight="bold" color={colors.textGrayDarker8} lines={1}>
          {name}
        </CardText>
        <CardText size={11} color={colors.textGray}>
          {teamName}
        </CardText>
      </View>
      <CardText size={13} color={colors.textGrayDarker5} style={styles.selected}>
        {orDash(selectPerc, (share) => `${share}%`)}
      </CardText>
      <View style={styles.points}>
        <CardText size={14} weight="bold" color={colors.textGrayDarker9} lines={1} style={styles.figure}>
          {orDash(points)}
        </CardText>
        <View style={styles.star}>
          {isUltimatePlayer ? <Icon name="star" size={14} color={colors.textRed} /> : null}
        </View>
      </View>
    </View>
  );
}

/**
 * The picture takes a fixed 62 and the columns share the rest in proportion to their flex. The
 * star's place keeps its width of 22 when empty, so the points line up in rows with and without
 * one.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 58,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 6,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
    backgroundColor: colors.bgWhite,
  },
  own: { backgroundColor: colors.bgOwnPlayerRow },
  picture: { paddingHorizontal: 6 },
  portrait: { width: 50, height: 50 },
  name: { flex: 0.44 },
  selected: { flex: 0.18, textAlign: 'center' },
  points: { flex: 0.44, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  figure: { minWidth: 42, textAlign: 'right' },
  star: { width: 22, alignItems: 'flex-end' },
});
