/*
 * Lays out the line of a match card that names its teams: team1's flag and upper-case name at the
 * left, team2's in mirrored order at the right, and the caller's children between them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MatchRecord, MatchTeam } from '@/core/records/matches';
import { TeamFlag } from '../../Commons/TeamFlag';
import { TeamName } from './TeamName';

/**
 * An empty address counts as missing because of ||, so the jersey stands in for '' as well as for
 * undefined.
 */
const flagOf = ({ teamFlagURL, teamJerseyURL }: MatchTeam) => teamFlagURL || teamJerseyURL;

/** Both teams at the card's sides, and between them whatever the match has to say. */
export function TeamRow({ match, children }: { match: MatchRecord; children: ReactNode }) {
  const { matchId, team1, team2 } = match;
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <TeamFlag uri={flagOf(team1)} testID={`team-a-flag-${matchId}`} />
        <TeamName testID={`team-a-${matchId}`} teamName={team1.dName.toUpperCase()} />
      </View>
      {children}
      <View style={[styles.side, styles.right]}>
        <TeamName testID={`team-b-${matchId}`} teamName={team2.dName.toUpperCase()} />
        <TeamFlag uri={flagOf(team2)} testID={`team-b-flag-${matchId}`} />
      </View>
    </View>
  );
}

/**
 * Both sides have flex 1 and so share the width that the children leave: a long name on one side
 * doesn't push the middle off centre.
 */
const styles = StyleSheet.create({
  row: { marginTop: 7, paddingHorizontal: 8, flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', padding: 2 },
  right: { justifyContent: 'flex-end' },
});
