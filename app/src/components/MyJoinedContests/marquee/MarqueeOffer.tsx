/*
 * Fills the page of a started match in which the user has no contests. One request brings both the
 * missed contest and the next match on offer; until it answers there is a spinner, and without a
 * match `NothingJoined` takes its place. When the offered match begins, `askForNext` starts the
 * request again, which closes the circle.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Match } from '@/core/constants/Match';
import { useAppStore } from '@/core/store/hooks';
import { colors } from '@/ui/theme/LegacyTheme';
import { useMatchBegins } from '../../Commons/useMatchBegins';
import type { MatchOfContests } from '../../Contests/contestPlace';
import { MatchScoreHeader } from '../../Scores/MatchScoreHeader';
import { NothingJoined } from '../NothingJoined';
import { MarqueeContestWidget } from './MarqueeContestWidget';
import { MissedOpportunityCard } from './MissedOpportunityCard';
import type { MarqueeData } from './marqueeData';

/**
 * An empty answer differs from null: null keeps the spinner turning, while this one ends the wait
 * with nothing to offer.
 */
const NO_OFFER: MarqueeData = {};

/** What is offered instead; nothing until the service has said so. The store flavour makes no such offers. */
function useMarqueeData(matchId: number) {
  const { getState } = useAppStore();
  const [data, setData] = useState(isPlaystoreBuild ? NO_OFFER : null);
  // The number is never shown. It stands among the effect's dependencies, so raising it repeats
  // the request for the same match.
  const [turn, setTurn] = useState(0);
  useEffect(() => {
    if (isPlaystoreBuild) return;
    // Each run of the effect has its own flag. A reply that arrives after the match has changed, a
    // new turn has begun or the page has gone is dropped and can't overwrite newer data.
    let isHere = true;
    const { sportsType } = getState().match;
    void ApiWrapper.Api.getMatchesMarqueeContest(matchId, sportsType).then((reply) => {
      if (isHere) setData(isApiError(reply) ? NO_OFFER : reply);
    });
    return () => {
      isHere = false;
    };
  }, [matchId, turn]);
  // The data isn't cleared before the next request, so the old offer stays visible until the reply
  // comes.
  return { data, askForNext: () => setTurn(turn + 1) };
}

type OfferProps = Required<Pick<MarqueeData, 'match'>> &
  Pick<MarqueeData, 'contest'> & { onBegin: () => void };

/** It holds until its match begins. */
function Offer({ match, contest, onBegin }: OfferProps) {
  useMatchBegins(match.matchId, onBegin);
  return <MarqueeContestWidget match={match} contest={contest} />;
}

/** For a user who has nothing in a match that has begun: what was missed, and what can still be joined. */
export function MarqueeOffer({ matchId, match }: { matchId: number; match: MatchOfContests }) {
  const { data, askForNext } = useMarqueeData(matchId);
  // An abandoned match shows no missed contest, even if the reply holds one.
  const missed = match.matchStatus === Match.MATCH_STATUS.COMPLETED ? data?.completedContest : undefined;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <MatchScoreHeader matchId={matchId} matchStatus={match.matchStatus} screen="MARQUEE">
        {missed ? (
          <View style={styles.missed}>
            <MissedOpportunityCard contest={missed} matchId={matchId} />
          </View>
        ) : null}
      </MatchScoreHeader>
      {data ? null : (
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.spinner} />
      )}
      {data && !data.match ? <NothingJoined /> : null}
      {data?.match ? (
        <Offer key={data.match.matchId} match={data.match} contest={data.contest} onBegin={askForNext} />
      ) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 20 },
  missed: { padding: 10 },
  spinner: { marginTop: 40 },
});
