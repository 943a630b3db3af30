/*
 * Loads a player's profile, shows it under a button that changes the team, and closes after that
 * button is pressed. The hook asks for the data on mount and holds back whatever the store
 * contains until the request is done. The page then draws one of three things: a spinner, an empty
 * screen after a failure, or the profile. The pick itself is made by the function in the route
 * params, so this page keeps no team state.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { MatchHeaderTitle } from '@/components/Commons/matchHeader/MatchHeaderTitle';
import { showGenericError } from '@/core/actions/errorActions';
import { getPlayerProfile } from '@/core/actions/playerProfileActions';
import type { SquadPlayer } from '@/core/records/teams';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { colors } from '@/ui/theme/LegacyTheme';
import type { TeamJourney } from '../teamJourney';
import { ProfileHead } from './ProfileHead';
import { ProfileStatistics } from './ProfileStatistics';
import { TeamButton } from './TeamButton';

const ground = require('@assets/images/player_profile_bg/cricket_old.svg');

/**
 * The params carry a function, so they can't be serialised into a link or a saved navigation
 * state.
 */
export type PlayerProfileParams = Pick<TeamJourney, 'matchId' | 'contestId'> & {
  playerId: number;
  player: SquadPlayer;
  teamIds: readonly number[];
  /** Whether he was in the team when the page was opened. */
  selected: boolean;
  /** Picks the player, or drops him. */
  addPlayer: (player: SquadPlayer) => void;
};

/**
 * The statistics that this page has asked for. Until they come, the store still holds those of another
 * player.
 */
function useProfile(matchId: number, playerId: number) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(({ player }) => player.profile);
  const [isAnswered, setAnswered] = useState(false);
  // An error in the store before the answer belongs to an earlier request; reading it then would
  // show the wrong player's failure.
  const message = isAnswered ? profile?.errorMessage : undefined;
  useEffect(() => {
    // Runs once per mount, with the ids the page was opened with.
    void dispatch(getPlayerProfile(matchId, playerId)).then(() => setAnswered(true));
  }, []);
  // Depends on the message, so ordinary redraws don't raise the same error again.
  useEffect(() => {
    if (message) dispatch(showGenericError(message));
  }, [message, dispatch]);
  // Waiting and failing both give no profile; isWaiting is what tells them apart.
  return { profile: isAnswered && !message ? profile : undefined, isWaiting: !isAnswered };
}

/** A cricketer's career and latest matches; from here he can join the team or leave it. */
export function PlayerProfile({ route }: StaticScreenProps<PlayerProfileParams>) {
  const { matchId, contestId, playerId, player, teamIds, selected, addPlayer } = route.params;
  const navigation = useNavigation();
  const { profile, isWaiting } = useProfile(matchId, playerId);

  // A layout effect sets the header before the screen is painted, so the default title doesn't
  // flash.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerTitle: () => <MatchHeaderTitle header="Player Profile" state={{ params: { matchId } }} />,
        headerRight: () => null,
      }),
    [navigation, matchId],
  );

  const choose = () => {
    Taxonomy.queue(TaxonomyEvents.CREATE_TEAM.T_CLICK_SELECT_A_PLAYER, {
      playerId,
      matchId,
      contestId,
      selectionSource: 'player stats screen',
    });
    // The same call adds or drops the player. The page goes back right after it, so the label,
    // which rests on the selected param from the opening, needs no update.
    addPlayer(player);
    navigation.goBack();
  };

  if (isWaiting) {
    return <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.screen} />;
  }
  // Nothing is drawn here about the failure, as the hook has already handed its message to the
  // generic error.
  if (!profile) return <View style={styles.screen} />;
  return (
    <View style={styles.screen}>
      <Image source={ground} contentFit="cover" contentPosition="top" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <ProfileHead profile={profile} player={player} teamIds={teamIds} />
        <ProfileStatistics profile={profile} />
      </ScrollView>
      <TeamButton isIn={selected} onPress={choose} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgGrayLighter7 },
  veil: { backgroundColor: colors.backgroungGrayLighter6 },
  page: { flex: 1 },
  content: { paddingBottom: 16 },
});
