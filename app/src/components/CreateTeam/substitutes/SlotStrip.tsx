/*
 * Shows the places for substitutes side by side, in order of priority. A place with a player shows
 * his picture, number and name and can be tapped to empty it; a free one shows a dashed circle and
 * its number. Nothing is stored here: a tap reports the player and his place through onClear, and
 * the strip follows the slots it is given.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { SquadPlayer } from '@/core/records/teams';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { PlayerImage } from '../PlayerImage';
import type { Slots } from './slots';

const ids = TestIds.ChooseSubstitute;

/**
 * The place counts from 0 and the user's number from 1, so place 0 reads "1" and "Sub1". The test
 * ids here are built from the place itself.
 */
function FreeSlot({ at }: { at: number }) {
  return (
    <View style={styles.slot}>
      <View style={styles.outline}>
        <Icon name="person-add-outline" size={20} color={colors.textGrayLighter1} />
      </View>
      <View style={styles.caption}>
        <View style={[styles.badge, styles.free]}>
          <CardText id={ids.subsIcon(at)} size={11} weight="bold" color={colors.textGrayDarker7}>
            {at + 1}
          </CardText>
        </View>
        <CardText id={ids.subsName(at)} size={12} color={colors.textGrayDarker5}>
          {`Sub${at + 1}`}
        </CardText>
      </View>
    </View>
  );
}

type TakenSlotProps = { at: number; player: SquadPlayer; teamIds: readonly number[]; onPress: () => void };

/**
 * The whole place is the button, and the cross is just a picture on it. The label for screen
 * readers therefore names the player who would be removed.
 */
function TakenSlot({ at, player, teamIds, onPress }: TakenSlotProps) {
  const { id, name, teamId, role, imgURL, sportsType } = player;
  return (
    <TouchableOpacity
      {...setTestIdPlatform(ids.crossCta(at), `Remove ${name}`)}
      aria-label={`Remove ${name}`}
      role="button"
      onPress={onPress}
      style={styles.slot}
    >
      <PlayerImage
        imgURL={imgURL}
        teamId={teamId}
        role={role}
        sportsType={sportsType}
        teamIds={teamIds}
        playerImageStyle={styles.image}
      />
      <View {...setTestIdPlatform(`cross-${at + 1}`)} style={styles.cross}>
        <Icon name="close-circle" size={18} color={colors.textRedDarker1} />
      </View>
      <View style={styles.caption}>
        <View style={styles.badge}>
          <CardText id={ids.playerCount(id)} size={11} weight="bold" color={colors.textWhite}>
            {at + 1}
          </CardText>
        </View>
        <CardText
          id={ids.playerName(id)}
          size={11}
          weight="medium"
          lines={2}
          color={colors.textGrayDarker9}
          style={styles.name}
        >
          {name}
        </CardText>
      </View>
    </TouchableOpacity>
  );
}

type SlotStripProps = {
  slots: Slots;
  players: readonly SquadPlayer[];
  teamIds: readonly number[];
  onClear: (playerId: number, at: number) => void;
};

/** The substitutes by priority. A tap empties a place. */
export function SlotStrip({ slots, players, teamIds, onClear }: SlotStripProps) {
  return (
    <View style={styles.strip}>
      {slots.map((playerId, at) => {
        // An empty place has undefined as its id and matches nobody, so it is drawn as free. The
        // same happens to an id that isn't among the players. The place keeps its position and
        // number either way.
        const player = players.find(({ id }) => id === playerId);
        // The index is the key because a cell stands for a place, not for a player. The line on
        // the left starts with the second cell, so three places have two lines between them.
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a place is its number
          <View key={at} style={[styles.cell, at > 0 && styles.separated]}>
            {player ? (
              <TakenSlot at={at} player={player} teamIds={teamIds} onPress={() => onClear(player.id, at)} />
            ) : (
              <FreeSlot at={at} />
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * The sizes keep free and taken places level. The dashed circle of 46 with a margin of 4 all round
 * fills 54, the same as a picture, so the captions begin at one height. A caption is 30 high to
 * hold a name of two lines at 14 each. The name may shrink below its natural width, so that a long
 * one wraps beside its badge.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    marginHorizontal: 10,
    marginBottom: 10,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: colors.bgWhite,
  },
  cell: { flex: 1 },
  separated: { borderLeftWidth: 1, borderLeftColor: colors.borderGrayLighter7 },
  slot: { alignItems: 'center', gap: 4 },
  image: { width: 54, height: 54 },
  outline: {
    width: 46,
    height: 46,
    margin: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.borderGrayDarker2,
  },
  cross: { position: 'absolute', top: -2, right: 10 },
  caption: {
    maxWidth: '100%',
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 4,
  },
  badge: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: colors.bgBlueDarker1,
  },
  free: { borderWidth: 1, borderColor: colors.borderGrayDarker5, backgroundColor: colors.bgWhite },
  name: { minWidth: 0, flexShrink: 1, lineHeight: 14 },
});
