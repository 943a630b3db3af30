/*
 * Turns the action name of a zone entry into one call of the deep link manager. Add-cash and app
 * switching run directly, while the invite and contest screens are opened from a callback given to
 * leaveScreens. A general deep link is reported to analytics first and then passed on, built from
 * the entry's payload or else from its address.
 */
import { Events as EventNames } from '@/core/constants/Events';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Events } from '@/core/events';
import { LOG_MODULES, Logger } from '@/core/logger';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { leaveScreens } from '@/shell/services/navigation/leaving';
import { namedMatchId } from './namedMatchId';

/** An entry of a notifier zone: a banner, or the event-driven overlay. */
type ZoneEntry = { id?: number | string; payload?: Record<string, unknown> };

/**
 * The payload wins over the address, which is then not passed on. zoneType and id are written
 * last, so they replace fields of the same name in the payload. With neither payload nor address
 * nothing is reported or opened.
 */
function openDeepLink(item: ZoneEntry | undefined, landingPageURL?: string, zoneType?: string) {
  const id = item?.id ?? 0;
  if (item?.payload) {
    Taxonomy.queue(TaxonomyEvents.GENERIC.DEEPLINK_RECEIVED, { ...item });
    DeepLinkManager.processDeeplink({ ...item.payload, zoneType, id });
  } else if (landingPageURL) {
    Taxonomy.queue(TaxonomyEvents.GENERIC.DEEPLINK_RECEIVED, landingPageURL);
    DeepLinkManager.processDeeplink({ landingPageURL, source: 'event-overlay', zoneType, id });
  }
}

/** Carries out what a tap on a zone's entry asks for. The store flavour opens nothing. */
export function handleAction(
  action: string,
  item?: ZoneEntry,
  landingPageURL?: string,
  zoneType?: string,
): void {
  if (isPlaystoreBuild) return;
  switch (action) {
    case 'ADDCASH':
      Events.emit(EventNames.LINK_OPENS_SCREEN);
      DeepLinkManager.triggerAddCash();
      break;
    case 'GOTOTQ':
      Taxonomy.queue(TaxonomyEvents.SWITCH_APP.T_SWITCH_TO_TQ_FROM_CAMPAIGN_INITIATOR, { ...item });
      DeepLinkManager.switchToTQApp();
      break;
    case 'INVITECONTEST':
      // The event is sent inside the callback, together with the navigation, so neither happens
      // without the other.
      leaveScreens(() => {
        Events.emit(EventNames.LINK_OPENS_SCREEN);
        DeepLinkManager.navigateToInviteContest();
      });
      break;
    case EventNames.NAVIGATETOCONTEST: {
      const matchId = namedMatchId(item?.payload, landingPageURL);
      // Without a usable match id the open screens are left alone.
      if (matchId) leaveScreens(() => void DeepLinkManager.navigateToContestScreen({ matchId }));
      break;
    }
    case EventNames.DEEPLINK:
      openDeepLink(item, landingPageURL, zoneType);
      break;
    default:
      Logger(LOG_MODULES.MISC).log('Mismatch in deeplinking action', action);
  }
}
