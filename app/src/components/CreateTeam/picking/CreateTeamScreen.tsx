/*
 * Runs the player-picking step of building a team. CreateTeamScreen reads the squad from the store
 * once and starts a single picking object for it, which PlayersStep gets as a prop and the parts
 * below it reach through TeamPickingProvider. The picks lie outside React state, so a tap on a
 * player redraws the parts whose usePicks answer changed and not the whole step. The squad has to
 * be in the store before this screen mounts; on the way out the stored squad is reset, unless
 * another team is being loaded.
 */
import { type StaticScreenProps, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { resetMatchSquad } from '@/core/actions/matchSquadActions';
import { CreateTeam } from '@/core/constants/CreateTeam';
import { Screen } from '@/core/constants/Screen';
import { disclaimerRulesText } from '@/core/helpers/common/disclaimerRulesText';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { MatchHeader } from '../matchHeader/MatchHeader';
import { StepButton, StepFooter } from '../StepFooter';
import { StepHead } from '../StepHead';
import type { TeamJourney } from '../teamJourney';
import { useTeamDeadline } from '../useDeadline';
import { useStepTitle } from '../useStepTitle';
import { CreateTeamCreditsHeader } from './CreateTeamCreditsHeader';
import { CreateTeamRoleTabs } from './CreateTeamRoleTabs';
import { NextButton } from './NextButton';
import { RulesNote } from './RulesNote';
import { roleTabs } from './roleTabs';
import { startTeamPicking } from './startTeamPicking';
import { TeamPickingProvider, usePicks } from './TeamPicking';
import { useExpertAdvice } from './useExpertAdvice';
import { useLeaving } from './useLeaving';
import { useNextSteps } from './useNextSteps';
import { useSquad } from './useSquad';

export type CreateTeamParams = TeamJourney;

const { createTeamHeader, createTeamPreview } = TestIds.CreateTeam;
const { TEAM_PREVIEW } = CreateTeam.TEXTS;

type Picking = ReturnType<typeof startTeamPicking>;
type StepProps = { journey: TeamJourney; picking: Picking };

/**
 * Two separate questions, because usePicks compares answers by identity: one selector returning a
 * fresh pair each time would never equal its last answer and would redraw without end. A pick for
 * the first side leaves the second number as it was.
 */
function PickedSides({ matchId }: { matchId: number }) {
  const first = usePicks((picks) => picks.stats().team1Active);
  const second = usePicks((picks) => picks.stats().team2Active);
  return <MatchHeader matchId={matchId} counts={[first, second]} />;
}

function PlayersStep({ journey, picking }: StepProps) {
  const { matchId } = journey;
  const { match, sportsType } = picking;
  const store = useAppStore();
  const configData = useAppSelector(({ root }) => root.configData);
  const squad = useSquad(picking);
  // Built from the squad that useSquad returns, so the tabs follow a squad that changes while the
  // screen is open.
  const tabs = roleTabs(squad);
  const note = disclaimerRulesText({ ...match, sportsType }, configData, { data: squad });
  const picture = journey.isDYW ? match?.addInfo?.dYWProps?.assets?.csBgImg : undefined;
  const advice = useExpertAdvice(match, journey);
  const { chooseCaptain, showTeam } = useNextSteps(journey, picking);
  useStepTitle('Create Team', matchId, createTeamHeader);
  useLeaving(journey);
  useTeamDeadline(matchId, picking.saving);

  // The empty list ties this to one visit: the opening is reported once, and the cleanup runs at
  // unmount. The cleanup asks the store for the route at that moment, since a value captured by
  // the first render would be out of date.
  useEffect(() => {
    // Role 0 stands in when the rules give no tabs at all.
    picking.reports.opened(tabs[0]?.role ?? 0);
    return () => {
      // If another team replaces this one, the store holds its squad already.
      const { prevRoute } = store.getState().root.nav;
      if (prevRoute !== Screen.CHOOSE_TEAM_LOADING) store.dispatch(resetMatchSquad());
    };
  }, []);

  return (
    <View style={styles.screen}>
      {note ? <RulesNote text={note} /> : null}
      <StepHead matchId={matchId} picture={picture} isTall>
        <PickedSides matchId={matchId} />
        <CreateTeamCreditsHeader
          expertAdviceType={match?.addInfo?.expertAdviceType}
          showMatchPreview={advice.open}
        />
      </StepHead>
      <CreateTeamRoleTabs tabs={tabs} onTab={picking.reports.tab} />
      <StepFooter>
        <StepButton id={createTeamPreview} text={TEAM_PREVIEW} isSecond onPress={showTeam} />
        <NextButton onPress={chooseCaptain} />
      </StepFooter>
      {advice.video}
    </View>
  );
}

/** The first step of a team: its players, by role, within the credits. */
export function CreateTeamScreen({ route }: StaticScreenProps<CreateTeamParams>) {
  const store = useAppStore();
  const { key: routeKey } = useRoute();
  // Held in state so that later renders keep the same squad and picking. Calling startTeamPicking
  // on each render would begin again and lose the picks made so far.
  const [squad] = useState(() => store.getState().matchSquad.data);
  const [picking] = useState(
    () => squad && startTeamPicking(store, squad, { journey: route.params, routeKey }),
  );
  // Without a squad at mount the screen stays empty, as nothing here subscribes to the store. The
  // check comes after the hooks because React needs them to run in the same order on each render.
  if (!squad || !picking) return null;
  return (
    <TeamPickingProvider value={picking}>
      <PlayersStep journey={route.params} picking={picking} />
    </TeamPickingProvider>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.bgWhite } });
