/*
 * Draws the dialog about the file of everybody's teams: a sheet at the bottom of the screen with a
 * head, a body and a foot. It keeps no state of its own; the caller says whether it is visible and
 * which condition holds, and acts on the presses. The condition picks an entry from a table of
 * pictures and wordings, which one small component draws in the body, and a spinner stands there
 * while no condition is known. The foot follows the same condition: a ready file gets Cancel and
 * Download side by side, and everything else, the spinner included, gets a single Ok.
 */
import { Image, type ImageSource } from 'expo-image';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { DownloadTeams } from '@/core/constants/DownloadTeams';
import { buttonStyles } from '@/ui/buttons/buttonStyles';
import { BottomInset } from '@/ui/common/BottomInset';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';

const ids = TestIds.DownloadTeams;

/**
 * All that differs from one condition to the next, so that the layout is written only once. An
 * entry is spread as it is into the props of FileStatus.
 */
type Status = {
  picture: ImageSource;
  /**
   * Each picture has a size of its own because their proportions differ: 39 by 44, 32 by 35 and 35
   * by 35.
   */
  width: number;
  height: number;
  title: string;
  text: string;
  /** Test ids of picture, title and text, and what the picture is called. */
  ids: readonly [string, string, string];
  label: string;
};

/**
 * The Record type demands an entry for each key of DownloadTeams, so a new condition without a
 * wording doesn't compile. useTeamsFile passes the values of DownloadTeams where this table
 * expects its keys, so the lookup works only while each value is spelled like its key.
 */
const statuses: Record<keyof typeof DownloadTeams, Status> = {
  DOWNLOAD: {
    picture: require('@assets/images/download_team/fair_game.svg'),
    width: 39,
    height: 44,
    title: 'FAIR PLAY',
    text: 'Teams locked! Download & view teams of your competitors',
    ids: [ids.fairPlayIcon, ids.fairPlayLabel, ids.fairPlayInfo],
    label: 'fairplay-icon',
  },
  PROCESSING: {
    picture: require('@assets/images/download_team/files_under_processing.svg'),
    width: 32,
    height: 35,
    title: 'Teams Locked',
    text: 'Please wait while we are generating the files.',
    ids: [ids.underProcessingIcon, ids.underProcessingHeader, ids.underProcessingSubHeader],
    label: 'processing-icon',
  },
  DELAY: {
    picture: require('@assets/images/download_team/delay_file_icon.svg'),
    width: 35,
    height: 35,
    title: 'Teams Locked',
    text: 'Facing a slight delay. Files will be available shortly.',
    ids: [ids.delayIcon, ids.delayHeader, ids.delaySubHeader],
    label: 'delay-icon',
  },
};

/**
 * The ids are taken by position: picture, title, text. All three are plain strings, so the
 * compiler would not notice if two of them changed places.
 */
function FileStatus({
  picture,
  width,
  height,
  title,
  text,
  label,
  ids: [pictureId, titleId, textId],
}: Status) {
  // A fragment, not a View: the three pieces become direct children of the body, whose centring
  // then applies to each of them.
  return (
    <>
      <View {...setTestIdPlatform(pictureId, label)}>
        <Image source={picture} style={{ width, height }} />
      </View>
      <CardText
        id={titleId}
        weight="bold"
        size={Resp(fontSize.Size12)}
        color={colors.textGrayDarker7}
        style={styles.title}
      >
        {title}
      </CardText>
      <CardText id={textId} size={Resp(fontSize.Size11)} color={colors.textGrayDarker7} style={styles.text}>
        {text}
      </CardText>
    </>
  );
}

export type DownloadTeamProps = {
  /**
   * Independent of the condition: the dialog may open before there is any answer, and the
   * condition may change while it is open.
   */
  modalVisible: boolean;
  /** None while the first answer is awaited. */
  modalPerCondition?: keyof typeof DownloadTeams;
  /**
   * Text ready for display, such as "1.5 KB"; the brackets are added here. Without it the Download
   * button simply shows no size.
   */
  fileSize?: string;
  /**
   * Nothing here hides the dialog after this call, so the caller has to do that itself.
   */
  startDownload: () => void;
  /**
   * Called by Cancel, by Ok and by the window's own request to close. The caller isn't told which
   * it was and can only go by the condition.
   */
  onClose: () => void;
};

/** Says whether the file of everybody's teams is there, and offers it. */
export function DownloadTeam(props: DownloadTeamProps) {
  const { modalVisible, modalPerCondition, fileSize, startDownload, onClose } = props;
  // Also false while the condition is unknown, so the user can leave by Ok and needn't wait for
  // the answer.
  const isReady = modalPerCondition === DownloadTeams.DOWNLOAD;
  return (
    <DialogWindow visible={modalVisible} animationType="slide" onRequestClose={onClose}>
      <View style={styles.ground}>
        <View style={styles.sheet}>
          <View style={styles.head}>
            <CardText id={ids.downloadTeamsHeader} weight="bold" size={14} color={colors.textGrayDarker7}>
              Download Teams
            </CardText>
          </View>
          <View style={styles.body}>
            {modalPerCondition ? (
              <FileStatus {...statuses[modalPerCondition]} />
            ) : (
              <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} />
            )}
          </View>
          <View style={styles.foot}>
            {isReady ? (
              <>
                <TouchableOpacity
                  role="button"
                  onPress={onClose}
                  style={[buttonStyles.btnTransparent, styles.half]}
                >
                  <CardText id={ids.cancel} style={buttonStyles.btnTransparentText}>
                    Cancel
                  </CardText>
                </TouchableOpacity>
                <TouchableOpacity
                  role="button"
                  onPress={startDownload}
                  style={[buttonStyles.btnPrimary, styles.half]}
                >
                  <CardText id={ids.download} style={buttonStyles.btnPrimaryText}>
                    Download
                  </CardText>
                  {fileSize ? (
                    <CardText id={ids.dtSize} style={buttonStyles.btnPrimaryTextSmall}>
                      {`(${fileSize})`}
                    </CardText>
                  ) : null}
                </TouchableOpacity>
              </>
            ) : (
              <TouchableOpacity role="button" onPress={onClose} style={buttonStyles.btnPrimary}>
                <CardText id={ids.ok} style={buttonStyles.btnPrimaryText}>
                  Ok
                </CardText>
              </TouchableOpacity>
            )}
          </View>
          <BottomInset />
        </View>
      </View>
    </DialogWindow>
  );
}

/**
 * The ground fills the window and pushes the sheet to its lower edge. The body's minimum height
 * keeps the sheet from growing much when the spinner gives way to a picture and two texts. Two
 * buttons with the style "half" share the foot equally, while the lone Ok keeps its own width.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.backgroungGrayLighter1 },
  sheet: { backgroundColor: colors.bgWhite },
  head: { padding: 12, backgroundColor: colors.bgGrayLighter5 },
  body: { minHeight: 150, alignItems: 'center', justifyContent: 'center', padding: 20 },
  title: { marginTop: 5 },
  text: { marginTop: 10, textAlign: 'center' },
  foot: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 10,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter7,
  },
  half: { flex: 1 },
});
