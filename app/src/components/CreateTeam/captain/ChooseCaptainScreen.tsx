/*
 * Lays out the captain step of a team around one team object, which startCaptains builds from the
 * store and the route's step on the first render. The sections get its lists and its name method,
 * the footer gets the whole object to work with. Named players live in the store and not in this
 * object, so both parts read the same names through it.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { MatchHeader } from '../matchHeader/MatchHeader';
import { StepHead } from '../StepHead';
import type { CaptainStep } from '../teamJourney';
import { useTeamDeadline } from '../useDeadline';
import { useOwnSquad } from '../useOwnSquad';
import { useStepTitle } from '../useStepTitle';
import { CaptainFooter } from './CaptainFooter';
import { CaptainHeadings, Multipliers } from './CaptainHeadings';
import { CaptainSections } from './CaptainSections';
import { startCaptains } from './startCaptains';

/** The second step of a team: who of its players scores double, and who one and a half times. */
export function ChooseCaptainScreen({ route: { params: step } }: StaticScreenProps<CaptainStep>) {
  const { matchId, contestId, isDYW, teamIds } = step;
  const store = useAppStore();
  // The initializer runs once per mount, so the squad, its players and the sections stay those of
  // the first render, even if the store's squad changes later.
  const [team] = useState(() => startCaptains(store, step));
  useOwnSquad();
  useTeamDeadline(matchId, step.saving);
  useStepTitle('Create Team', matchId, TestIds.CreateTeam.createTeamHeader);
  useEffect(() => {
    Taxonomy.queue(TaxonomyEvents.CREATE_TEAM.T_LOAD_OF_SAVE_TEAM_SCREEN, { matchId, contestId });
  }, [matchId, contestId]);

  // Without a squad in the store there is no team to lay out. The return stands below the hooks
  // because React needs the same hooks in the same order on each render.
  if (!team) return null;
  return (
    <View style={styles.screen}>
      <StepHead matchId={matchId} picture={isDYW ? team.picture : undefined}>
        <MatchHeader matchId={matchId} />
        <Multipliers />
      </StepHead>
      <CaptainHeadings />
      <CaptainSections sections={team.sections} teamIds={teamIds} onName={team.name} />
      <CaptainFooter step={step} team={team} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.bgWhite } });
