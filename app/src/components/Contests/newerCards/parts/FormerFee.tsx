import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';

/** What the contest costs without the discount. */
export const FormerFee = ({ contestId, fee }: { contestId: number; fee: string }) => (
  <CardText
    id={TestIds.Contests.discountedEntryFee(contestId)}
    size={12}
    color={base.dark0}
    style={{ textDecorationLine: 'line-through' }}
  >
    {fee}
  </CardText>
);
