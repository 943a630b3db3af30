/*
 * Draws the download icon and ties together the three steps behind it: asking how it stands with
 * the file, offering it in a dialog, and fetching it. A press opens the dialog and starts a check,
 * whose answer reaches the dialog as condition and size. Download closes the dialog, makes sure
 * that the file may be stored and only then starts the transfer. While a transfer runs, a press
 * opens nothing.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { removeModalFromQueue } from '@/core/actions/modalQueueActions';
import { DownloadTeams } from '@/core/constants/DownloadTeams';
import { Match } from '@/core/constants/Match';
import { RuntimePermissionEnum } from '@/core/constants/RuntimePermissionEnum';
import { isIOS } from '@/core/platformName';
import { useAppDispatch } from '@/core/store/hooks';
import { ModalTypes } from '@/core/store/modalTypes';
import { hostRequest } from '@/shell/services/native/hostRequest';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { useContestPlace } from '../../Contests/contestPlace';
import { DownloadTeam } from './DownloadTeam';
import { type TeamsFileOwner, useDownloadReport, useTeamsFile } from './useTeamsFile';
import { useTeamsTransfer } from './useTeamsTransfer';

const permissionType = RuntimePermissionEnum.PEMISSION_TYPE.STORAGE;
const originId = RuntimePermissionEnum.ORIGIN_IDS.DOWNLOAD_TEAM_STORAGE;

/** An iPhone's app has a folder of its own. */
const mayStore = async () => isIOS() || (await hostRequest('PERMISSION', { permissionType, originId })).ok;

/** Once a match has begun everybody may see with whom the others play: their teams come in one file. */
export function DownloadTeamsButton(owner: TeamsFileOwner) {
  const { match } = useContestPlace();
  const dispatch = useAppDispatch();
  const report = useDownloadReport(owner.contestId);
  const { file, check } = useTeamsFile(owner);
  const { start, isBusy } = useTeamsTransfer(owner);
  const [isOpen, setOpen] = useState(false);
  const { condition } = file;

  const open = () => {
    // The question itself shows a toast when a transfer is running, so the press doesn't go
    // unanswered.
    if (isBusy()) return;
    setOpen(true);
    // Not awaited: the dialog is open at once, with a spinner the first time and with the former
    // answer later, until the new one replaces it.
    void check();
  };
  const download = async () => {
    setOpen(false);
    dispatch(removeModalFromQueue(ModalTypes.DownloadTeam));
    // A refused permission ends it here without a message. The press on Download is reported
    // inside start, so it isn't reported in that case.
    if (await mayStore()) await start();
  };
  const close = () => {
    setOpen(false);
    if (condition === DownloadTeams.DOWNLOAD) report('T_CLICK_ON_CANCEL_CTA_ON_DOWNLOAD_POPUP');
    else {
      // Anything but a delay counts as processing, also an Ok pressed while the first answer is
      // still awaited.
      const popupPoint = condition === DownloadTeams.DELAY ? 'file_delay' : 'file_processing';
      report('T_CLICK_ON_OK_CTA', { popupPoint });
    }
  };

  // A match that isn't known yet doesn't close the button; only one known to be upcoming does.
  const isClosed = match?.matchStatus === Match.MATCH_STATUS.UPCOMING;
  return (
    <View style={isClosed && styles.closed}>
      <TouchableOpacity
        {...setTestIdPlatform(TestIds.DownloadTeams.downloadTeamsCTA, 'download-cta')}
        role="button"
        hitSlop={10}
        onPress={open}
      >
        <Picture source={require('@assets/images/download_team/download.svg')} style={styles.picture} />
      </TouchableOpacity>
      <DownloadTeam
        modalVisible={isOpen}
        modalPerCondition={condition}
        fileSize={file.size}
        startDownload={() => void download()}
        onClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Whatever stands around it may explain why.
  closed: { pointerEvents: 'none' },
  picture: { width: 20, height: 20 },
});
