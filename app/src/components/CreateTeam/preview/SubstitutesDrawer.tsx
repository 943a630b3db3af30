/*
 * Draws a drawer at the foot of the team preview that opens to show the substitutes. The tab's
 * press handler reports the change to analytics and flips isOpen, the only state here. When open,
 * the strip under the tab holds either a FieldPlayer for each substitute or, if there are none,
 * NoSubstitutes with a text that suits the match status. When closed, the strip stays as a thin
 * line, so the tab always stands on something.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { getTeamFlagForTaxonomy } from '../getTeamFlagForTaxonomy';
import { type FieldFacts, FieldPlayer } from './field/FieldPlayer';
import type { FieldTeam } from './fieldTeam';

const { substituteBtnTeamPreview, substituteKnowMoreBtn } = TestIds.ChooseSubstitute;
const { UPCOMING, LIVE, COMPLETED } = Match.MATCH_STATUS;

/**
 * teamType is used for analytics alone, and fromMyTeams only picks the wording for an empty drawer
 * before the match.
 */
type DrawerProps = {
  team: FieldTeam;
  field: FieldFacts;
  matchId: number;
  matchStatus?: number;
  teamType?: string;
  fromMyTeams?: boolean;
};

/**
 * Before the match the text says where substitutes can be added, which depends on where the user
 * came from. Any status besides the three known ones, a missing one included, gives an empty
 * string, and the caller then leaves the text out.
 */
function emptyText(matchStatus?: number, fromMyTeams?: boolean) {
  if (matchStatus === UPCOMING) {
    return fromMyTeams ? 'Add Substitutes from My Teams page' : 'Add Substitutes after Team Selection';
  }
  return matchStatus === LIVE || matchStatus === COMPLETED ? 'No Substitutes were Added' : '';
}

/**
 * The default of 0 gives the comparison below a number to work with. That comparison relies on the
 * numeric order of the statuses: any status above UPCOMING gets the button, even one for which
 * emptyText has no words.
 */
function NoSubstitutes({ matchStatus = 0, fromMyTeams }: Pick<DrawerProps, 'matchStatus' | 'fromMyTeams'>) {
  const text = emptyText(matchStatus, fromMyTeams);
  return (
    <View style={styles.empty}>
      {text ? (
        <CardText id="subs-desc" size={13} color={colors.textWhite}>
          {text}
        </CardText>
      ) : null}
      {matchStatus > UPCOMING ? (
        <TouchableOpacity
          {...setTestIdPlatform(substituteKnowMoreBtn, 'Know More')}
          role="button"
          onPress={() => NavigationService.navigate(Screen.SUBS_INFO)}
          style={styles.more}
        >
          <CardText size={12} weight="bold" color={colors.textWhite}>
            Know More
          </CardText>
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

/** Who waits beside the field. A substitute who has come on has given his number to the player's place. */
export function SubstitutesDrawer({ team, field, matchId, matchStatus, teamType, fromMyTeams }: DrawerProps) {
  const [isOpen, setOpen] = useState(false);
  // swapped holds the ids of substitutes who have come on. They get subIndex 0, which FieldPlayer
  // treats as no mark. The others keep their place in the full list: if the first of three has
  // come on, the remaining two are still S2 and S3.
  const { substitutes, swapped } = team;

  // The action is read from isOpen before it flips, so it names what the press is about to do: an
  // open drawer reports collapse.
  const toggle = () => {
    Taxonomy.queue(TaxonomyEvents.SUBSTITUTE.CLICK_TEAM_PREVIEW_SUBSTITUTE_DRAWER, {
      action: isOpen ? 'collapse' : 'expand',
      matchId,
      teamFlag: getTeamFlagForTaxonomy(teamType),
    });
    setOpen(!isOpen);
  };

  // The drawer is pinned to the bottom of its parent, over the players. SquadList keeps room for
  // the tab, but an open drawer covers more than that.
  return (
    <View style={styles.drawer}>
      <TouchableOpacity
        {...setTestIdPlatform(substituteBtnTeamPreview, 'SUBSTITUTES')}
        role="button"
        aria-expanded={isOpen}
        activeOpacity={0.9}
        hitSlop={{ top: 10 }}
        onPress={toggle}
        style={styles.tab}
      >
        <Svg width={TAB.width} height={TAB.height} style={StyleSheet.absoluteFill}>
          <Path
            d={`M0 ${TAB.height}L16 0H${TAB.width - 16}L${TAB.width} ${TAB.height}z`}
            fill={colors.bgGraydarker3}
          />
        </Svg>
        <View style={styles.label}>
          <CardText size={12} weight="bold" color={colors.textWhite}>
            SUBSTITUTES
          </CardText>
          <Icon name={isOpen ? 'chevron-down' : 'chevron-up'} size={14} color={colors.textWhite} />
        </View>
      </TouchableOpacity>
      <View style={styles.strip}>
        {isOpen && substitutes.length ? (
          <View style={styles.players}>
            {substitutes.map((player, place) => (
              <FieldPlayer
                key={player.id}
                player={player}
                field={field}
                subIndex={swapped.has(player.id) ? 0 : place + 1}
                showCredits
              />
            ))}
          </View>
        ) : null}
        {isOpen && !substitutes.length ? (
          <NoSubstitutes matchStatus={matchStatus} fromMyTeams={fromMyTeams} />
        ) : null}
        <View style={styles.underBar} />
      </View>
    </View>
  );
}

/**
 * The styles below spread this when the module loads, so it has to stand above them; the component
 * reads it only on rendering. With 160 by 28 the path runs from (0, 28) to (16, 0), (144, 0) and
 * (160, 28), a tab with slanted sides.
 */
const TAB = { width: 160, height: 28 };

const styles = StyleSheet.create({
  drawer: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
  tab: { ...TAB, alignItems: 'center', justifyContent: 'center' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  strip: {
    alignSelf: 'stretch',
    minHeight: 3,
    backgroundColor: colors.bgGraydarker3,
    boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.4)',
  },
  /** The drawer comes out from under the phone's own bar. */
  underBar: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: 60,
    backgroundColor: colors.bgGraydarker3,
  },
  players: { flexDirection: 'row', paddingHorizontal: 14, paddingVertical: 10 },
  empty: { alignItems: 'center', gap: 10, paddingVertical: 18 },
  more: {
    paddingHorizontal: 18,
    paddingVertical: 7,
    borderWidth: 1,
    borderColor: colors.borderWhite,
    borderRadius: 5,
  },
});
