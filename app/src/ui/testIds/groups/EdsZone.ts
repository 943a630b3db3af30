import type { IdValue } from '../IdValue';

export const EdsZone = {
  topZones: (zoneItemId: IdValue = '') => `top-zone-${zoneItemId}`,
  closeOverlay: 'close-overlay',
} as const;
