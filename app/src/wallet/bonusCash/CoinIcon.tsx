/*
 * Draws the bonus cash coin in a square box, 14 by default.
 */
import { Picture } from '@/ui/common/Picture';

export const CoinIcon = ({ size = 14 }: { size?: number }) => (
  <Picture source={require('@assets/images/bonus-cash.svg')} style={{ width: size, height: size }} />
);
