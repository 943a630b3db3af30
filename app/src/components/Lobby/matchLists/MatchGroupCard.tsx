/*
 * Draws one group of upcoming matches as a framed card: the header, the matches shown at present,
 * the button for the rest, and the main matches below. Whether it is open is the caller's state;
 * the card only passes presses on. The tiles get ids and not records, since each `MatchTileRow`
 * reads its own match from the store.
 */
import { StyleSheet, View } from 'react-native';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { colors } from '@/ui/theme/LegacyTheme';
import { NextExpertStrip } from '../matchTile/NextExpertStrip';
import { TILE_GAP } from '../matchTile/tileGeometry';
import { groupTitle } from './groupTitle';
import { MatchTileRow } from './MatchTileRow';
import { MoreMatchesButton } from './MoreMatchesButton';
import type { MatchGroup } from './matchRows';
import { SuperMegaHeader } from './SuperMegaHeader';

type MatchGroupCardProps = {
  group: MatchGroup;
  isOpen: boolean;
  onToggle: () => void;
  openPWCModal?: () => void;
};

/** Matches whose contests are won together, with the match that stands for them all at the end. */
export function MatchGroupCard({ group, isOpen, onToggle, openPWCModal }: MatchGroupCardProps) {
  const { first, more, mains } = group;
  // With 2 and 3 in `first` and 4 and 5 in `more`, a closed card shows two tiles and an open one
  // four.
  const shown = isOpen ? [...first, ...more] : first;
  const [main] = mains;
  return (
    <View style={styles.group}>
      <SuperMegaHeader header={groupTitle(group)} openPWCModal={openPWCModal} />
      <View style={styles.frame}>
        {shown.map(({ matchId }) => (
          <MatchTileRow key={matchId} status={1} matchId={matchId} inCardGroup />
        ))}
        {more.length ? (
          <MoreMatchesButton
            matchIds={more.map(({ matchId }) => matchId)}
            isOpen={isOpen}
            onToggle={onToggle}
          />
        ) : null}
        {mains.map(({ matchId }) => (
          <MatchTileRow key={matchId} status={1} matchId={matchId} isSuperMegaCardOnPathA />
        ))}
      </View>
      {isPlaystoreBuild && main ? <NextExpertStrip matchData={main} /> : null}
    </View>
  );
}

/**
 * The frame has no top border and rounds only its lower corners, because the header sits on it and
 * rounds the upper ones.
 */
const styles = StyleSheet.create({
  group: { marginBottom: TILE_GAP },
  frame: {
    padding: 6,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: colors.bgBlue,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.bgBlueLighter2,
  },
});
