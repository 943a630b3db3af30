/*
 * Draws a folded group of milestones as one row to touch: a message, a title with what they bring,
 * and a chevron. It keeps no state of its own; ActiveChallengeChain remembers what is open and
 * puts cards in place of the row after onClick.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CoinAmount } from '@/components/Commons/CoinAmount';
import type { ChallengeChain } from '@/core/challenges/ChallengeChain';
import { accordianType } from '@/core/challenges/challengerEnums';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { ChallengerColors as colors } from '../ChallengerColors';

type ChallengeAccordionProps = {
  type: accordianType;
  message: string;
  /**
   * Named after the top title, but the bottom one comes through here as well, so both getters must
   * return a shape that fits.
   */
  title: ReturnType<ChallengeChain['getTopAccordianTitle']>;
  isLarge: boolean;
  ids: { row: string; message: string; title: string };
  onClick: () => void;
};

/** Several milestones folded into one row, with what they bring. */
export function ChallengeAccordion({ type, message, title, isLarge, ids, onClick }: ChallengeAccordionProps) {
  const isTop = type === accordianType.top;
  // Without bonusCash the title is plain text, and empty if there is no cash either. With it, even
  // when it is 0, the coin amount follows the words: prefix "Win", cash "₹50" and bonusCash 20
  // give "Win ₹50, " and then 20 coins.
  const { prefix, cash, bonusCash } = title;
  const text = { size: isLarge ? 16 : 14, weight: 'medium' } as const;
  return (
    <TouchableOpacity role="button" onPress={onClick} style={[styles.row, isTop && styles.divided]}>
      <View style={styles.words}>
        <CardText
          id={ids.message}
          weight="medium"
          size={12}
          color={isTop ? colors.success390 : colors.dark450}
        >
          {message}
        </CardText>
        <View {...setTestIdPlatform(ids.title)} style={styles.title}>
          {bonusCash === undefined ? (
            <CardText {...text} color={colors.dark670}>
              {cash ? `${prefix} ${cash}` : ''}
            </CardText>
          ) : (
            <>
              <CardText {...text} color={colors.dark450}>{`${prefix} ${cash ? `${cash}, ` : ''}`}</CardText>
              <CoinAmount {...text} isWhole amount={bonusCash} color={colors.dark450} />
            </>
          )}
        </View>
      </View>
      <View {...setTestIdPlatform(ids.row)}>
        <Icon name="chevron-down" size={18} color={colors.dark450} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 14, paddingVertical: 12 },
  divided: { borderBottomWidth: 1, borderBottomColor: colors.darkAlpha },
  words: { flex: 1, gap: 3 },
  title: { flexDirection: 'row', alignItems: 'center' },
});
