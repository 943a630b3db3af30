/*
 * Shows the button that opens or closes the rest of a group, and reports each press to analytics.
 * It holds no state: `isOpen` comes from the parent and decides text, icon, test id and event
 * together.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const BTE_GROUP = 1;

type MoreMatchesButtonProps = { matchIds: number[]; isOpen: boolean; onToggle: () => void };

/**
 * 1 gives "1 More Match", 2 gives "2 More Matches".
 */
const moreMatchesText = (count: number) => `${count} More ${count === 1 ? 'Match' : 'Matches'}`;

export function MoreMatchesButton({ matchIds, isOpen, onToggle }: MoreMatchesButtonProps) {
  const text = isOpen ? ' View Less' : moreMatchesText(matchIds.length);
  const press = () => {
    onToggle();
    // `isOpen` still has its value from before the press, although `onToggle` has run, because a
    // new one comes only with the next render. A press on a closed group thus reports "view more".
    const { T_MATCH_VIEW_LESS_SELECTOR, T_MATCH_VIEW_MORE_SELECTOR } = TaxonomyEvents.MATCHCENTER;
    Taxonomy.queue(isOpen ? T_MATCH_VIEW_LESS_SELECTOR : T_MATCH_VIEW_MORE_SELECTOR, {
      contestFlag: BTE_GROUP,
      matchIdList: matchIds,
    });
  };
  return (
    <TouchableOpacity
      {...setTestIdPlatform(isOpen ? 'show-less-matches-button' : 'show-more-matches-button', text)}
      role="button"
      hitSlop={10}
      onPress={press}
      style={styles.button}
    >
      <Icon name={isOpen ? 'remove' : 'add'} size={14} color={colors.textBlue} />
      <CardText weight="bold" size={12} color={colors.textBlue}>
        {text}
      </CardText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingVertical: 3,
    paddingHorizontal: 6,
    marginBottom: 8,
  },
});
