/*
 * Shows a small badge at the lobby's edge that cycles through the running leaderboards and opens
 * their cards when pressed. The store supplies the entries; `badgeTurns` decides whose turn it is,
 * and a timer here moves it on. Showing and pressing are both reported with the same two
 * leaderboard lists.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { isIOS } from '@/core/platformName';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { LobbyLeaderboard } from '@/core/store/rootTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { heightToDp } from '@/ui/theme/DesignTokens';
import { firstTurn, nextStep, waitOf, withCount } from './badgeTurns';
import { OpenArrow } from './OpenArrow';
import { BADGE, PrizeBadge } from './PrizeBadge';
import { SlidingBadge } from './SlidingBadge';

/**
 * One timer runs at a time, and each step sets up the next. With fewer than two entries, or with
 * another screen in front, none runs; on return the current wait begins anew.
 */
function useBadgeTurns(count: number) {
  const isInFront = useAppSelector(({ root }) => root.nav.currentRoute === Screen.MATCH_CENTER);
  const [state, setState] = useState(() => firstTurn(count));
  // A changed count is dealt with during the render, so the badges are never drawn with a turn
  // that belongs to the former number of entries.
  const current = state.count === count ? state : withCount(state, count);
  if (current !== state) setState(current);
  const { turn, isSliding } = current;
  useEffect(() => {
    if (count < 2 || !isInFront) return;
    const timer = setTimeout(() => setState(nextStep), waitOf({ turn, isSliding, count }));
    return () => clearTimeout(timer);
  }, [turn, isSliding, count, isInFront]);
  return current;
}

function Badges({ entries }: { entries: readonly LobbyLeaderboard[] }) {
  const { turn, isSliding } = useBadgeTurns(entries.length);
  const [isReady, setReady] = useState(false);
  // `turn` only grows while the count stays the same, so the remainder picks the entry: with 3
  // entries, turn 4 shows entry 1.
  const entryAt = (at: number) => entries[at % entries.length];
  // Keyed by turn, a badge lives on when its role changes. At turn 0, badges 0 and 1 are mounted;
  // 1 slides in, and at turn 1 it stays in place while 0 goes and 2 is mounted outside. A key by
  // entry would clash if the same entry stood twice.
  const turns = entries.length > 1 ? [turn, turn + 1] : [turn];
  return (
    <>
      <View style={styles.window}>
        {turns.map((at) => {
          const entry = entryAt(at);
          return entry ? (
            <SlidingBadge key={at} isIn={at === turn || isSliding} isCovered={at === turn && isSliding}>
              <PrizeBadge entry={entry} onReady={() => setReady(true)} />
            </SlidingBadge>
          ) : null;
        })}
      </View>
      {isReady ? <OpenArrow /> : null}
    </>
  );
}

/** Tells which leaderboards the badges show while the user looks at the lobby. */
function useShownReport(isShown: boolean, leaderboards: { newLbList: unknown; oldLb: unknown }) {
  // Becomes false when the user leaves the lobby, so coming back reports the badges again, as does
  // a change in either list.
  const isSeen = useAppSelector(({ root }) => isShown && root.nav.currentRoute === Screen.MATCH_CENTER);
  const { newLbList, oldLb } = leaderboards;
  useEffect(() => {
    if (isSeen) Taxonomy.queue(TaxonomyEvents.BONANZA.T_LEADERBOARD_LOBBY_CTA_SHOWN, { newLbList, oldLb });
  }, [isSeen, newLbList, oldLb]);
}

/** What the running leaderboards pay, at the lobby's edge. The store flavour has none. */
export function LobbyLeaderboardCta() {
  const entries = useAppSelector(({ root }) => (isPlaystoreBuild ? null : root.leaderboardGifList));
  const newLbList = useAppSelector(({ root }) => root.newLeaderboards);
  const oldLb = useAppSelector(({ root, match }) => root.seriesLeaderBoards?.[match.sportsType]);
  const dispatch = useAppDispatch();
  // Called before the early return below, because hooks must run in the same order on each render.
  useShownReport(!!entries?.length, { newLbList, oldLb });
  if (!entries?.length) return null;
  return (
    <View {...setTestIdPlatform('lobby-lb-CTA')} accessible={false} style={styles.edge}>
      <TouchableOpacity
        role="button"
        aria-label="Leaderboards"
        activeOpacity={0.85}
        onPress={() => {
          Taxonomy.queue(TaxonomyEvents.BONANZA.T_LEADERBOARD_LOBBY_CTA_CLICK, { newLbList, oldLb });
          dispatch({ type: ActionTypes.SHOW_LEADERBOARD_LOBBY_CARDS });
        }}
        style={BADGE}
      >
        <Badges entries={entries} />
      </TouchableOpacity>
    </View>
  );
}

/** Any lower, the badge would lie over the first match on a tall phone. */
const LOWEST = 32;
/**
 * On tall screens the share of the height would push the badge down, so it stops at `LOWEST`.
 */
const top = Math.min(heightToDp(isIOS() ? 4 : 5), LOWEST);

const styles = StyleSheet.create({
  edge: { position: 'absolute', right: -2, top, zIndex: 10, elevation: 10 },
  window: { ...BADGE, overflow: 'hidden' },
});
