/*
 * Renders one pressable line of the menu: a sign on the left, a title cut to one line, and an
 * arrow, plus or minus on the right. The same component serves top rows and the indented rows
 * below them, and holds no state; the parent decides what is expanded and what a press does.
 */
import { Pressable, StyleSheet } from 'react-native';
import { SportIcon } from '@/components/Lobby/sportsTabs/SportIcon';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { MenuIcon } from './MenuIcon';
import type { MenuSign, MoreMenuItem } from './moreMenuItems';

type Props = Pick<MoreMenuItem, 'title' | 'icon'> & {
  testId: string;
  isChild?: boolean;
  /** Only of a row that has children. */
  isExpanded?: boolean;
  onPress: () => void;
};

/**
 * The string test must come first, since the "in" operator throws on a string. After both tests
 * only the form with a uri is left.
 */
function RowSign({ sign, size }: { sign: MenuSign; size: number }) {
  if (typeof sign === 'string') return <MenuIcon name={sign} size={size} />;
  if ('sport' in sign) return <SportIcon sport={sign.sport} size={size} color={colors.textGrayDarker6} />;
  return <Picture uri={sign.uri} contentFit="contain" style={{ width: size, height: size }} />;
}

export function MenuRow({ title, icon, testId, isChild = false, isExpanded, onPress }: Props) {
  // Undefined and false differ here: undefined means a row without children and gives the arrow,
  // false gives the plus and true the minus.
  const leadsTo = isExpanded === undefined ? 'open' : isExpanded ? 'collapse' : 'expand';
  return (
    <Pressable
      {...setTestIdPlatform(testId, title)}
      role="button"
      aria-expanded={isExpanded}
      onPress={onPress}
      style={({ pressed }) => [styles.row, isChild && styles.child, pressed && styles.pressed]}
    >
      <RowSign sign={icon} size={isChild ? 20 : 22} />
      <CardText
        size={isChild ? 13 : 14}
        color={isChild ? colors.textGrayDarker6 : colors.textGrayDarker8}
        lines={1}
        style={styles.title}
      >
        {title}
      </CardText>
      <MenuIcon name={leadsTo} size={18} color={colors.textGrayLighter1} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: colors.bgWhite,
  },
  child: { paddingLeft: 40, backgroundColor: colors.bgdarkWhite },
  pressed: { backgroundColor: colors.bgGrayLighter7 },
  title: { flex: 1, marginHorizontal: 14 },
});
