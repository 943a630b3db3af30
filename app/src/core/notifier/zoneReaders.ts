import { anything, list, mapOf, plain, type Reader, record, text } from '@/core/api/readReply';
import type { BannerFields, CardFields, ZoneItem } from './zoneTypes';

const ids = list(plain<number>());
const address: Reader<string> = (value) => (typeof value === 'string' && value ? value : undefined);

/** The items of a zone; what they say is read by the zone's own rule. */
export const zoneItems = list(
  record<ZoneItem>(
    {},
    {
      message: anything,
      trackingIdentifier: text,
      matchofDisplay: ids,
      overlayParams: list(record({ name: text, value: text }, {})),
    },
  ),
);

/** Without a picture there is nothing to show. */
export const bannerFields = record<BannerFields>(
  {},
  { imgURL: address, clickAction: text, landingPageURL: text, payload: mapOf(anything) },
  ['imgURL'],
);

export const cardFields = record<CardFields>(
  { headertext: text, mainBodytext: text },
  {
    sportsType: ids,
    matchofDisplay: ids,
    bottomtext: text,
    bodyimage: address,
    logoimage: address,
    bordercolor: text,
    borderDefault: text,
    bgcolor: text,
    bgDefault: text,
    primarytext: text,
    primarylpurl: text,
    secondarytext: text,
    secondarylpurl: text,
  },
);
