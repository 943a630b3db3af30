import { isRecord, parseRecord } from '@/core/helpers/parseRecord';

/** An event is one JSON object as text; its payload may be an object already. Anything else is no event. */
export const parseEvent = (event: unknown) => (isRecord(event) ? event : parseRecord(event));
