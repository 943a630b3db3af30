/*
 * Shows the credits left and a bar of picked players beside the expert advice button. Both
 * displays read their figures through usePicks, so the header itself holds no state and only
 * passes the button its type and press handler.
 */
import { StyleSheet, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { pickedCount } from '../selectionRules';
import { ExpertAdviceButton, type ExpertAdviceType } from './ExpertAdviceButton';
import { usePicks } from './TeamPicking';

const ids = TestIds.CreateTeam;

function CreditsLeft() {
  const creditsLeft = usePicks((picks) => picks.stats().creditsLeft);
  return (
    <View style={styles.credits}>
      <CardText id={ids.createTeamCreditLeftLabel} size={13} color={colors.textGrayDarker5}>
        Credits Left:
      </CardText>
      <CardText
        id={ids.createTeamCreditLeftCount(creditsLeft)}
        size={18}
        weight="bold"
        color={colors.textGrayDarker9}
      >
        {creditsLeft}
      </CardText>
    </View>
  );
}

/** One segment per player. The last filled one says how many are picked, the last of all how many a team needs. */
function PickBar() {
  const picked = usePicks((picks) => pickedCount(picks.stats()));
  // The number of segments comes from the squad's team rule, not from a fixed team size.
  const size = usePicks((picks) => picks.squad.teamRule.maxPlayerAllowed);
  return (
    <View style={styles.bar}>
      {Array.from({ length: size }, (_, at) => at + 1).map((place) => {
        // With 4 of 11 picked, places 1 to 4 are filled, place 4 reads 4 and place 11 reads 11.
        // With none picked only the last place is labelled; with all picked the last one is filled
        // and shows the picked count.
        const isFilled = place <= picked;
        const isLabelled = place === picked || (place === size && !isFilled);
        const label = isFilled ? picked : size;
        const id = isFilled ? ids.createTeamPlayerSelectCount(picked) : ids.createTeamPlayerTotalCount(size);
        // The last filled segment carries the id of the picked count, and each unfilled one
        // carries the id of the total, even where no label is drawn. Filled segments before the
        // last get no id.
        return (
          <View
            key={place}
            {...((place === picked || !isFilled) && setTestIdPlatform(id, String(label)))}
            style={[styles.segment, isFilled && styles.filled]}
          >
            {isLabelled ? (
              <CardText size={11} weight="bold" color={isFilled ? colors.textWhite : colors.textGrayDarker5}>
                {label}
              </CardText>
            ) : null}
          </View>
        );
      })}
    </View>
  );
}

/**
 * Without an expertAdviceType the button is still rendered and gets undefined as its type.
 */
type CreditsHeaderProps = { expertAdviceType?: ExpertAdviceType; showMatchPreview: () => void };

/** What is left to spend, and how far the team has come. */
export function CreateTeamCreditsHeader({ expertAdviceType, showMatchPreview }: CreditsHeaderProps) {
  return (
    <View testID="player-slider" style={styles.header}>
      <View style={styles.progress}>
        <CreditsLeft />
        <PickBar />
      </View>
      <ExpertAdviceButton type={expertAdviceType} onPress={showMatchPreview} />
    </View>
  );
}

/**
 * Segments share the width of the bar equally through flex, so a different team size needs no
 * change here.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, paddingHorizontal: 14, paddingBottom: 12 },
  progress: { flex: 1, gap: 5 },
  credits: { flexDirection: 'row', alignItems: 'baseline', gap: 5 },
  bar: { flexDirection: 'row', gap: 2 },
  segment: {
    flex: 1,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: colors.bgGrayLighter2,
  },
  filled: { backgroundColor: colors.bgBlueDarker1 },
});
