/*
 * Draws one player of the picking list and passes taps on to the list's owner. The left part opens
 * the player's information, the right part picks or drops him, and a panel or a hint appears when
 * the props ask for it. Whether he is picked or refused comes from the shared picks, not from
 * props, so a pick needs no new props to reach the row. From the open panel a further step leads
 * to the profile page, which gets the same pick callback.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { BaseConstants } from '@/core/constants/BaseConstants';
import { CreateTeam } from '@/core/constants/CreateTeam';
import { Screen } from '@/core/constants/Screen';
import type { SquadPlayer } from '@/core/records/teams';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { PlayerImage } from '../PlayerImage';
import { PlayerStatusLine } from '../PlayerStatusLine';
import { usePicks, useTeamPicking } from '../picking/TeamPicking';
import { columnWidths } from './columnWidths';
import { FormLine } from './FormLine';
import { PlayerFacts } from './PlayerFacts';
import { PlayerLastMatchesPanel } from './PlayerLastMatchesPanel';
import { type Hint, RowHint } from './RowHint';

const events = TaxonomyEvents.CREATE_TEAM;
const { createTeamIButton, createTeamRowAddButton } = TestIds.CreateTeam;

type PlayerRowProps = {
  player: SquadPlayer;
  /**
   * Used for the test id of the info icon; the player himself is identified by his id.
   */
  rowIndex: number;
  /** The panel with his last matches is out. */
  isOpen: boolean;
  hint?: Hint;
  /**
   * Both callbacks should keep their identity between renders of the list, because memo compares
   * props shallowly and a new function would redraw each row.
   */
  onInfo: (playerId: number) => void;
  onPick: (player: SquadPlayer) => void;
};

/**
 * Has no press handler of its own: the Pressable around it takes the tap. The label names the
 * action that a tap would perform, so a picked player reads 'Remove'.
 */
function AddButton({ player, isPicked }: { player: SquadPlayer; isPicked: boolean }) {
  const label = `${isPicked ? 'Remove' : 'Add'} ${player.dName}`;
  return (
    <View {...setTestIdPlatform(createTeamRowAddButton(player.id), label)} aria-label={label} role="button">
      <Icon
        name={isPicked ? 'close-circle-outline' : 'add-circle-outline'}
        size={30}
        color={isPicked ? colors.textRedDarker1 : colors.textGreenDraker1}
      />
    </View>
  );
}

/** One player to pick. A pick redraws the rows that it changes: each follows its own player. */
export const CreateTeamPlayerRow = memo(function CreateTeamPlayerRow(props: PlayerRowProps) {
  const { player, rowIndex, isOpen, hint, onInfo, onPick } = props;
  const { id, role, teamId, sportsType, imgURL, dName, teamName, playerPerformanceDO: form } = player;
  const { teamIds, matchId, contestId } = useTeamPicking();
  // Selecting this player's state alone, and not the whole picks, is what limits the redraws.
  const state = usePicks((picks) => picks.stateOf(player), role);
  // The double negation turns a missing experiment into false, so football form stays hidden until
  // the data says otherwise.
  const showsFootballForm = useAppSelector(
    ({ root }) => !!root.experimentData.create_team_player_performance?.data?.showPlayerPerformance,
  );
  // The experiment matters for football alone; other sports show the form line whenever the player
  // has one.
  const showsForm = sportsType !== BaseConstants.SPORTS_TYPE.FOOTBALL || showsFootballForm;
  // A refused player is dimmed but not disabled: a tap still reaches onPick, where the refusal can
  // be explained.
  const isRefused = state === 'refused';

  const openInfo = () => {
    Taxonomy.queue(events.T_PLAYER_INFO_I_BTN_CLICK, {
      player_name: dName,
      player_specailization_type: CreateTeam.PLAYER_ROLE_MAP[role],
      player_team: teamName,
    });
    // The row doesn't open the panel itself. It reports the id, and the owner answers through
    // isOpen.
    onInfo(id);
  };
  const openProfile = () => {
    Taxonomy.queue(events.T_CLICK_MORE_INFO_UNDER_A_PLAYER, { playerId: id, matchId, contestId });
    // The picked state is a snapshot taken at the tap, which the profile page uses for its button.
    // Passing onPick as addPlayer sends a change made there along the same path as a tap on this
    // row.
    NavigationService.navigate(Screen.PLAYER_PROFILE, {
      playerId: id,
      matchId,
      contestId,
      player,
      selected: state === 'picked',
      teamIds,
      addPlayer: onPick,
    });
  };

  // Two Pressables share the row. Neither is accessible as a whole, so that the labelled views
  // inside them, the info icon and the add button, remain separate elements for screen readers. A
  // row with a hint is raised, so the hint can lie over its neighbours.
  return (
    <View testID="team-player-row" style={hint && styles.over}>
      <View style={[styles.row, form && styles.tall, state === 'picked' && styles.picked]}>
        <Pressable accessible={false} onPress={openInfo} style={styles.player}>
          <PlayerImage
            imgURL={imgURL}
            sportsType={sportsType}
            role={role}
            teamId={teamId}
            teamIds={teamIds}
            playerImageStyle={styles.image}
          />
          <PlayerStatusLine player={player} />
          <View
            {...setTestIdPlatform(`${createTeamIButton}-row-${rowIndex}`, 'About the player')}
            style={styles.info}
          >
            <Icon name="information-circle-outline" size={17} color={colors.textBlue} />
          </View>
        </Pressable>
        <Pressable accessible={false} onPress={() => onPick(player)} style={styles.pick}>
          <View style={[styles.texts, isRefused && styles.refusedTexts]}>
            <View style={styles.facts}>
              <PlayerFacts player={player} teamIds={teamIds} />
            </View>
            {form && showsForm ? <FormLine playerId={id} form={form} /> : null}
          </View>
          <View style={[styles.button, isRefused && styles.refusedButton]}>
            <AddButton player={player} isPicked={state === 'picked'} />
          </View>
        </Pressable>
      </View>
      {isOpen ? <PlayerLastMatchesPanel player={player} role={role} moreInfoOnClick={openProfile} /> : null}
      {hint ? <RowHint hint={hint} /> : null}
    </View>
  );
});

/**
 * Later styles win in the row's array: tall replaces the height of 78 with 92, and picked replaces
 * the white ground. The extra height depends on the form data alone, not on whether the form line
 * is shown.
 */
const styles = StyleSheet.create({
  over: { zIndex: 1 },
  row: {
    height: 78,
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter8,
    backgroundColor: colors.bgWhite,
  },
  tall: { height: 92 },
  picked: { backgroundColor: colors.bgSelectedRow },
  player: { width: columnWidths.player, alignItems: 'center', justifyContent: 'center' },
  image: { width: 60, height: 60 },
  info: { position: 'absolute', top: 6, left: 6 },
  pick: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: 7 },
  facts: { flexDirection: 'row', alignItems: 'center' },
  refusedTexts: { opacity: 0.6 },
  button: { width: columnWidths.button, alignItems: 'center' },
  refusedButton: { opacity: 0.3 },
});
