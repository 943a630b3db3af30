import type { AnyOperation } from './defineOperation';
import type { Journey } from './journeys';
import { baseOperations, carromOperations } from './operations/all';

const operations: AnyOperation[] = [...Object.values(baseOperations), ...Object.values(carromOperations)];

/** The journey of each path whose requests tell what led to them; paths count letter for letter. */
export const ApiJourneyMap: ReadonlyMap<string, Journey> = new Map(
  operations.flatMap(({ path, journey }) => (journey ? [[path, journey]] : [])),
);
