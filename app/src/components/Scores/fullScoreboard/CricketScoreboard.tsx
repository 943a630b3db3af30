/*
 * Lists the innings as panels and keeps the index of the open one, which each panel gets back as a
 * plain flag.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { InningsScore } from '@/core/records/scores';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { List } from '@/ui/list/List';
import { InningsPanel } from './InningsPanel';

type CricketScoreboardProps = {
  matchId: number;
  innings: readonly InningsScore[];
  refreshing: boolean;
  onRefresh: () => void;
};

/** The innings of a cricket match. One at most is open: the last one, until the user chooses. */
export function CricketScoreboard({ matchId, innings, refreshing, onRefresh }: CricketScoreboardProps) {
  // Two innings start with index 1 open; none gives -1, which matches no row. The length counts at
  // mount only, so an innings added later does not open by itself.
  const [openAt, setOpenAt] = useState<number | null>(innings.length - 1);
  // The event counts panels from one, the state from zero.
  const choose = (index: number) => {
    Taxonomy.queue(TaxonomyEvents.SCORE_BOARD.T_INNINGS_PANEL_CLICKED, { inningsPanel: index + 1, matchId });
    setOpenAt(index === openAt ? null : index);
  };
  // A tap leaves the data unchanged, so extraData tells the list to draw its rows anew.
  return (
    <List
      data={innings}
      extraData={openAt}
      keyExtractor={({ teamId }, index) => `${teamId}-${index}`}
      renderItem={({ item, index }) => (
        <InningsPanel innings={item} index={index} isOpen={index === openAt} onPress={() => choose(index)} />
      )}
      refreshing={refreshing}
      onRefresh={onRefresh}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ content: { padding: 8 } });
