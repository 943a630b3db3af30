/*
 * Lays out a page of teams: the list or a notice, then a hint, then the buttons in the footer. It
 * holds no state; what is chosen and what a tap does come in with the choice and go on to each
 * card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserTeam } from '@/core/records/teams';
import { Picture } from '@/ui/common/Picture';
import { List } from '@/ui/list/List';
import { widthToDp } from '@/ui/theme/DesignTokens';
import { StepFooter } from '../StepFooter';
import { MyTeamCard, type TeamChoice } from './card/MyTeamCard';
import type { TeamsPlace } from './teamsPlace';

type TeamsPageProps = {
  place: TeamsPlace;
  teams: readonly UserTeam[];
  /**
   * Left out where teams are only looked at; the cards then offer to duplicate and edit.
   */
  choice?: TeamChoice;
  /** In the place of the teams. */
  notice?: ReactNode;
  /** Between the teams and the buttons. */
  hint?: ReactNode;
  buttons: ReactNode;
};

/** Teams to look at or to choose from, over the buttons of what they are listed for. */
export function TeamsPage({ place, teams, choice, notice, hint, buttons }: TeamsPageProps) {
  const { isDYW, picture } = place;
  // Only null or undefined as notice brings up the list. The choice goes in as extraData too,
  // since the teams stay the same when another one is chosen and the rows would have no reason to
  // be drawn again.
  return (
    <>
      <View style={styles.teams}>
        {isDYW && picture ? <Picture uri={picture} style={styles.picture} /> : null}
        {notice ?? (
          <List
            data={teams}
            keyExtractor={({ userTeamId }) => String(userTeamId)}
            renderItem={({ item }) => <MyTeamCard team={item} place={place} choice={choice} />}
            extraData={choice}
            contentContainerStyle={styles.list}
          />
        )}
      </View>
      {hint}
      <StepFooter>{buttons}</StepFooter>
    </>
  );
}

/**
 * The picture is out of the layout and comes before the list, so the cards lie over it instead of
 * being pushed down.
 */
const styles = StyleSheet.create({
  teams: { flex: 1 },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, height: widthToDp(38.88) },
  list: { paddingTop: 10 },
});
