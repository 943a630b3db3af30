/*
 * Draws the button that opens a match's preview, with an icon chosen by the advice type, and draws
 * nothing for a type that has no icon.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { CreateTeam } from '@/core/constants/CreateTeam';
import type { MatchRecord } from '@/core/records/matches';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * Taken from the match record, so the prop follows any change of that field's type.
 */
export type ExpertAdviceType = NonNullable<MatchRecord['addInfo']>['expertAdviceType'];

const { MATCH_PREVIEW, CRICBUZZ, CRICINFO } = CreateTeam.EXPERT_ADVICE_TYPE;

/**
 * This table also decides which types get a button at all: a new type stays hidden until it has an
 * entry here.
 */
const icons: Readonly<Record<number, 'reader' | 'play-circle'>> = {
  [MATCH_PREVIEW]: 'reader',
  [CRICBUZZ]: 'play-circle',
  [CRICINFO]: 'play-circle',
};

/** An article or a video about the match, where there is one. */
export function ExpertAdviceButton({ type, onPress }: { type?: ExpertAdviceType; onPress: () => void }) {
  // A missing or zero type skips the lookup, and an unlisted one finds undefined; both end in no
  // button.
  const icon = type && icons[type];
  if (!icon) return null;
  return (
    <TouchableOpacity
      {...setTestIdPlatform(TestIds.CreateTeam.createTeamMatchPreview, 'Match preview')}
      role="button"
      hitSlop={8}
      onPress={onPress}
      style={styles.button}
    >
      <Icon name={icon} size={22} color={colors.textBlue} />
      <CardText size={11} weight="bold" color={colors.textBlue} style={styles.text}>
        {'Match\nPreview'}
      </CardText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.borderBlue,
    borderRadius: 8,
    backgroundColor: colors.bgWhite,
  },
  text: { lineHeight: 14 },
});
