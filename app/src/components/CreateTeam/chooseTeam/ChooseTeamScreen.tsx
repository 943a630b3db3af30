/*
 * Runs the step in which players are picked from a table, one role at a time. The outer screen
 * takes the squad from the store, starts the picking for it and provides it to everything below.
 * TableStep then joins the header, tabs, table and footer around that shared picking and keeps the
 * active tab. The step's lifetime also governs the squad in the store, which is normally reset
 * when the step unmounts.
 */
import { type StaticScreenProps, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { resetMatchSquad } from '@/core/actions/matchSquadActions';
import { CreateTeam } from '@/core/constants/CreateTeam';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import { disclaimerRulesText } from '@/core/helpers/common/disclaimerRulesText';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { colors } from '@/ui/theme/LegacyTheme';
import { RulesNote } from '../picking/RulesNote';
import { startTeamPicking } from '../picking/startTeamPicking';
import { TeamPickingProvider, usePicks } from '../picking/TeamPicking';
import { useExpertAdvice } from '../picking/useExpertAdvice';
import { useLeaving } from '../picking/useLeaving';
import { useNextSteps } from '../picking/useNextSteps';
import { useSquad } from '../picking/useSquad';
import { StepButton, StepFooter } from '../StepFooter';
import { pickedCount } from '../selectionRules';
import type { TeamJourney } from '../teamJourney';
import { ChooseTeamMatchHeader } from './ChooseTeamMatchHeader';
import { ChooseTeamTable } from './ChooseTeamTable';
import { RolePictureTabs } from './RolePictureTabs';
import { StatsBar } from './StatsBar';

/**
 * This step is opened without isDYW, so it must not be expected among the route's params.
 */
export type ChooseTeamParams = Omit<TeamJourney, 'isDYW'>;

const events = TaxonomyEvents.CREATE_TEAM;
const { WK, RD, GK } = CreateTeam.PLAYER_ROLES;
const { KABADDI, FOOTBALL } = Match.SPORTS_TAB_ID;

/**
 * Sports that start on another role than the rest. A sport without an entry, whose lookup gives
 * undefined, starts on WK.
 */
const firstTabs: Readonly<Record<number, number | undefined>> = { [KABADDI]: RD, [FOOTBALL]: GK };

type Picking = ReturnType<typeof startTeamPicking>;
type TableStepProps = { journey: ChooseTeamParams; picking: Picking };

/**
 * Kept apart from the screen because usePicks needs the provider above it, and because the squad
 * and picking are certain to exist here.
 */
function TableStep({ journey, picking }: TableStepProps) {
  const { matchId, contestId } = journey;
  const { match, sportsType } = picking;
  const { dispatch, getState } = useAppStore();
  const configData = useAppSelector(({ root }) => root.configData);
  const squad = useSquad(picking);
  // True just when the number of picked players equals the rule's maximum. With a maximum of 11,
  // ten picks keep Next off and the eleventh turns it on.
  const isWhole = usePicks((picks) => pickedCount(picks.stats()) === squad.teamRule.maxPlayerAllowed);
  const [activeTab, setActiveTab] = useState(firstTabs[sportsType] ?? WK);
  const note = disclaimerRulesText({ ...match, sportsType }, configData, { data: squad });
  const advice = useExpertAdvice(match, journey);
  const { chooseCaptain, showTeam } = useNextSteps(journey, picking);
  useLeaving(journey);

  // The empty dependency list ties the two reports to the mount and the reset to the unmount,
  // whatever renders happen between them.
  useEffect(() => {
    Taxonomy.queue(events.T_CREATE_TEAMS_EVENTS_INITIATOR);
    Taxonomy.queue(events.T_CREATE_TEAM_SCREEN_LOADED, { matchId, contestId });
    return () => {
      // The route is read at unmount, not at mount, since navigation has moved on by then. If the
      // previous route is the loading screen, the squad stays in the store; otherwise it is
      // cleared so that it doesn't outlive this step.
      if (getState().root.nav.prevRoute !== Screen.CHOOSE_TEAM_LOADING) dispatch(resetMatchSquad());
    };
  }, []);

  // The picks are told of the role as well as the local state, so both must change together.
  // Setting activeTab alone would leave the picks on the old role.
  const turnTo = (role: number) => {
    picking.reports.tab(role);
    picking.picks.show(role);
    setActiveTab(role);
  };

  // The table gets just the players of the active role, filtered anew on each render, and the role
  // itself, by which it knows when to start over.
  return (
    <View style={styles.screen}>
      {note ? <RulesNote text={note} /> : null}
      <ChooseTeamMatchHeader matchId={matchId} />
      <StatsBar expertAdviceType={match?.addInfo?.expertAdviceType} openAdvice={advice.open} />
      <RolePictureTabs rules={squad.teamRule.playerRoleRule} activeTab={activeTab} onClick={turnTo} />
      <ChooseTeamTable
        selectedTabData={squad.players.filter(({ role }) => role === activeTab)}
        activeTab={activeTab}
      />
      <StepFooter>
        <StepButton id="team-preview" text={CreateTeam.TEXTS.TEAM_PREVIEW} isSecond onPress={showTeam} />
        <StepButton id="next" text="Next" isOff={!isWhole} onPress={chooseCaptain} />
      </StepFooter>
      {advice.video}
    </View>
  );
}

/** Players picked from a table that can be sorted, one role at a time. */
export function ChooseTeamScreen({ route }: StaticScreenProps<ChooseTeamParams>) {
  const store = useAppStore();
  const { key: routeKey } = useRoute();
  // Held from the first render, so a reset of the store's squad while the screen is leaving
  // doesn't pull it away from the picking.
  const [squad] = useState(() => store.getState().matchSquad.data);
  // Started once and kept, because a second start would make a new picking object for everything
  // under the provider. The route key and the params are those of the first render too.
  const [picking] = useState(
    () => squad && startTeamPicking(store, squad, { journey: route.params, routeKey, reportsAll: true }),
  );
  // Opened without a squad in the store, the screen stays empty, and TableStep with its reports
  // never mounts.
  if (!squad || !picking) return null;
  return (
    <TeamPickingProvider value={picking}>
      <TableStep journey={route.params} picking={picking} />
    </TeamPickingProvider>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.bgWhite } });
