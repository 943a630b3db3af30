/*
 * Builds the messages that fill the zones of the lobby and the contest lists. `usualZones` gives
 * the full set and includes `lobbyBanners`, which can also be sent alone when the next match
 * changes. Both read the fixtures at the moment of the call, so a message is a snapshot that
 * doesn't follow later changes. The platform decides the zone ids, and `hidesCash` changes the
 * lobby's banners.
 */
import { BASE, pageUrl, pictureUrl } from '../http/addresses';
import type { World } from '../world/World';

export type Platform = 'android' | 'ios';
/**
 * Entries carry an `id` and a `message` that is itself JSON text, so a reader has to parse twice.
 * The joined banner has `matchofDisplay` beside its `message`, while the contest cards have it
 * inside.
 */
export type ZoneMessage = { zoneDataList: { zone: string; dataList: object[] }[] };

/**
 * Both platforms need the same keys, since the builders look zones up by key: `lobbyCards` is
 * '914' on android and '1005' on ios.
 */
const zoneIds = {
  android: { top: '910', lobbyCards: '914', contestCards: '915', joinedBanner: '917' },
  ios: { top: '1001', lobbyCards: '1005', contestCards: '1006', joinedBanner: '1007' },
};

/**
 * `JSON.stringify` drops undefined values: with no open match of sport 1, the first lobby banner
 * carries an empty `payload` instead of a `matchId`.
 */
const banner = (id: number, name: string, clickAction: string, more: object = {}) => ({
  id,
  message: JSON.stringify({ imgURL: pictureUrl(`banner/${name}`), clickAction, ...more }),
});

/**
 * `more` is spread last, so it can replace any default as well as add fields. Card 9152 turns
 * `template` 2 into 3 and `primaryctatype` 1 into 4, yet keeps 'Know More' and the help page.
 */
const card = (id: number, position: number, headertext: string, mainBodytext: string, more: object) => ({
  id,
  message: JSON.stringify({
    template: 2,
    indexofdisplay: position,
    headertext,
    mainBodytext,
    bottomtext: '',
    bodyimage: pictureUrl('card'),
    logoimage: '',
    bordercolor: '',
    borderDefault: '#d8e0ea',
    bgcolor: '',
    bgDefault: '#ffffff',
    primaryctatype: 1,
    primarytext: 'Know More',
    primarylinktype: 1,
    primarylpurl: pageUrl('help'),
    ...more,
  }),
});

/**
 * Keeps the order of `world.allFixtures`, and `nextMatch` takes the first fit from it, so that
 * order decides which match the banner leads to.
 */
const openFixtures = (world: World) => world.allFixtures.filter((fixture) => fixture.isOpen(world.now()));

/** The match that the lobby's first banner leads to. */
export const nextMatch = (world: World) => openFixtures(world).find(({ sport }) => sport === 1);

/** Their words say what a touch does. In an app that hides cash it opens nothing, so they promise no way in. */
export const lobbyBanners = (platform: Platform, world: World, hidesCash = false): ZoneMessage => ({
  zoneDataList: [
    {
      zone: zoneIds[platform].top,
      dataList: [
        banner(9101, hidesCash ? 'welcome' : 'cricket', 'navigate-contests', {
          payload: { matchId: nextMatch(world)?.id },
        }),
        banner(9102, hidesCash ? 'football' : 'doubled', 'DEEPLINK', {
          landingPageURL: `${BASE}/lobby/promotions`,
        }),
        hidesCash ? banner(9103, 'kabaddi', '') : banner(9103, 'friends', 'INVITECONTEST'),
      ],
    },
  ],
});

/** What a user finds in the zones of the lobby and the contest lists right after the start. */
export function usualZones(platform: Platform, world: World, hidesCash = false): ZoneMessage {
  const zones = zoneIds[platform];
  // Ids of the matches open now, for cards 9151 and 9152. Card 9153 narrows them to fixtures whose
  // group bears their own id: with id 5 in group 5 and id 6 in group 5, it lists just 5, as the
  // empty array adds nothing in `flatMap`.
  const matchofDisplay = openFixtures(world).map(({ id }) => id);
  return {
    zoneDataList: [
      ...lobbyBanners(platform, world, hidesCash).zoneDataList,
      {
        zone: zones.lobbyCards,
        dataList: [
          card(9141, 2, 'New to fantasy?', 'Pick your team and name a captain.', {
            tabofDisplay: 1,
            sportsType: [1, 2, 3],
          }),
        ],
      },
      {
        zone: zones.contestCards,
        dataList: [
          card(9151, 2, 'More teams, more chances', 'Join with up to 20 of your teams.', {
            matchofDisplay,
            primarytext: 'How It Works',
          }),
          card(9153, 4, 'The road to ₹1 Crore', 'Each win over the expert lowers the fee.', {
            matchofDisplay: openFixtures(world).flatMap(({ id, traits }) =>
              traits.groupId === id ? id : [],
            ),
            template: 1,
            bodyimage: pictureUrl('card/280'),
            logoimage: pictureUrl('logo'),
            bottomtext: 'Closes with the first ball',
            primarytext: 'Rules',
            secondaryctatype: 3,
            secondarytext: 'Points',
            secondarylinktype: 1,
            secondarylpurl: pageUrl('points'),
          }),
          card(9152, 6, 'Double Up', 'A booster doubles what you win.', {
            matchofDisplay,
            template: 3,
            bodyimage: pictureUrl('booster/1'),
            primaryctatype: 4,
          }),
        ],
      },
      {
        zone: zones.joinedBanner,
        dataList: [
          {
            ...banner(9171, 'coins/260', 'DEEPLINK', { landingPageURL: `${BASE}/lobby/promotions` }),
            // Joined contests have it also once their match has begun.
            matchofDisplay: world.allFixtures.map(({ id }) => id),
          },
        ],
      },
    ],
  };
}
