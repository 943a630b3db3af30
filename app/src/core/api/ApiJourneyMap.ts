import type { AnyOperation } from './defineOperation';
import type { Journey } from './journeys';
import { baseOperations, carromOperations } from './operations/all';

const operations: AnyOperation[] = [...Object.values(baseOperations), ...Object.values(carromOperations)];

/** The analytics journey that requests to a path belong to. A path has to match letter for letter. */
export const ApiJourneyMap: ReadonlyMap<string, Journey> = new Map(
  operations.flatMap(({ path, journey }) => (journey ? [[path, journey]] : [])),
);
