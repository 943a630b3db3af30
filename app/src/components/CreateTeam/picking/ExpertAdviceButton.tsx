import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { CreateTeam } from '@/core/constants/CreateTeam';
import type { MatchRecord } from '@/core/records/matches';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

export type ExpertAdviceType = NonNullable<MatchRecord['addInfo']>['expertAdviceType'];

const { MATCH_PREVIEW, CRICBUZZ, CRICINFO } = CreateTeam.EXPERT_ADVICE_TYPE;

const looks: Readonly<Record<number, { icon: 'reader' | 'play-circle'; text: string }>> = {
  [MATCH_PREVIEW]: { icon: 'reader', text: 'Preview' },
  [CRICBUZZ]: { icon: 'play-circle', text: 'Preview' },
  [CRICINFO]: { icon: 'play-circle', text: 'Preview' },
};

/** An article or a video about the match, where there is one. */
export function ExpertAdviceButton({ type, onPress }: { type?: ExpertAdviceType; onPress: () => void }) {
  const look = type && looks[type];
  if (!look) return null;
  return (
    <TouchableOpacity
      {...setTestIdPlatform(TestIds.CreateTeam.createTeamMatchPreview, 'Match preview')}
      role="button"
      hitSlop={8}
      onPress={onPress}
      style={styles.button}
    >
      <Ionicons name={look.icon} size={20} color={colors.textBlue} />
      <CardText size={11} weight="bold" color={colors.textBlue}>
        {look.text}
      </CardText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 42,
    minWidth: 56,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: colors.borderBlue,
    borderRadius: 8,
    backgroundColor: colors.bgWhite,
  },
});
