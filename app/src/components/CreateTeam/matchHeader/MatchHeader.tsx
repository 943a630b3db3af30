/*
 * Shows the two sides of a match with flags and names, and a cup picture or a versus mark between
 * them. MatchHeader reads the match and squad from the store once, when it mounts, and gives each
 * half to Side. The counts come in as props instead, so they stay live while the rest is fixed,
 * and PulsingCount animates them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundFlag } from '@/components/Commons/matchHeader/RoundFlag';
import { VsMark } from '@/components/Commons/matchHeader/VsMark';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import { useAppStore } from '@/core/store/hooks';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors, Resp } from '@/ui/theme/LegacyTheme';
import { sideNames } from '../matchSides';
import { PulsingCount } from './PulsingCount';

const { createTeamName, createTeamPlayerAddedCount } = TestIds.CreateTeam;

type SideProps = { letter: 'a' | 'b'; name?: string; flagUrl?: string; count?: number };

/**
 * Draws both halves with one layout. The second is mirrored by a reversed row and texts aligned to
 * the end, so both flags sit at the outer edges.
 */
function Side({ letter, name = '', flagUrl, count }: SideProps) {
  const isSecond = letter === 'b';
  return (
    <View style={[styles.side, isSecond && styles.second]}>
      <RoundFlag testID={`team-${letter}-flag`} name={name} url={flagUrl} size={flag} />
      <View style={isSecond ? styles.secondTexts : styles.texts}>
        <CardText
          id={createTeamName(letter)}
          size={18}
          weight="bold"
          lines={1}
          color={colors.textGrayDarker9}
        >
          {name}
        </CardText>
        {count === undefined ? null : (
          <PulsingCount count={count} testID={createTeamPlayerAddedCount(letter, count)} />
        )}
      </View>
    </View>
  );
}

/**
 * Leaving counts out hides the numbers altogether, while a count of 0 is shown as 0.
 */
type MatchHeaderProps = {
  matchId: number;
  /** Picked players of either side, while they are being picked. */
  counts?: readonly [first: number, second: number];
};

/** Over each step of a team: who plays. What it says stays while the step is open. */
export function MatchHeader({ matchId, counts }: MatchHeaderProps) {
  const store = useAppStore();
  // The initialiser runs once and nothing subscribes to the store. Another matchId on a mounted
  // header would therefore keep the old names; it needs a fresh mount.
  const [{ match, names }] = useState(() => {
    const { match: matches, matchSquad } = store.getState();
    const found = getMatchDetailById(matchId, matches.list);
    // While the squad loads, the store may still hold that of another match.
    const squad = matchSquad.data?.matchId === matchId ? matchSquad.data.players : [];
    // With no squad of this match, sideNames gets an empty list and has just the match to go by.
    return { match: found, names: sideNames(found, squad) };
  });
  // Play Store builds get the versus mark even when the series has a cup picture; so does a match
  // without one.
  const cup = isPlaystoreBuild ? undefined : match?.seriesAssets?.cupImg;

  return (
    <View testID="ft-create-team-header" style={styles.header}>
      <Side letter="a" name={names[0]} flagUrl={match?.team1?.teamFlagURL} count={counts?.[0]} />
      {cup ? (
        <View {...setTestIdPlatform('cupImg', 'vs')}>
          <Picture uri={cup} contentFit="contain" style={styles.cup} />
        </View>
      ) : (
        <VsMark />
      )}
      <Side letter="b" name={names[1]} flagUrl={match?.team2?.teamFlagURL} count={counts?.[1]} />
    </View>
  );
}

/**
 * Worked out once at load. It stands below Side, which is fine because Side reads it only when
 * rendering, after the module has run.
 */
const flag = Resp({ sm: 40, md: 46, lg: 50 });

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    paddingVertical: 10,
  },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  second: { flexDirection: 'row-reverse' },
  texts: { flexShrink: 1, alignItems: 'flex-start' },
  secondTexts: { flexShrink: 1, alignItems: 'flex-end' },
  cup: { width: 40, height: 40 },
});
