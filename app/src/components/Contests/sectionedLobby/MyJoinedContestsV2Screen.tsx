/*
 * Shows the contests that the user has joined in one match, with the doubled ones in a block of
 * their own above the rest. The screen loads the list and chooses between error, spinner and
 * content; the content then reads the joined contests from the store and splits them. Each card
 * looks up its own record again by id, so the lists need only pass ids down.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { MatchTopBar } from '@/components/Commons/matchHeader/MatchTopBar';
import { useJoinedList } from '@/components/MyJoinedContests/useJoinedList';
import { separateDywContestData } from '@/core/helpers/contest/doubleYourWinnings';
import { getCardType } from '@/core/helpers/contest/getCardType';
import { useAppSelector } from '@/core/store/hooks';
import { joinedContests } from '@/core/store/selectors/contests';
import { ScreenError } from '@/ui/common/ScreenError';
import { LongList } from '@/ui/list/LongList';
import { base } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../contestPlace';
import { ContestCardV2 } from '../newerCards/ContestCardV2';
import { DYWSectionHeader } from '../olderCards/doubled/DYWSectionHeader';
import { DYWShare } from '../olderCards/doubled/DYWShare';
import { useEndOfJoining } from '../useEndOfJoining';
import { NothingFound } from './NothingFound';
import { SectionedPlace } from './SectionedPlace';
import { useMatchOfScreen } from './useMatchOfScreen';

/**
 * Reads the joined contests, not the open ones that the lobby's card uses. A contest without a
 * record is left out along with its margin.
 */
function JoinedCard({ contestId }: { contestId: number }) {
  const contest = useAppSelector((state) => joinedContests.contest(state, contestId));
  return contest ? (
    <View style={styles.card}>
      <ContestCardV2 contest={contest} place="joined" section={{}} />
    </View>
  ) : null;
}

function Joined() {
  const { matchId, match, appConfigs } = useContestPlace();
  const contests = useAppSelector(joinedContests.places);
  const shareCard = useAppSelector(({ joinedcontests }) => joinedcontests.list.shareCard);
  // Only the normal contests become rows of the list; the doubled ones go into its header.
  const { dywContestList: dywContests, normalContestList: normalContests } = separateDywContestData(contests);
  const dyw = match?.addInfo?.dYWProps;
  // The trophy belongs to special series; in other matches the header gets undefined.
  const trophy = match?.specialSeries ? appConfigs?.dywContestTrophyIconBig : undefined;
  // Tested on the whole set, before the split, so a user with only doubled contests doesn't get
  // the empty text.
  if (!contests.length) {
    return (
      <NothingFound
        titleText="You haven't joined any contest yet"
        subtitleText="Join contests from upcoming matches."
      />
    );
  }
  // The block needs the match's flag, its assets and at least one doubled contest, as a header
  // without cards would say nothing.
  const hasDoubled = !!dyw?.isDYW && !!dyw.assets && dywContests.length > 0;
  // With 2 doubled and 3 normal contests in a doubled match, the header holds the section head, 2
  // cards, the share card and the divider, and 3 rows follow. With no normal contests the divider
  // goes. The header's cards are all mounted together, unlike rows, which a long list can mount as
  // they are needed. CARD_HEIGHT is declared further down, which works because it is read only on
  // rendering, when the module has run.
  return (
    <LongList
      data={normalContests}
      keyExtractor={({ contestId }) => String(contestId)}
      getItemType={getCardType}
      rowHeight={CARD_HEIGHT}
      renderItem={({ item }) => <JoinedCard contestId={item.contestId} />}
      ListHeaderComponent={
        <>
          {match && hasDoubled ? (
            <>
              <DYWSectionHeader match={match} trophyIconUrl={trophy} style={styles.offer} />
              {dywContests.map(({ contestId }) => (
                <JoinedCard key={contestId} contestId={contestId} />
              ))}
              <DYWShare data={shareCard} matchId={matchId} sourceTab="my_contests" ground={base.yellow940} />
            </>
          ) : null}
          {dywContests.length && normalContests.length ? <View style={styles.divider} /> : null}
        </>
      }
      contentContainerStyle={styles.content}
      style={styles.area}
    />
  );
}

/** What the user has joined in a match to come, drawn like the sectioned lobby. */
export function MyJoinedContestsV2Screen({ route }: StaticScreenProps<{ matchId: number }>) {
  const { matchId } = route.params;
  const match = useMatchOfScreen({ route, header: 'Joined Contests', testid: ['header', 'match-status'] });
  const { isReady, failure, retry, catchUp } = useJoinedList(matchId);
  // Others join too, and what is known may be from long ago.
  useEffect(catchUp, []);
  useEndOfJoining(matchId);
  // Exactly one of three states is drawn below the top bar. A failure goes before readiness, so an
  // error hides a list that was already there until a retry clears it, and the spinner shows only
  // while there is neither.
  return (
    <SectionedPlace matchId={matchId} match={match}>
      <View style={styles.screen}>
        <MatchTopBar matchId={matchId} />
        {failure === null ? null : <ScreenError errorMessage={failure} onPress={retry} />}
        {failure === null && !isReady ? (
          <ActivityIndicator size="large" color={colors.textRedDarker8} style={styles.area} />
        ) : null}
        {failure === null && isReady ? <Joined /> : null}
      </View>
    </SectionedPlace>
  );
}

/** Most cards, with the gap below them. */
const CARD_HEIGHT = 132;

/**
 * Cards and the offer's head keep the same gap of 12 below them, which the row height counts in.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgGrayLighter7 },
  area: { flex: 1 },
  content: { padding: 10, paddingBottom: 18 },
  card: { marginBottom: 12 },
  offer: { marginBottom: 12 },
  divider: {
    width: '95%',
    height: 1,
    alignSelf: 'center',
    marginVertical: 12,
    backgroundColor: colors.borderGrayLighter5,
  },
});
