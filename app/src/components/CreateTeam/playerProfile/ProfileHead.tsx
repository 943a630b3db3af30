/*
 * Draws the top of the profile: the portrait with name, role and team, and below it a band of
 * three facts. Texts come from the loaded profile, while the picture comes from the squad player
 * that the caller already had. Any missing text becomes a dash, so the layout keeps its shape with
 * a sparse profile.
 */
import { StyleSheet, View } from 'react-native';
import type { PlayerProfile } from '@/core/records/players';
import type { SquadPlayer } from '@/core/records/teams';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { PlayerImage } from '../PlayerImage';

/**
 * The bold value is nested in the label's text, so both flow and wrap as one line of text. The
 * dash replaces null and undefined, not an empty string.
 */
function Fact({ label, value }: { label: string; value?: string }) {
  return (
    <CardText size={14} color={colors.textWhite}>
      {`${label} `}
      <CardText weight="bold">{value ?? '-'}</CardText>
    </CardText>
  );
}

/**
 * Columns share the band equally through flex: 1, a third each for the three used here. Long
 * values such as a bowling style may take two lines.
 */
function Column({ title, value }: { title: string; value?: string }) {
  return (
    <View style={styles.column}>
      <CardText size={11} color={colors.textGrayDarker5}>
        {title}
      </CardText>
      <CardText size={13} weight="bold" lines={2} color={colors.textGrayDarker9} style={styles.value}>
        {value ?? '-'}
      </CardText>
    </View>
  );
}

type ProfileHeadProps = { profile: Partial<PlayerProfile>; player: SquadPlayer; teamIds: readonly number[] };

export function ProfileHead({ profile, player, teamIds }: ProfileHeadProps) {
  // The profile is partial, so each of these may be undefined; the name then falls back to the
  // squad player's dName.
  const { playerName, roleName, teamName, battingStyle, bowlingStyle, nationality } = profile;
  const { imgURL, teamId, sportsType, role } = player;
  // A fragment leaves the two blocks as direct children of the parent, which stacks them.
  return (
    <>
      <View style={styles.head}>
        <View>
          <PlayerImage
            imgURL={imgURL}
            teamId={teamId}
            sportsType={sportsType}
            role={role}
            teamIds={teamIds}
            playerImageStyle={styles.portrait}
          />
        </View>
        <View style={styles.who}>
          <CardText size={18} weight="bold" lines={1} color={colors.textWhite} style={styles.name}>
            {playerName ?? player.dName}
          </CardText>
          <View style={styles.facts}>
            <Fact label="Role:" value={roleName} />
            <Fact label="Team:" value={teamName} />
          </View>
        </View>
      </View>
      <View style={styles.band}>
        <Column title="Battling Style" value={battingStyle} />
        <Column title="Bowling Style" value={bowlingStyle} />
        <Column title="Nationality" value={nationality} />
      </View>
    </>
  );
}

/**
 * The portrait is 136 high in a head of 150 and stands on its lower edge, which leaves 14 above
 * it; the texts override that alignment and are centred.
 */
const styles = StyleSheet.create({
  head: { height: 150, flexDirection: 'row', alignItems: 'flex-end', overflow: 'hidden' },
  portrait: { width: 136, height: 136 },
  who: { flex: 1, alignSelf: 'center' },
  name: { paddingHorizontal: 12, paddingVertical: 7, backgroundColor: colors.bgRedDarker1 },
  facts: {
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 9,
    backgroundColor: colors.backgroungGrayLighter6,
  },
  band: {
    flexDirection: 'row',
    paddingVertical: 10,
    backgroundColor: colors.bgWhite,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
  },
  column: { flex: 1, alignItems: 'center', gap: 2, paddingHorizontal: 4 },
  value: { textAlign: 'center' },
});
