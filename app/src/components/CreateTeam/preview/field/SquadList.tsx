/*
 * Lays a whole team out on the picture of its sport's ground. SquadList goes through the team's
 * roles in order and gives the players of each to a Band, which draws a title and a row of
 * FieldPlayer. The header and the Legend stand above the scrolling part and take their height from
 * it. The height that is left is measured and sets the picture size, which reaches every player
 * through the shared field object.
 */
import { Image } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseConstants } from '@/core/constants/BaseConstants';
import { CreateTeam } from '@/core/constants/CreateTeam';
import type { SquadPlayer } from '@/core/records/teams';
import { ProductLogo } from '@/ui/icons/ProductLogo';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors, Resp } from '@/ui/theme/LegacyTheme';
import { TeamTag } from '../../TeamTag';
import type { FieldTeam, Side } from '../fieldTeam';
import { type FieldFacts, FieldPlayer, usualSize } from './FieldPlayer';

const { CRICKET, KABADDI, FOOTBALL } = BaseConstants.SPORTS_TYPE;
const { PLAYER_ROLE_KEYS, PLAYER_ROLES_STRING_PLURAL } = CreateTeam;

/**
 * In React Native, requiring an image gives a number that stands for the asset. A sport without an
 * entry here gets the plain field colour and no picture.
 */
const grounds: Readonly<Record<number, number>> = {
  [CRICKET]: require('@assets/images/team_preview/cricket.svg'),
  [KABADDI]: require('@assets/images/team_preview/kabaddi.svg'),
  [FOOTBALL]: require('@assets/images/team_preview/football.svg'),
};

/** Where the field's picture doesn't reach, and under texts that stand on its lines. */
export const fieldColor = (sportsType: number) => (sportsType === KABADDI ? '#174f66' : colors.bgField);

/**
 * Only the first two sides are shown, and a side without a name gets no tag. The logo is stretched
 * over the same strip but ignores touches.
 */
function Legend({ sides: [first, second] }: { sides: readonly Side[] }) {
  return (
    <View style={styles.legend}>
      <View style={styles.tags}>
        {first?.teamName ? <TeamTag title={first.teamName} testID="legend-team-a" /> : null}
        {second?.teamName ? <TeamTag title={second.teamName} tagType="light" testID="legend-team-b" /> : null}
      </View>
      <View style={styles.watermark}>
        <ProductLogo />
      </View>
    </View>
  );
}

/**
 * The whole team is passed along with the players because Band looks up in playerInMap whose place
 * a player has taken.
 */
type BandProps = Pick<SquadListProps, 'team' | 'showCredits'> & {
  players: readonly SquadPlayer[];
  field: FieldFacts;
};

/** The players of one role, side by side. */
function Band({ players, team, field, showCredits }: BandProps) {
  // The first player speaks for the band, so the list must not mix roles. An empty list would fall
  // back on role 0.
  const { role = 0 } = players[0] ?? {};
  // A role without a plural name leaves the title empty instead of failing.
  const title = PLAYER_ROLES_STRING_PLURAL[role]?.toUpperCase();
  return (
    <View>
      <CardText
        id={TestIds.TeamPreview.roleHeader(PLAYER_ROLE_KEYS[role] ?? '')}
        size={10}
        weight="bold"
        color={colors.textWhite}
        style={[styles.title, { backgroundColor: fieldColor(field.sportsType) }]}
      >
        {title}
      </CardText>
      <View style={styles.row}>
        {players.map((player) => (
          <FieldPlayer
            key={player.id}
            player={player}
            field={field}
            subIndex={team.playerInMap.get(player.id)}
            showCredits={showCredits}
          />
        ))}
      </View>
    </View>
  );
}

/** On a low phone the players are smaller, so that the last row isn't hidden by what lies at the foot. */
const pictureSize = (height: number, bandCount: number) =>
  Math.max(LEAST_SIZE, Math.min(usualSize, Math.floor((height - FOOT) / bandCount) - TEXTS));

/**
 * teamIds is passed beside the team, since the screen may take it from its params instead of from
 * the sides.
 */
type SquadListProps = {
  team: FieldTeam;
  /** The lower id first. */
  teamIds: readonly number[];
  sportsType: number;
  /** What the players cost; otherwise what they have brought. */
  showCredits: boolean;
  /** Over the field. */
  header: ReactNode;
};

/** A team on its ground, role by role. */
export function SquadList({ team, teamIds, sportsType, showCredits, header }: SquadListProps) {
  const { captainIds, viceCaptainIds, sides, players, roles } = team;
  // Zero means not measured yet. The first render uses the usual size, and onLayout then brings
  // the real height. It is the height of the scroll view, not of its content, so smaller pictures
  // don't set off another measurement.
  const [height, setHeight] = useState(0);
  // On a medium screen with a height of 440 and four roles, each band has (440 - 36) / 4 = 101,
  // and less 49 for the texts that leaves 52. With a height of 400 and five roles it would be 72 -
  // 49 = 23, so the least size of 32 is used.
  const size = height ? pictureSize(height, Object.keys(players).length) : usualSize;
  const field: FieldFacts = { captainIds, viceCaptainIds, sides, teamIds, sportsType, size };
  const ground = grounds[sportsType];
  return (
    <View style={[styles.ground, { backgroundColor: fieldColor(sportsType) }]}>
      {ground ? (
        <Image source={ground} contentFit="cover" contentPosition="top" style={StyleSheet.absoluteFill} />
      ) : null}
      {header}
      <Legend sides={sides} />
      <ScrollView
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        contentContainerStyle={styles.bands}
      >
        {roles.map((role) => {
          // The list of roles may hold undefined, and a role may have no players in this team;
          // both are passed over without leaving a gap.
          const ofRole = role === undefined ? undefined : players[role];
          return ofRole ? (
            <Band key={role} players={ofRole} team={team} field={field} showCredits={showCredits} />
          ) : null;
        })}
      </ScrollView>
    </View>
  );
}

/** The title over a player, his name and his value. */
const TEXTS = 49;
/**
 * Below this the pictures don't shrink any further; the bands may then be taller than the view,
 * and the user scrolls.
 */
const LEAST_SIZE = 32;
/** Where the substitutes are opened. */
const FOOT = Resp({ sm: 34, md: 36, lg: 38 });

/**
 * The bands share out spare height evenly. Their bottom padding is the same FOOT that pictureSize
 * takes off, so the last row can clear the drawer's tab; the constant has to be declared above
 * this sheet, which reads it on loading.
 */
const styles = StyleSheet.create({
  ground: { flex: 1 },
  legend: { height: 30, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  tags: { flexDirection: 'row', gap: 5 },
  watermark: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.6,
    transform: [{ scale: 0.7 }],
    pointerEvents: 'none',
  },
  bands: { flexGrow: 1, justifyContent: 'space-evenly', paddingBottom: FOOT },
  /** On a ground of its own: it may stand on the lines of the pitch. */
  title: {
    alignSelf: 'center',
    marginBottom: 3,
    paddingHorizontal: 7,
    paddingVertical: 1,
    letterSpacing: 0.6,
    borderRadius: 3,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', paddingHorizontal: 4 },
});
