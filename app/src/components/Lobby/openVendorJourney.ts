import { hostRequest } from '@/shell/services/native/hostRequest';
import { handleVendorData, type VendorJourneyMessage } from '@/shell/services/vendor/vendorJourneys';

function parseJourney(text: unknown): VendorJourneyMessage | null {
  if (typeof text !== 'string' || !text) return null;
  try {
    const message: unknown = JSON.parse(text);
    return message && typeof message === 'object' ? message : null;
  } catch {
    return null;
  }
}

/** A sibling app may have sent the user here for one of the account pages; the host knows. */
export async function openVendorJourney() {
  const answer = await hostRequest('LAUNCH_VENDOR_JOURNEYS', '');
  const journey = answer.ok ? parseJourney(answer.values[0]) : null;
  if (journey) await handleVendorData(journey);
}
