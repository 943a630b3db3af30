/*
 * Shows the scoreboard of a sport played by two teams, with a tab for each team and the players of
 * the chosen one below. The index of the active tab is the only state here; the team, its two
 * player tables and the name sent to the modal all follow from it. Football also gets a timeline
 * of both teams' events above the tabs.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import type { PlayerScoreLine, TeamsBoard } from '@/core/records/scores';
import { useAppDispatch } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { useCountedHint } from '@/ui/hooks/useCountedHint';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { eventsOf, FootballTimeline } from '../FootballTimeline';
import { boardStyles } from './boardStyles';
import { NoScorecard } from './NoScorecard';
import { PlayerTable } from './PlayerTable';
import type { BoardSport } from './playerColumns';

/**
 * Matched to the teams by position and used as React keys too. There are two of them, which is why
 * the tabs are cut to the first two teams.
 */
const tabIds = [TestIds.ScoreBoard.teamAFullName, TestIds.ScoreBoard.teamBFUllName];

type TabProps = { name: string; testID: string | undefined; isActive: boolean; onPress: () => void };

function TeamTab({ name, testID, isActive, onPress }: TabProps) {
  return (
    <TouchableOpacity
      role="tab"
      aria-selected={isActive}
      onPress={onPress}
      style={[styles.tab, isActive && styles.activeTab]}
    >
      <CardText
        id={testID}
        size={14}
        weight="bold"
        color={isActive ? colors.textRed : colors.textGray}
        lines={1}
      >
        {name}
      </CardText>
    </TouchableOpacity>
  );
}

type TeamsScoreboardProps = { sport: BoardSport; board: TeamsBoard | undefined };

/** Kabaddi and football: what each player did, a team at a time. A tap explains his points. */
export function TeamsScoreboard({ sport, board }: TeamsScoreboardProps) {
  const dispatch = useAppDispatch();
  // An index is kept rather than the team itself, so when a newer board arrives the same tab stays
  // open with fresh figures.
  const [active, setActive] = useState(0);
  // The hooks have to run before the early return below, so the hint is told through isWanted
  // whether there is a board at all.
  const hasHint = useCountedHint({ feature: sport, counter: 'playerToolTip', isWanted: !!board });
  const team = board?.teams[active];
  // Covers a missing board as well as one whose list of teams is empty.
  if (!board || !team) return <NoScorecard />;

  // The modal gets the name of the team whose tab is open, next to the player's own line.
  const explain = (player: PlayerScoreLine) =>
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.PlayerInfo,
        priority: ModalPriority.HIGH,
        viewProps: { player, teamDName: team.teamDName },
      }),
    );

  // The timeline appears as soon as either team has an event, whichever tab is open. Only the
  // starters' table gets the hint, so it cannot show twice; without starters it does not show.
  return (
    <ScrollView>
      {sport === 'football' && board.teams.some((each) => eventsOf(each).length) ? (
        <View style={styles.events}>
          <FootballTimeline board={board} on="paper" />
        </View>
      ) : null}
      <View style={[boardStyles.table, styles.board]}>
        <View style={styles.tabs}>
          {board.teams.slice(0, 2).map(({ teamDName }, index) => (
            <TeamTab
              key={tabIds[index]}
              name={teamDName}
              testID={tabIds[index]}
              isActive={index === active}
              onPress={() => setActive(index)}
            />
          ))}
        </View>
        <PlayerTable
          sport={sport}
          title="Starters"
          players={team.starters}
          hasHint={hasHint}
          onPress={explain}
        />
        <PlayerTable sport={sport} title="Non Starters" players={team.nonStarters} onPress={explain} />
      </View>
    </ScrollView>
  );
}

/**
 * Each tab has a border of 2 units below it, and the active one changes only its colour, so the
 * labels do not move when the tab changes.
 */
const styles = StyleSheet.create({
  events: { backgroundColor: colors.bgWhite },
  board: { margin: 8 },
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: colors.borderWhite,
  },
  activeTab: { borderBottomColor: colors.borderActiveTab },
});
