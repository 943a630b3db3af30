/*
 * Checks how a free file name is found, and then the whole way from the button to the stored
 * version. The second test plays the downloader itself: it collects what is emitted as
 * TEAM_DOWNLOADED and calls the callbacks by hand, so no file is fetched. Its steps build on each
 * other, since the running mark and the last answer live on in the one rendered button.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { Events } from '@/core/events';
import { HmsManager } from '@/core/featureData/HmsManager';
import type { TeamDownload } from '@/shell/root/downloadTeams';
import { downloads } from '@/shell/services/downloads/downloads';
import { topToasts } from '@/ui/toast/topToasts';
import { samplePage } from '../testing/sampleBoard';
import { showBoard } from '../testing/showBoard';
import { DownloadTeamsButton } from './DownloadTeamsButton';
import { freeVersion } from './freeVersion';

// The last toast would stay longer than the tests.
afterAll(() => topToasts.show({ text: '', durationMs: 0 }));

const URL = 'https://files/7/teams.zip?key=1';

/**
 * Only the given names exist; with none, every name is free. The slash makes the whole file name
 * count, not just its ending.
 */
const keepFiles = (...names: string[]) =>
  jest
    .spyOn(downloads, 'exists')
    .mockImplementation(async (path) => names.some((name) => path.endsWith(`/${name}`)));

// Each row holds the last version, the files present and the version expected. With last version 2
// and only versions 0 and 1 present, teams-2.zip is missing, so the search restarts at 0, finds 0
// and 1 taken and ends at 2.
test.each([
  ['the first file', 0, [], 0],
  ['the next one', 0, ['teams.zip'], 1],
  ['after a long time', 4, ['teams-4.zip'], 5],
  ['the last one is gone, the first is not', 2, ['teams.zip', 'teams-1.zip'], 2],
  ['another contest has begun to count anew', 0, ['teams.zip', 'teams-1.zip', 'teams-2.zip'], 3],
])('%s: a download never takes the name of a file that exists', async (_what, last, files, version) => {
  keepFiles(...files);
  expect(await freeVersion(last, URL)).toBe(version);
});

test('the file is offered when it is there, fetched once at a time, and its failure is told', async () => {
  keepFiles();
  // Replaced by a function that does nothing, so the calls can be checked and no counter is
  // written.
  const store = jest.spyOn(HmsManager, 'setHMSFeatureData').mockImplementation(() => {});
  const asked: TeamDownload[] = [];
  Events.addListener('TEAM_DOWNLOADED', (download: TeamDownload) => asked.push(download));
  const press = (id: string) => act(async () => void fireEvent.press(screen.getByTestId(id)));
  await showBoard(<DownloadTeamsButton contestId={7} fileUrl={URL} />, 2, samplePage([]));

  const checkDownloadURLHeader = jest.fn(async (): Promise<object> => apiError(404, 'Not there'));
  playApi({ checkDownloadURLHeader });
  await press('download-teams-cta');
  expect(screen.getByText('Facing a slight delay. Files will be available shortly.')).toBeOnTheScreen();
  await press('ok');
  // 1536 bytes divided by 1024 give the 1.5 KB expected below.
  checkDownloadURLHeader.mockResolvedValue({ 'content-length': '1536' });
  await press('download-teams-cta');
  expect(screen.getByTestId('dt-size')).toHaveTextContent('(1.5 KB)');
  await press('download');
  expect(asked).toMatchObject([{ fileUrl: URL, fileVersion: 0 }]);

  // The first transfer has not ended, so this press brings only a toast. The number of checks
  // stays at two.
  await press('download-teams-cta');
  expect(topToasts.current()?.text).toBe('Dowload is already in progress!');
  expect(checkDownloadURLHeader).toHaveBeenCalledTimes(2);
  // The error callback shows the message, and the final one frees the button for the next attempt.
  // A failure must leave the stored version alone.
  asked[0]?.errorEventCallBack();
  asked[0]?.finalEventCallBack();
  expect(topToasts.current()?.text).toContain('could not be downloaded');
  expect(store).not.toHaveBeenCalled();

  // An answer without a length still means that the file is there; it is offered without a size.
  checkDownloadURLHeader.mockResolvedValue({});
  await press('download-teams-cta');
  expect(screen.queryByTestId('dt-size')).toBeNull();
  await press('download');
  asked[1]?.eventCallBack(0, 'somewhere/teams.zip');
  expect(store).toHaveBeenCalledWith('downloadTeams', 'currentFileVersion', 0);
});
