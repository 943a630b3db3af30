/*
 * Draws the small tag that marks a tournament's prizes as guaranteed, with a bold 100% before the
 * word for the stronger of the two kinds.
 */
import { StyleSheet, View } from 'react-native';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { Title } from '../look/Title';

const { GUARANTEED, ULTIMATE_GUARANTEED } = LegacyEnums.CARROM.PRIZE_TYPE_ENUM;
const { base } = CarromDesignTokens;

/** The prizes are paid however many play. */
export function GuaranteedTag({ prizeType }: { prizeType: number }) {
  // Any other prize type draws nothing, so TournamentCard can render the tag without asking first.
  if (prizeType !== GUARANTEED && prizeType !== ULTIMATE_GUARANTEED) return null;
  return (
    <View style={styles.tag}>
      {prizeType === ULTIMATE_GUARANTEED ? (
        <Title title="100%" textType="title10" weight="bold" color={base.dark0} />
      ) : null}
      <Title title="Guaranteed" textType="title10" color={base.dark0} />
    </View>
  );
}

/**
 * Placed absolutely against the right edge, so it takes no room in the column of the card's top;
 * only its left corners are round.
 */
const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: CarromDesignTokens.widthToDp(12.8),
    right: 0,
    alignItems: 'center',
    paddingVertical: 3,
    paddingLeft: 10,
    paddingRight: 6,
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
    backgroundColor: base.primary670,
  },
});
