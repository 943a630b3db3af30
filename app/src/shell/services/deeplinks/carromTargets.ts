/*
 * Opens the carrom lobby, on a game or on a tournament, and then reports who started the journey.
 * The game comes from the link itself or from the end of its address. The waiting link can also be
 * checked for carrom without being opened or cleared.
 */
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { Screen } from '@/core/constants/Screen';
import { Taxonomy, TaxonomyEvents } from '../analytics/Taxonomy';
import { NavigationService } from '../navigation/NavigationService';
import { type DeepLinkData, linkSession, urlOf } from './linkSession';
import { type DeepLinkTarget, parseDeepLinkUrl } from './parseDeepLinkUrl';

const { BLACK_AND_WHITE } = LegacyEnums.CARROM_GAME_FORMAT;

/** A link without a game of its own names one only behind the format that is played for it. */
function gameOf(link?: DeepLinkData | null): string | null | undefined {
  if (link?.gameId !== undefined && link.gameId !== null) return String(link.gameId);
  // Null and undefined differ here: without an address the result is undefined, while an address
  // that names no playable game gives null.
  const url = urlOf(link);
  if (!url) return undefined;
  const [format, game] = url.split('/').slice(-2);
  return format === BLACK_AND_WHITE ? game : null;
}

const reportInitiator = (journeyInitiator: string) =>
  Taxonomy.queue(TaxonomyEvents.CARROM.SET_INITIATION_POINT, { journeyInitiator });

export function navigateToCarromLobby(
  link: DeepLinkData | null | undefined,
  initiator: string,
  bundleType: string | null = null,
) {
  // An explicit `bundleType` wins; if it is null or empty, the link's own decides.
  NavigationService.navigate(Screen.CARROM_LOBBY, {
    gameId: gameOf(link),
    isComingFromHVDeeplink: (bundleType || link?.bundleType) === HALVORO_BUNDLE,
  });
  reportInitiator(initiator);
}

export function navigatetoCarromTournament({ id, tab }: DeepLinkTarget, initiator: string) {
  NavigationService.navigate(Screen.CARROM_LOBBY, { trnId: id === undefined ? undefined : String(id), tab });
  reportInitiator(initiator);
}

export function checkIfHVDeeplinkIsForCarrom(): boolean {
  // Without a waiting link an empty address is parsed.
  return parseDeepLinkUrl(urlOf(linkSession.deeplinkData)).screen === Screen.CARROM_LOBBY;
}
