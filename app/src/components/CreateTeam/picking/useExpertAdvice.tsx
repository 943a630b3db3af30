/*
 * Opens expert content for a match and gives back two things: the handler for the press, and a
 * node that the caller has to render for a video to appear. The advice type in the match's addInfo
 * decides between navigation and local state. Each way queues its own analytics event first, with
 * the same ids.
 */
import { type ReactNode, useState } from 'react';
import { CreateTeam } from '@/core/constants/CreateTeam';
import { Screen } from '@/core/constants/Screen';
import type { MatchRecord } from '@/core/records/matches';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { LAUNCH_POINTS, VideoPlayer } from '@/ui/web/VideoPlayer';
import type { TeamJourney } from '../teamJourney';

const { MATCH_PREVIEW, CRICBUZZ } = CreateTeam.EXPERT_ADVICE_TYPE;
const { T_EXPERT_ADVICE_CLICKED, T_LIVE_MATCH_PREVIEW_CLICKED } = TaxonomyEvents.CREATE_TEAM;

/** What experts say of the match: an article on a page of its own, or a video over the screen. */
export function useExpertAdvice(
  match: Partial<MatchRecord> | null,
  { matchId, contestId }: Pick<TeamJourney, 'matchId' | 'contestId'>,
): { open: () => void; video: ReactNode } {
  const [isPlaying, setPlaying] = useState(false);
  const { expertAdviceType, cricBuzzVideoLink, cricInfoVideoLink } = match?.addInfo ?? {};
  // Any type but CRICBUZZ takes the cricInfo link, a missing type included; the fallback keeps the
  // player's prop a string when there is no link.
  const videoLink = (expertAdviceType === CRICBUZZ ? cricBuzzVideoLink : cricInfoVideoLink) ?? '';

  const open = () => {
    const params = { matchId, contestId };
    // MATCH_PREVIEW alone leaves the screen. A match that is null or has no addInfo goes the video
    // way.
    if (expertAdviceType === MATCH_PREVIEW) {
      Taxonomy.queue(T_EXPERT_ADVICE_CLICKED, params);
      // The base address is read at the press, not at render; match 5 ends in
      // /expert-advice/5.html.
      const url = `${UrlRegistry.urls.expertAdviceWV}/expert-advice/${matchId}.html`;
      NavigationService.navigate(Screen.EXPERT_ADVICE_WV, { url });
    } else {
      Taxonomy.queue(T_LIVE_MATCH_PREVIEW_CLICKED, params);
      setPlaying(true);
    }
  };

  // The player is mounted while isPlaying holds, so closing unmounts it and the next opening
  // starts a new one.
  const video = isPlaying ? (
    <VideoPlayer
      videoCode={videoLink}
      launchPoint={LAUNCH_POINTS.BTE_CONTEST_TILE}
      taxonomyParams={{ matchId }}
      close={() => setPlaying(false)}
    />
  ) : null;
  return { open, video };
}
