/*
 * Lists the team in sections, with a heading and one CaptainRow per player. Sections arrive ready
 * grouped and are drawn in the order given, with no sorting or filtering here. The sides' ids and
 * the press handler are passed through to the rows untouched.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { CaptainRow } from './CaptainRow';
import type { Place } from './captains';
import type { CaptainsOfTeam } from './startCaptains';

type CaptainSectionsProps = Pick<CaptainsOfTeam, 'sections'> & {
  teamIds: readonly number[];
  onName: (playerId: number, place: Place) => void;
};

/** The team by role. */
export function CaptainSections({ sections, teamIds, onName }: CaptainSectionsProps) {
  // A plain ScrollView mounts the rows together, which suits a list no longer than one team. Roles
  // serve as keys, so a role may head only one section.
  return (
    <ScrollView style={styles.list}>
      {sections.map(({ role, title, players }) => (
        <View key={role}>
          <CardText
            id={TestIds.CreateTeam.headerMarker(title)}
            role="heading"
            size={12}
            weight="bold"
            color={colors.textGrayDarker7}
            style={styles.title}
          >
            {title}
          </CardText>
          {players.map((player) => (
            <CaptainRow key={player.id} player={player} teamIds={teamIds} onName={onName} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The list takes the height its neighbours leave and scrolls within it.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  title: { paddingHorizontal: 14, paddingVertical: 6, backgroundColor: colors.bgGrayLighter7 },
});
