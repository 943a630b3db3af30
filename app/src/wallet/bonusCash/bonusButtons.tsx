/*
 * Builds the buttons of the bonus cash pages on one component, Outlined, which draws a bordered
 * box in the colours it is given. The plain buttons pass fixed colours. The filters go through
 * StatusFilter, which picks its colours by whether it is active and reports each press to
 * analytics. The active status is not kept here: the owner passes isActive down and receives the
 * wanted status through setActiveStatus.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { LoyaltyEnums } from '@/core/constants/LoyaltyEnums';
import { isAndroid } from '@/core/platformName';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const { ActiveTransactionStatus: Status } = LoyaltyEnums;
/**
 * The union of the values in the enum object, so a new status there is accepted here without an
 * edit.
 */
export type TransactionStatus = (typeof Status)[keyof typeof Status];

/**
 * Without onPress the button is disabled. Without border the outline is transparent but keeps its
 * width, so the box stays the same size.
 */
type Outlined = {
  title: string;
  desc?: string;
  onPress?: () => void;
  border?: string;
  fill?: string;
  color: string;
  testId?: string;
  isSelected?: boolean;
};

/**
 * On iOS an accessible parent hides its children from the accessibility tree, so the box is
 * accessible on Android only. The test id sits on the inner text, and spreading a missing one adds
 * nothing.
 */
const Outlined = ({ title, desc, onPress, border, fill, color, testId, isSelected }: Outlined) => (
  <TouchableOpacity
    accessible={isAndroid()}
    role="button"
    aria-selected={isSelected}
    hitSlop={6}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.button, { borderColor: border ?? 'transparent', backgroundColor: fill }]}
  >
    <CardText
      {...(testId && setTestIdPlatform(testId, title))}
      weight="bold"
      size={12}
      color={color}
      lines={1}
    >
      {title}
      {desc ? <CardText size={10}>{desc}</CardText> : null}
    </CardText>
  </TouchableOpacity>
);

/**
 * Here onPress is required, unlike in Outlined, so a primary button cannot end up disabled for
 * want of a handler.
 */
type Primary = { title: string; desc?: string; onPress: () => void; testId?: string };
export const BtnPrimary = (props: Primary) => (
  <Outlined {...props} border={colors.bgBlueDarker1} fill={colors.bgBlueDarker1} color={colors.textWhite} />
);

export const BtnSecondary = ({ onPress }: { onPress: () => void }) => (
  <Outlined
    title="Play now"
    testId={TestIds.BonusCash.playNow}
    onPress={onPress}
    border={colors.bgBlueDarker1}
    fill={colors.bgWhite}
    color={colors.bgBlueDarker1}
  />
);

/**
 * Has no handler, border or fill: a disabled button that reads as plain text but takes the same
 * room.
 */
export const BtnTransparent = ({ title }: { title: string }) => (
  <Outlined title={title} color={colors.textGrayDarker7} />
);

/**
 * What the owner decides for a filter; the month and isVip serve only the analytics report.
 */
type Filter = {
  isActive: boolean;
  setActiveStatus: (status: TransactionStatus) => void;
  month: string;
  isVip: boolean;
};
/**
 * What sets one filter apart from another. The border colour doubles as the fill while the filter
 * is active.
 */
type Look = { status: TransactionStatus; title: string; testId: string; border: string; text: string };

/**
 * The rest of the props, label, comes down to the title and the test id, which Outlined takes as
 * they are.
 */
function StatusFilter({
  isActive,
  setActiveStatus,
  month,
  isVip,
  status,
  border,
  text,
  ...label
}: Filter & Look) {
  // Pressing the active filter clears it, and pressing another replaces the status. With Spent
  // active, Spent gives None and Expired gives Expired, so one call is enough to switch.
  const toggle = () => {
    setActiveStatus(isActive ? Status.None : status);
    Taxonomy.queue(TaxonomyEvents.BONUSCASH.T_CLICK_ON_MONTHLY_SUMMARY, {
      selected: isActive,
      field: status,
      month_name: month,
      userType: isVip,
    });
  };
  return (
    <Outlined
      {...label}
      isSelected={isActive}
      onPress={toggle}
      border={border}
      fill={isActive ? border : colors.bgWhite}
      color={isActive ? colors.textWhite : text}
    />
  );
}

/**
 * The satisfies check holds each entry to Look while keeping the three keys known, so a misspelt
 * looks.earned would not compile.
 */
const looks = {
  earned: {
    status: Status.Earned,
    title: 'Earned',
    testId: TestIds.BonusCash.bonusEarned,
    border: colors.btnSuccessBorder,
    text: colors.btnSuccessText,
  },
  spent: {
    status: Status.Spent,
    title: 'Spent',
    testId: TestIds.BonusCash.bonusSpent,
    border: colors.btnWarningBorder,
    text: colors.btnWarningText,
  },
  expired: {
    status: Status.Expired,
    title: 'Expired',
    testId: TestIds.BonusCash.bonusExpired,
    border: colors.btnDangerBorder,
    text: colors.btnDangerText,
  },
} satisfies Record<string, Look>;

/**
 * These three are named after their colours, not their statuses: success is earned, warning is
 * spent and danger is expired. The look is spread last, so a caller cannot override it.
 */
export const BtnSuccess = (props: Filter) => <StatusFilter {...props} {...looks.earned} />;
export const BtnWarning = (props: Filter) => <StatusFilter {...props} {...looks.spent} />;
export const BtnDanger = (props: Filter) => <StatusFilter {...props} {...looks.expired} />;

const styles = StyleSheet.create({
  button: {
    height: 32,
    minWidth: 76,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
  },
});
