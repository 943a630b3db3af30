import Svg, { Circle, Path } from 'react-native-svg';
import { Match } from '@/core/constants/Match';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import { getEarnings } from '@/core/helpers/PrivateContest';
import type { ContestRecord } from '@/core/records/contests';

export const RupeeIcon = () => (
  <Svg width={15} height={15} viewBox="0 0 24 24">
    <Circle cx={12} cy={12} r={11} fill="#ffc83d" />
    <Path
      d="M8 7h8M8 10h8M8.4 7h2a3 3 0 0 1 0 6H8l5.4 5"
      fill="none"
      stroke="#7a5200"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

const { LIVE, ABANDONED } = Match.MATCH_STATUS;

/** What the teams that are in bring the host, and how to call it. The fees of an abandoned match are paid back. */
export const hostEarnings = (contest: ContestRecord, matchStatus: number | undefined) => ({
  caption: matchStatus === LIVE ? 'YOU CAN EARN' : 'YOU EARNED',
  amount: formatPrizeMoneyInCrores(matchStatus === ABANDONED ? 0 : getEarnings(contest).currentEarnings),
});
