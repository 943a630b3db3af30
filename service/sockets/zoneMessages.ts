import { pageUrl, pictureUrl } from '../http/addresses';

export type Platform = 'android' | 'ios';
export type ZoneMessage = { zoneDataList: { zone: string; dataList: object[] }[] };

const zoneIds = {
  android: { top: '910', lobbyCards: '914', contestCards: '915', joinedBanner: '917' },
  ios: { top: '1001', lobbyCards: '1005', contestCards: '1006', joinedBanner: '1007' },
};

const banner = (id: number, name: string, clickAction: string, landingPageURL = '') => ({
  id,
  message: JSON.stringify({ imgURL: pictureUrl(`banner/${name}`), clickAction, landingPageURL }),
});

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

/** What a user finds in the zones of the lobby and the contest lists right after the start. */
export function usualZones(platform: Platform): ZoneMessage {
  const zones = zoneIds[platform];
  return {
    zoneDataList: [
      {
        zone: zones.top,
        dataList: [
          banner(9101, 'cricket', 'navigate-contests'),
          banner(9102, 'football', 'DEEPLINK', pageUrl('promotions')),
          banner(9103, 'kabaddi', 'INVITECONTEST'),
        ],
      },
      {
        zone: zones.lobbyCards,
        dataList: [
          card(9141, 2, 'New to fantasy?', 'Pick 11, name a captain, win with your knowledge.', {
            tabofDisplay: 1,
            sportsType: [1, 2, 3],
          }),
        ],
      },
    ],
  };
}
