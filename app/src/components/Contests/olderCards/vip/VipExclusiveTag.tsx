/*
 * Fixes the words, dark tone and crown of the folded tag, so VIP cards show the same one.
 */
import { VipCrown } from '@/components/Commons/VipCrown';
import { TestIds } from '@/ui/testIds/TestIds';
import { FoldedTag } from '../FoldedTag';

export const VipExclusiveTag = () => (
  <FoldedTag
    id={TestIds.Contests.vipExclusiveTag()}
    text="VIP Exclusive"
    tone="dark"
    icon={<VipCrown size={15} />}
  />
);
