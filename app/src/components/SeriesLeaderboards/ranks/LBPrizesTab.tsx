/*
 * Shows a spinner until the details arrive, then hands their prize structure to PrizeBands.
 */
import { ActivityIndicator } from 'react-native';
import type { LBDetails } from '@/core/records/leaderboards';
import { colors } from '@/ui/theme/LegacyTheme';
import { PrizeBands } from './PrizeBands';

export function LBPrizesTab({ details }: { details: LBDetails | undefined }) {
  if (!details) {
    return <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={{ marginTop: 60 }} />;
  }
  // Details may lack a prizeStructure. Both values are then undefined, and PrizeBands shows its
  // headings without rows.
  const { prizeStructureDO, prizeDescription } = details.prizeStructure ?? {};
  return <PrizeBands titles={['Ranks', 'Prizes']} bands={prizeStructureDO} notes={prizeDescription} />;
}
