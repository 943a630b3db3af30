/*
 * Creates the one shared client over the event catalogue and re-exports the catalogue's names
 * beside it.
 */
import { TaxonomyEnums, TaxonomyJourneys } from '@/analytics-events/journeys';
import { TaxonomyEvents } from '@/analytics-events/TaxonomyEvents';
import { TaxonomyClient } from './TaxonomyClient';

export { TaxonomyEnums, TaxonomyEvents, TaxonomyJourneys };

export const Taxonomy = new TaxonomyClient(TaxonomyEvents);
