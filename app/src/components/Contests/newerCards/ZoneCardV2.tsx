import { ZoneCard } from '@/components/Commons/zoneTemplates/ZoneCard';
import type { NicZoneItem } from '@/core/notifier/zoneTypes';

/** A promotional card among the contests of the newer lobby. */
export const ZoneCardV2 = ({ item }: { item: NicZoneItem }) => (
  <ZoneCard item={item} zoneType="VPX_NIC_CONTEST" look="soft" />
);
