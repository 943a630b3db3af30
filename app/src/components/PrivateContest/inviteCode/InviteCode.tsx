import { useEffect, useState } from 'react';
import { ActivityIndicator, Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import type { MatchRecord } from '@/core/records/matches';
import { colors } from '@/ui/theme/LegacyTheme';
import { tellTooLate } from '../../Commons/tellTooLate';
import { useMatchBegins } from '../../Commons/useMatchBegins';
import { FixtureCard } from '../../Lobby/matchTile/FixtureCard';
import { CodeField } from './CodeField';
import { FoundContestCard } from './FoundContestCard';
import { StadiumPicture } from './StadiumPicture';
import { type FoundContest, useCodeSearch } from './useCodeSearch';
import { type FoundContestWays, useAfterJoin, useContestFollowed, useFoundContest } from './useFoundContest';

function useIsTyping() {
  const [isTyping, setTyping] = useState(false);
  useEffect(() => {
    const up = Keyboard.addListener('keyboardDidShow', () => setTyping(true));
    const down = Keyboard.addListener('keyboardDidHide', () => setTyping(false));
    return () => {
      up.remove();
      down.remove();
    };
  }, []);
  return isTyping;
}

type FoundMatchProps = Pick<FoundContestWays, 'withMatch'> & { match: MatchRecord; onBegin: () => void };

/** Once its match begins nobody can join the contest any more. */
function FoundMatch({ match, onBegin, withMatch }: FoundMatchProps) {
  useMatchBegins(match.matchId, () => {
    tellTooLate();
    onBegin();
  });
  return <FixtureCard match={match} isPrivateContest withMatch={withMatch} />;
}

type FoundProps = FoundContest & { hasMatch: boolean; onBegin: () => void };

/** Of the ways on from here only the last one that was pressed counts, whichever part it starts from. */
function Found({ match, contest, hasMatch, onBegin }: FoundProps) {
  const ways = useFoundContest();
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.found}>
      {hasMatch ? <FoundMatch match={match} onBegin={onBegin} withMatch={ways.withMatch} /> : null}
      <FoundContestCard match={match} contest={contest} ways={ways} />
    </ScrollView>
  );
}

type InviteCodeProps = {
  /** Of an invitation that the user has followed. */
  code?: string;
  /** Only contests of this match. */
  matchId?: number;
  /** Without it the page is a tab among the match's own. */
  showFixtureCard?: boolean;
};

/** The contest behind an invite code, and the way in. */
export function InviteCode({ code: given = '', matchId, showFixtureCard = true }: InviteCodeProps) {
  const isTyping = useIsTyping();
  const { code, found, isLoading, type, search, forget, lookAgain } = useCodeSearch(matchId, given);
  useAfterJoin(found, !showFixtureCard);
  useContestFollowed(lookAgain);
  return (
    <View style={styles.page}>
      {isTyping ? null : <StadiumPicture />}
      <CodeField code={code} onChange={type} onSearch={search} />
      {isLoading ? (
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.spinner} />
      ) : null}
      {found ? <Found {...found} hasMatch={showFixtureCard} onBegin={forget} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pcMianbg },
  spinner: { marginTop: 40 },
  found: { gap: 10, paddingHorizontal: 12, paddingBottom: 20 },
});
