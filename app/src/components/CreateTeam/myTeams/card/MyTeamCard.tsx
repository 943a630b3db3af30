/*
 * Draws one team as a card: name tag and substitutes on top, captain and vice captain in the
 * middle, actions and an applied booster at the foot. Whether a choice is passed in decides its
 * role: with one, a press on the card reports the team to the choice's owner; without one, the
 * card offers duplicate, edit and substitutes. The card keeps no state, and where the actions lead
 * comes from useTeamRoads.
 */
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import type { UserTeam } from '@/core/records/teams';
import { useAppSelector } from '@/core/store/hooks';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { TeamsPlace } from '../teamsPlace';
import { AppliedBooster } from './AppliedBooster';
import { SubstitutesLine } from './SubstitutesLine';
import { TeamNameTag } from './TeamNameTag';
import { useTeamRoads } from './useTeamRoads';

const ids = TestIds.MyTeam;

/** Where one team of several is chosen. */
export type TeamChoice = {
  /** For the place of another team; a preview from there may lead to an edit. */
  isSwitch?: boolean;
  /**
   * Asked at each render of a card. A team with a booster isn't drawn as chosen even where this
   * says yes.
   */
  isChosen: (teamId: number) => boolean;
  /**
   * Called at every press on a card, also for a team that is chosen already or has a booster;
   * turning such a press down is up to the owner.
   */
  changeTeam: (teamId: number) => void;
};

type MyTeamCardProps = { team: UserTeam; place: TeamsPlace; choice?: TeamChoice };

function Leader({ label, labelId, name, nameId }: Record<'label' | 'labelId' | 'name' | 'nameId', string>) {
  return (
    <View style={styles.leader}>
      <CardText id={labelId} size={11} color={colors.textGrayDarker3}>
        {label}
      </CardText>
      <CardText id={nameId} size={14} weight="bold" lines={1} color={colors.textGrayDarker9}>
        {name}
      </CardText>
    </View>
  );
}

type ActionProps = { id: string; text: string; icon: IconName; onPress: () => void };

/**
 * As a touchable inside the card's own Pressable it takes the press for itself, so a preview
 * doesn't choose the team as well. The hitSlop makes the small target easier to hit.
 */
function Action({ id, text, icon, onPress }: ActionProps) {
  return (
    <TouchableOpacity
      {...setTestIdPlatform(id, text)}
      role="button"
      hitSlop={8}
      onPress={onPress}
      style={styles.action}
    >
      <Icon name={icon} size={16} color={colors.textBlue} />
      <CardText size={13} weight="medium" color={colors.textBlue}>
        {text}
      </CardText>
    </TouchableOpacity>
  );
}

/** One of the user's teams in an upcoming match: who leads it, and what can be done with it. */
export function MyTeamCard({ team, place, choice }: MyTeamCardProps) {
  const { userTeamId: id, userTeamName, captainName, viceCaptainName, substituteCnt, perkIds } = team;
  const isCricket = useAppSelector(({ match }) => match.sportsType === Match.SPORTS_TAB_ID.CRICKET);
  const maxSubstitutes = useAppSelector(({ contests }) => contests.list.maxSubsAllowed);
  // Its preview gets true only for a choice that isn't a switch; a plain list and a switch both
  // give false.
  const roads = useTeamRoads(team, place);
  // Substitutes are shown for cricket only, where the match allows them, and never while a team is
  // being chosen. An undefined count leaves the line out as well, but a count of 0 is shown.
  const hasSubstitutes = isCricket && !!place.match?.addInfo?.substitutionEnabled && !choice;
  // With a maximum of 4, a count of 4 is complete and leads to editing, while 3 leads to adding. A
  // maximum that is 0 or not known is never reached; without that check an undefined count would
  // equal an undefined maximum.
  const isComplete = !!maxSubstitutes && substituteCnt === maxSubstitutes;
  // Only the first perk counts. No list and an empty one both give undefined, which means no
  // booster in the rest of the card.
  const perkId = perkIds?.[0];
  // Not found if the contest doesn't list the perk: the name tag still looks boosted then, but the
  // line with the booster's name is left out.
  const booster = place.contest?.displayAttributes?.boosterDetails?.find((each) => each.perkId === perkId);
  const isChosen = !!choice?.isChosen(id);

  // The card itself isn't accessible, since it would otherwise be read as a single element and
  // hide the buttons inside it. The border turns red only for a chosen team without a booster, in
  // step with the dot in the name tag. Leaders fall back to a dash when their list is empty.
  return (
    <Pressable
      {...setTestIdPlatform(ids.changeTeam(id))}
      accessible={false}
      onPress={() => choice?.changeTeam(id)}
      style={[styles.card, isChosen && perkId === undefined && styles.chosen]}
    >
      <View style={styles.head}>
        <TeamNameTag
          teamId={id}
          name={userTeamName}
          hasBooster={perkId !== undefined}
          isSelectable={!!choice}
          isChosen={isChosen}
        />
        {hasSubstitutes && substituteCnt !== undefined ? (
          <SubstitutesLine
            teamId={id}
            count={substituteCnt}
            isComplete={isComplete}
            onPress={() => roads.substitutes(isComplete ? 'edit' : 'add')}
          />
        ) : null}
      </View>
      <View style={styles.leaders}>
        <Leader
          label="Captain"
          labelId="captain-label"
          name={captainName[0] ?? '-'}
          nameId={ids.myTeamCaptain(id)}
        />
        <View style={styles.divider} />
        <Leader
          label="Vice Captain"
          labelId="vice-captain-label"
          name={viceCaptainName[0] ?? '-'}
          nameId={ids.myTeamViceCaptain(id)}
        />
      </View>
      <View style={styles.foot}>
        <Action
          id={ids.myTeamPreview(id)}
          text="Preview"
          icon="eye"
          onPress={() => roads.preview(!!choice && !choice.isSwitch)}
        />
        {choice ? null : (
          <>
            <Action id={ids.myTeamDuplicate(id)} text="Duplicate" icon="copy" onPress={roads.duplicate} />
            <Action id={ids.myTeamEdit(id)} text="Edit" icon="pencil" onPress={roads.edit} />
          </>
        )}
        {booster ? <AppliedBooster teamId={id} booster={booster} /> : null}
      </View>
    </Pressable>
  );
}

/**
 * Clipping the overflow keeps the square corners of head and foot inside the card's rounded ones.
 * The chosen style changes only the colour of a border that is there anyway, so nothing moves when
 * the choice does.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 10,
    marginBottom: 10,
    borderWidth: 1,
    borderColor: colors.borderGrayLighter7,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.bgWhite,
    boxShadow: '0 1px 4px rgba(16, 32, 56, 0.12)',
  },
  chosen: { borderColor: colors.borderRed },
  head: {
    minHeight: 26,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    backgroundColor: colors.bgGrayLighter7,
  },
  leaders: { flexDirection: 'row', paddingVertical: 11 },
  leader: { flex: 1, alignItems: 'center', gap: 3, paddingHorizontal: 10 },
  divider: { width: 1, backgroundColor: colors.borderGrayLighter7 },
  foot: {
    minHeight: 38,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 12,
    backgroundColor: colors.bgBlueLighter4,
  },
  action: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
