import { Notifier } from '@/core/constants/Notifier';
import type { ZoneKind, ZoneValues } from '@/core/notifier/zoneTypes';
import { platformName } from '@/core/platformName';
import type { AppState } from '../appStore';

/** What a zone of this platform shows now. */
export const selectZone = <Kind extends ZoneKind>(
  state: AppState,
  kind: Kind,
): ZoneValues[Kind] | undefined =>
  state.notifier.zones[Notifier[platformName()][kind]] as ZoneValues[Kind] | undefined;
