/*
 * Draws the line above the candidates: two headings that can be tapped to sort, and a plain
 * caption over the priority buttons. The current sort comes in from the parent. A tap works out
 * the next one with nextSort and passes it to onSort, so the arrows turn when the parent hands the
 * new sort back.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CreateTeam } from '@/core/constants/CreateTeam';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { type CandidateSort, nextSort } from './candidates';

const ids = TestIds.ChooseSubstitute;
const { PLAYERS_HEADING, POINTS_HEADING, SUBS_PRIORITY_HEADING } = CreateTeam.TEXTS;

/**
 * The headings appear in this order. The points key sorts by credits, as compare in candidates.ts
 * does.
 */
const headings = [
  { key: CreateTeam.SORTBY.PLAYER, text: PLAYERS_HEADING, id: 'players', textId: ids.playerHeading },
  { key: CreateTeam.SORTBY.POINTS, text: POINTS_HEADING, id: 'points', textId: ids.pointsHeading },
] as const;

type CandidateSortBarProps = { sort: CandidateSort; onSort: (sort: CandidateSort) => void };

export function CandidateSortBar({ sort, onSort }: CandidateSortBarProps) {
  return (
    <View style={styles.bar}>
      {headings.map(({ key, text, id, textId }) => {
        // An arrow points up for the chosen heading when it is ascending, which for names means Z
        // to A. The other heading has a grey arrow down, the direction its first tap will give.
        // From points descending, a tap on points turns its arrow up, while a tap on players
        // chooses names from A to Z.
        const isChosen = key === sort.key;
        const color = isChosen ? colors.textBlue : colors.textGrayDarker5;
        return (
          <TouchableOpacity
            key={key}
            {...setTestIdPlatform(id, text)}
            role="button"
            onPress={() => onSort(nextSort(key, sort))}
            style={styles.heading}
          >
            <CardText id={textId} size={12} weight={isChosen ? 'bold' : 'regular'} color={color}>
              {text}
            </CardText>
            <Icon
              name={isChosen && sort.isAscending ? 'arrow-up' : 'arrow-down'}
              size={12}
              color={isChosen ? color : colors.textGrayLighter2}
            />
          </TouchableOpacity>
        );
      })}
      <CardText
        id={ids.choosePriorityHeading}
        size={11}
        lines={1}
        color={colors.textGrayDarker5}
        style={styles.priority}
      >
        {SUBS_PRIORITY_HEADING}
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
    backgroundColor: colors.bgWhite,
  },
  heading: { height: 36, flexDirection: 'row', alignItems: 'center', gap: 2 },
  priority: { flex: 1, textAlign: 'right' },
});
