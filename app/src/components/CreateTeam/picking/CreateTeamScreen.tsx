import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { resetMatchSquad } from '@/core/actions/matchSquadActions';
import { Screen } from '@/core/constants/Screen';
import { disclaimerRulesText } from '@/core/helpers/common/disclaimerRulesText';
import type { MatchSquad } from '@/core/records/teams';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { widthToDp } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { MatchHeader } from '../matchHeader/MatchHeader';
import type { TeamJourney } from '../teamJourney';
import { CreateTeamCreditsHeader } from './CreateTeamCreditsHeader';
import { CreateTeamRoleTabs } from './CreateTeamRoleTabs';
import { captainStep } from './captainStep';
import { NextButton } from './NextButton';
import { RulesNote } from './RulesNote';
import { roleTabs } from './roleTabs';
import { startTeamPicking } from './startTeamPicking';
import { TeamPickingProvider, usePicks } from './TeamPicking';
import { useExpertAdvice } from './useExpertAdvice';
import { useLeaving } from './useLeaving';

export type CreateTeamParams = TeamJourney;

type Picking = ReturnType<typeof startTeamPicking>;
type StepProps = { squad: MatchSquad; journey: TeamJourney; picking: Picking };

function PickedSides({ matchId }: { matchId: number }) {
  const first = usePicks((picks) => picks.stats().team1Active);
  const second = usePicks((picks) => picks.stats().team2Active);
  return <MatchHeader matchId={matchId} counts={[first, second]} />;
}

function PlayersStep({ squad, journey, picking }: StepProps) {
  const { matchId, contestId } = journey;
  const { match, sportsType } = picking;
  const store = useAppStore();
  const configData = useAppSelector(({ root }) => root.configData);
  const [tabs] = useState(() => roleTabs(squad));
  const note = disclaimerRulesText({ ...match, sportsType }, configData, { data: squad });
  const picture = journey.isDYW ? match?.addInfo?.dYWProps?.assets?.csBgImg : undefined;
  const advice = useExpertAdvice(match, journey);
  useLeaving(journey);

  useEffect(() => {
    picking.reports.opened(tabs[0]?.role ?? 0);
    return () => {
      // The squad of the team that takes this one's place stays.
      const { prevRoute } = store.getState().root.nav;
      if (prevRoute !== Screen.CHOOSE_TEAM_LOADING) store.dispatch(resetMatchSquad());
    };
  }, []);

  const goOn = () => {
    const step = captainStep(journey, picking, store.getState().matchSquad.selectedTeam);
    Taxonomy.queue(TaxonomyEvents.CREATE_TEAM.T_CLICK_NEXT_ON_TEAM, {
      matchId,
      contestId,
      teamDetails: step,
    });
    NavigationService.navigate(Screen.CHOOSE_CAPTAIN, step);
  };

  return (
    <View style={styles.screen}>
      {note ? <RulesNote text={note} /> : null}
      <View {...setTestIdPlatform(`dyw-create-team-bgImage-${matchId}`, String(matchId))} style={styles.head}>
        {picture ? <Picture uri={picture} style={StyleSheet.absoluteFill} /> : null}
        <PickedSides matchId={matchId} />
        <CreateTeamCreditsHeader
          expertAdviceType={match?.addInfo?.expertAdviceType}
          showMatchPreview={advice.open}
        />
      </View>
      <CreateTeamRoleTabs tabs={tabs} onTab={picking.reports.tab} />
      <View style={styles.footer}>
        <NextButton onPress={goOn} />
      </View>
      {advice.video}
    </View>
  );
}

/** The first step of a team: its players, by role, within the credits. */
export function CreateTeamScreen({ route }: StaticScreenProps<CreateTeamParams>) {
  const store = useAppStore();
  const [squad] = useState(() => store.getState().matchSquad.data);
  const [picking] = useState(() => squad && startTeamPicking(store, squad, route.params));
  if (!squad || !picking) return null;
  return (
    <TeamPickingProvider value={picking}>
      <PlayersStep squad={squad} journey={route.params} picking={picking} />
    </TeamPickingProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgWhite },
  head: {
    minHeight: widthToDp(38.88),
    justifyContent: 'space-between',
    backgroundColor: colors.bgBlueLighter4,
  },
  footer: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 9,
    backgroundColor: colors.bgWhite,
    boxShadow: '0 -2px 6px rgba(16, 32, 56, 0.12)',
  },
});
