import { parseRecord } from '@/core/helpers/parseRecord';
import { hostRequest } from '@/shell/services/native/hostRequest';
import { handleVendorData } from '@/shell/services/vendor/vendorJourneys';

/** A sibling app may have sent the user here for one of the account pages; the host knows. */
export async function openVendorJourney() {
  const answer = await hostRequest('LAUNCH_VENDOR_JOURNEYS', '');
  const journey = answer.ok ? parseRecord(answer.values[0]) : null;
  if (journey) await handleVendorData(journey);
}
