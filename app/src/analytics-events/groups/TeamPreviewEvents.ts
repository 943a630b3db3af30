import type { Slots } from '../definition';
import { callersPoint, eventsOf, opener } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { match } from '../slots';
import { teamJourneyWithNumber } from '../teamSlots';

const { TEAM_PREVIEW, CONTEST } = TaxonomyJourneys;
const event = eventsOf(TEAM_PREVIEW);
const ultimateTeamEvent = eventsOf(CONTEST);

const matchInStr2: Slots = (reader, params) => ({ str2: match(reader, params) });

export const TeamPreviewEvents = {
  TEAM_PREVIEW_INITIATOR: opener(
    TEAM_PREVIEW,
    'team_preview_initiated',
    callersPoint('journeyInitiator', 'create_team'),
  ),
  T_ULTIMATE_TEAM_LOADED: ultimateTeamEvent('ultimate_team_loaded', matchInStr2),
  T_TEAM_PREVIEW_CLICKED: {
    ...event('team_preview_clicked', (reader, params) => ({
      str3: { team_flag: params.teamFlag || 'own' },
      str4: match(reader, params),
      str8: params.error || {},
    })),
    pre: teamJourneyWithNumber,
  },
  T_TEAM_PREVIEW_LOADED: event('team_preview_loaded', matchInStr2),
  T_ULTIMATE_TEAM_CLOSED: ultimateTeamEvent('ultimate_team_closed'),
  T_TEAM_PREVIEW_CLOSED: event('team_preview_closed'),
};
