import { useState } from 'react';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { DownloadTeams } from '@/core/constants/DownloadTeams';
import { bytesToSize, downloadTeamsConditionCheck } from '@/core/helpers/DownloadTeams';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useContestPlace } from '../../Contests/contestPlace';

const { PROCESSING, DELAY, DOWNLOAD } = DownloadTeams;
const events = TaxonomyEvents.DOWNLOADTEAMS;

/** How it stands with the file of everybody's teams; nothing before the first answer. */
export type TeamsFile = {
  condition?: keyof typeof DownloadTeams;
  /** Unknown for a file whose server doesn't tell. */
  size?: string;
};

export type TeamsFileOwner = { contestId: number; fileUrl: string };

/** Reports an event of the download, with the match and the contest that it is about. */
export function useDownloadReport(contestId: number) {
  const { matchId, match } = useContestPlace();
  const seriesId = match?.seriesId ?? null;
  return (event: keyof typeof events, more?: object) =>
    Taxonomy.queue(events[event], { matchId, contestId, seriesId, ...more });
}

/** Keeps its last answer, so that the dialog has something to show when it is opened again. */
export function useTeamsFile({ contestId, fileUrl }: TeamsFileOwner) {
  const { match, appConfigs } = useContestPlace();
  const report = useDownloadReport(contestId);
  const [file, setFile] = useState<TeamsFile>({});

  const check = async () => {
    report('T_CLICK_ON_DOWNLOAD_TEAM_ICON');
    const threshold = appConfigs?.downloadTeamDelayThreshold ?? 0;
    const isEarly = downloadTeamsConditionCheck(match, threshold) === PROCESSING;
    const request = ApiWrapper.Api.checkDownloadURLHeader?.(fileUrl);
    const headers = request && (await request);
    if (!headers || isApiError(headers)) {
      setFile((former) => ({ ...former, condition: isEarly ? PROCESSING : DELAY }));
      report(isEarly ? 'T_LOAD_OF_FILE_PROCESSING_POPUP' : 'T_LOAD_OF_FILE_DELAY_POPUP');
      return;
    }
    const length = Number.parseInt(headers['content-length'] ?? '', 10);
    setFile({ condition: DOWNLOAD, size: Number.isNaN(length) ? undefined : bytesToSize(length) });
    report('T_LOAD_OF_DOWNLOAD_POPUP');
  };

  return { file, check };
}
