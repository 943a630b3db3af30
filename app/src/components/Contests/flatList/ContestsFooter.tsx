/*
 * Shows the bar below a contest list in one of two forms, chosen by the user's counts for the
 * match. With no team and no hosted contest it is a single button to create a team; otherwise two
 * buttons lead to the teams and to the contests, each with its count. Each press queues its
 * analytics events and then navigates. The component reads the contest place, so it belongs inside
 * that provider.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { type MatchOfContests, useContestPlace } from '../contestPlace';
import { countsOfMatch } from '../countsOfMatch';

const { CONTESTS, CREATE_TEAM } = TaxonomyEvents;
const { MY_TEAM_BTN_TEXT, SUBSTITUTE_LABEL } = Contest.TEXTS;
const { createEditTeamBtn, addSubsLabel, createdTeamBadgeCount } = TestIds.CreateTeam;

/**
 * The count is both drawn in the badge and joined to the text in the test label, as in "My
 * Contests: 3". textId and countId are optional, and the second button below goes without them.
 */
type FooterButtonProps = {
  id: string;
  textId?: string;
  countId?: string;
  text: string;
  count: number;
  hint?: string;
  onPress: () => void;
};

/**
 * A count of 0 still gets its badge; only the hint is left out when it is missing or empty.
 */
function FooterButton({ id, textId, countId, text, count, hint, onPress }: FooterButtonProps) {
  return (
    <TouchableOpacity
      {...setTestIdPlatform(id, `${text}: ${count}`)}
      role="button"
      onPress={onPress}
      style={styles.button}
    >
      <View>
        <CardText id={textId} weight="bold" size={13} color={colors.textBlue}>
          {text}
        </CardText>
        {hint ? (
          <CardText id={addSubsLabel} size={9} color={colors.textGrayDarker3} style={styles.hint}>
            {hint}
          </CardText>
        ) : null}
      </View>
      <View style={styles.badge}>
        <CardText id={countId} weight="bold" size={12} color={colors.textWhite}>
          {count}
        </CardText>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The match object supplies the substitution setting, while the counts are looked up by matchId,
 * so both props must be about the same match.
 */
type ContestsFooterProps = {
  matchId: number;
  match: MatchOfContests;
  /** The joined contests show in the cards of the sectioned lobby. */
  isSectioned?: boolean;
};

/** The ways to the user's own teams and contests; who has neither is asked for a team. */
export function ContestsFooter({ matchId, match, isSectioned = false }: ContestsFooterProps) {
  const { isDoubled: isDYW } = useContestPlace();
  // Three selectors that each return a bare number, so the footer redraws when one of these counts
  // changes. Selecting the whole result of countsOfMatch would tie it to that object's identity
  // instead.
  const teams = useAppSelector((state) => countsOfMatch(state, matchId).teams);
  const joined = useAppSelector((state) => countsOfMatch(state, matchId).joined);
  const hosted = useAppSelector((state) => countsOfMatch(state, matchId).hosted);
  const isCricket = useAppSelector((state) => state.match.sportsType === Match.SPORTS_TAB_ID.CRICKET);

  // isDYW travels with the navigation because the team screens open outside this contest place.
  const createTeam = () => {
    Taxonomy.queue(CONTESTS.T_CREATE_TEAM_CLICKED, { matchId });
    Taxonomy.queue(CREATE_TEAM.T_CREATE_TEAM_INITIATOR);
    NavigationService.navigate(Screen.CHOOSE_TEAM_LOADING, { matchId, isDYW });
  };
  const openTeams = () => {
    Taxonomy.queue(CONTESTS.T_MY_TEAMS_CLICKED, { matchId, totalTeams: teams });
    NavigationService.navigate(Screen.MY_TEAM, { matchId });
  };
  // The event carries the joined contests alone, while the badge adds the hosted ones: with 2
  // joined and 1 hosted the button shows 3 and the event says 2.
  const openJoined = () => {
    Taxonomy.queue(CONTESTS.T_JOINED_CONTESTS_CLICKED, { matchId, joinedContests: joined });
    // The sectioned lobby opens its own page directly; elsewhere the way leads through a loading
    // screen.
    if (isSectioned) NavigationService.navigate('MyJoinedContestsV2', { matchId });
    else NavigationService.navigate(Screen.MY_JOINED_CONTESTS_LOADING, { matchId });
  };

  // Joined contests play no part in this choice. With 0 teams and 1 hosted contest both buttons
  // appear, so that the hosted contest can be reached, and the team badge shows 0.
  if (!teams && !hosted) {
    return (
      <View style={styles.footer}>
        <TouchableOpacity
          {...setTestIdPlatform('createTeam', 'Create Your Team')}
          role="button"
          onPress={createTeam}
          style={styles.create}
        >
          <CardText weight="bold" size={14} color={colors.textWhite}>
            Create Your Team
          </CardText>
        </TouchableOpacity>
      </View>
    );
  }
  // Both conditions are needed: a match of another sport shows no hint even when its substitution
  // flag is set, and a match without addInfo counts as not enabled.
  const hasSubstitutes = isCricket && !!match.addInfo?.substitutionEnabled;
  return (
    <View style={styles.footer}>
      <FooterButton
        id={TestIds.Contests.myTeamsClick(matchId)}
        textId={createEditTeamBtn}
        countId={createdTeamBadgeCount}
        text={MY_TEAM_BTN_TEXT}
        count={teams}
        hint={hasSubstitutes ? SUBSTITUTE_LABEL : undefined}
        onPress={openTeams}
      />
      <View style={styles.divider} />
      <FooterButton
        id={TestIds.Contests.myJoinedContestsClick(matchId)}
        text="My Contests"
        count={joined + hosted}
        onPress={openJoined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    minHeight: 43,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 -2px 5.5px rgba(16, 32, 56, 0.14)',
    backgroundColor: colors.bgWhite,
  },
  button: {
    flex: 1,
    minHeight: 43,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  hint: { textAlign: 'center' },
  badge: {
    minWidth: 22,
    height: 22,
    paddingHorizontal: 4,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bgBlueDarker1,
  },
  divider: { width: 1, height: 22, backgroundColor: colors.borderGrayLighter5 },
  create: {
    height: 33,
    paddingHorizontal: 28,
    borderRadius: 5,
    justifyContent: 'center',
    backgroundColor: colors.bgBlueDarker1,
  },
});
