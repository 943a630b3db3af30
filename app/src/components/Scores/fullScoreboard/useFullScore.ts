/*
 * Fetches the scorecard and keeps the latest answer, in three ways: load clears the screen first,
 * refresh keeps the card and shows a spinner, and catchUp works unseen.
 */
import { useEffect, useRef, useState } from 'react';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { ApiErrors } from '@/core/constants/ApiErrors';
import { Config } from '@/core/constants/Config';
import type { FullScorecard } from '@/core/records/scores';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { showTopToast } from '@/ui/toast/showTopToast';

const { T_FULLSCORE_SCREEN_LOADED } = TaxonomyEvents.SCORE_BOARD;
/** A pull that comes too soon asks for nothing: its spinner just turns for so many milliseconds. */
const SPIN = 3000;

/**
 * One field is set at a time; null in its place means that the first answer is still awaited.
 */
type Answer = { card?: FullScorecard; isMissing?: boolean; failure?: string };

/** A match's scorecard: asked for once, and again when the user pulls, though not too often. */
export function useFullScore(matchId: number) {
  const [answer, setAnswer] = useState<Answer | null>(null);
  const [refreshing, setRefreshing] = useState(false);
  // Minus infinity makes the first pull always count as late enough.
  const refreshedAt = useRef(Number.NEGATIVE_INFINITY);
  const isHere = useRef(true);

  const load = async () => {
    setAnswer(null);
    const reply = await ApiWrapper.Api.getFullScore(matchId);
    if (!isApiError(reply)) {
      Taxonomy.queue(T_FULLSCORE_SCREEN_LOADED, { matchId });
      return setAnswer({ card: reply });
    }
    // The match id comes after the spread, so no field of the reply can override it.
    Taxonomy.queue(T_FULLSCORE_SCREEN_LOADED, { ...reply, matchId });
    const isMissing = Number(reply.errorCode) === ApiErrors.SCORE_BOARD.NOT_AVAILABLE;
    setAnswer(isMissing ? { isMissing } : { failure: reply.errorMessage });
  };

  useEffect(() => {
    // Set again on each mount, since React's strict mode runs the cleanup once and then the effect
    // anew.
    isHere.current = true;
    void load();
    return () => {
      isHere.current = false;
    };
  }, []);

  const refresh = async () => {
    if (refreshing) return;
    setRefreshing(true);
    // This clock does not jump when the device's time is changed.
    const now = performance.now();
    if (now - refreshedAt.current <= Config.SCORE_BOARD_REFRESH_TIMEOUT) {
      // Until the timer ends refreshing stays true, so further pulls are ignored.
      setTimeout(() => setRefreshing(false), SPIN);
      return;
    }
    // Noted before the request, so a failed refresh also starts the wait.
    refreshedAt.current = now;
    const reply = await ApiWrapper.Api.getFullScore(matchId);
    if (!isHere.current) return;
    setRefreshing(false);
    if (isApiError(reply)) showTopToast({ text: reply.errorMessage, icon: 'warning' });
    else setAnswer({ card: reply });
  };

  /** Nobody has asked for this: if it fails, what is shown still stands. */
  const catchUp = async () => {
    // Neither the spinner nor the time of the last pull is touched.
    const reply = await ApiWrapper.Api.getFullScore(matchId);
    if (isHere.current && !isApiError(reply)) setAnswer({ card: reply });
  };

  // Spreading null adds nothing, so while loading the card, isMissing and failure are all
  // undefined.
  return { ...answer, isLoading: !answer, load, refreshing, refresh, catchUp };
}
