import { Buttons } from '@/ui/buttons/Buttons';
import { TestIds } from '@/ui/testIds/TestIds';

type CardJoinButtonProps = {
  contestId: number;
  /** What the join costs; events tell it with the join. */
  label: string;
  /** In the same line, before the label. */
  lead?: string;
  joinedTeams?: number;
  isClosed?: boolean;
  onJoin: (label: string) => void;
};

/** The way in says what it costs. Its badge counts the teams that the user has in the contest. */
export function CardJoinButton({
  contestId,
  label,
  lead,
  joinedTeams = 0,
  isClosed,
  onJoin,
}: CardJoinButtonProps) {
  return (
    <Buttons
      btnType={isClosed ? 'secondaryDisabled' : 'secondary'}
      btnSize="small"
      btnStyle="rounded"
      fontWeight="bold"
      title={label}
      subtitle={lead}
      stylePropsSub={SUBTITLE}
      labTestID={TestIds.Contests.contestCardJoin(contestId)}
      labAccessibilityLabel={`${lead ?? ''}${label}`}
      value={joinedTeams || undefined}
      badgePosition="verticalCenterRightOuter"
      badgeTestID={TestIds.ContestsV2.joinedTeamCountJoinBtn(contestId)}
      aria-disabled={isClosed}
      // On a phone the card below would answer in the place of a disabled button.
      disabled={false}
      disableOpacity={isClosed}
      hitSlop={HIT_SLOP}
      onPress={() => {
        if (!isClosed) onJoin(label);
      }}
    />
  );
}

const SUBTITLE = { color: 'rgba(255, 255, 255, 0.7)' };
const HIT_SLOP = { top: 10, bottom: 10, left: 12, right: 12 };
