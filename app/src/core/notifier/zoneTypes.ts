import type { PlatformName } from '@/core/platformName';

/** One message of a zone, as the service pushes it. */
export type ZoneItem = {
  id: number | string;
  /** JSON text or the record itself; the overlay's is a page. */
  message?: unknown;
  trackingIdentifier?: string;
  matchofDisplay?: number[];
  overlayParams?: { name: string; value: string }[];
};

export type NotifierZoneMessage = {
  zoneDataList?: { zone: string; dataList?: ZoneItem[] }[];
  /** Added by whoever received the message: each platform has zone ids of its own. */
  OS: PlatformName;
};

/** Fills a zone. The platform stands beside the payload. */
export type ZoneAction<Type extends string = string> = {
  type: Type;
  payload: ZoneItem | ZoneItem[];
  extraData: { OS: PlatformName };
};

type Tracked = { id: number | string; trackingIdentifier: number | string; shownEvent: boolean };

export type BannerFields = {
  imgURL: string;
  clickAction?: string;
  landingPageURL?: string;
  payload?: Record<string, unknown>;
  source?: string;
  trackingId?: number | string;
};

export type TopZoneItem = Tracked & BannerFields;

type ChampionsBanner = TopZoneItem & { matchOfDisplay?: number[] };

type OverlayEntry = Tracked & { html: string; overlayParams: ZoneItem['overlayParams'] | null };

type CtaType = 0 | 1 | 2 | 3 | 4;

export type CardFields = {
  template?: 1 | 2 | 3;
  indexofdisplay?: number;
  tabofDisplay?: 1 | 2 | 3;
  sportsType?: number[];
  matchofDisplay?: number[];
  contesttabofDisplay?: number;
  headertext: string;
  mainBodytext: string;
  bottomtext?: string;
  bodyimage?: string;
  logoimage?: string;
  bordercolor?: string;
  borderDefault?: string;
  bgcolor?: string;
  bgDefault?: string;
  primaryctatype?: CtaType;
  primarytext?: string;
  primarylinktype?: 1 | 2;
  primarylpurl?: string;
  secondaryctatype?: CtaType;
  secondarytext?: string;
  secondarylinktype?: 1 | 2;
  secondarylpurl?: string;
};

/** A promotional card among the rows of a match or contest list. */
export type NicZoneItem = Tracked &
  CardFields & {
    zoneId: string;
    /** What the card was made from: the same card is not taken twice. */
    messageText: string;
  };

/** A list that was reported as shown as a whole carries the mark itself. */
type MarkedList<Item> = Item[] & { shownEvent?: boolean };

type Mark = { shownEvent?: boolean };
type RawEntry = { id: number | string; message: unknown; shownEvent: boolean; trackingIdentifier?: string };

type ChallengeAssociation = { challengeChainId?: number } & Mark;
export type ChallengeWin = {
  currency?: 'CASH' | 'BONUS_CASH';
  amount?: number;
  isLastMilestone?: boolean;
  challengeChainId?: number;
  milestoneId?: number;
};

/** What the store keeps for each kind of zone. */
export type ZoneValues = {
  topZone: TopZoneItem[];
  testimonialZone: TopZoneItem;
  repeatDepositZone: TopZoneItem;
  eventDrivenOverlayZone: OverlayEntry;
  nonIntrusiveLobbyZone: MarkedList<NicZoneItem>;
  nonIntrusiveContestZone: MarkedList<NicZoneItem>;
  playWithChampionsZone: ChampionsBanner;
  iOSRateTheApp: { id: number | string; data?: Record<string, unknown> } & Mark;
  receivePromoCashZone: { id: number | string; zoneDataList?: unknown } & Record<string, unknown> & Mark;
  kycVerification: MarkedList<RawEntry>;
  challengeAssociation: ChallengeAssociation;
  /** The win whose turn it is, between those that were shown and those that wait. */
  challengeWon: {
    winMessage: ChallengeWin;
    shownEvent: boolean;
    told?: readonly ChallengeWin[];
    later?: readonly ChallengeWin[];
  };
  smartWinZone: MarkedList<RawEntry>;
};

export type ZoneKind = keyof ZoneValues;
