/*
 * Shows the prize panel either of a contest that spans several matches or of one contest below it.
 * The contest's isParent flag decides: a child gets a fixed heading and ParentPrize, otherwise the
 * heading and texts come from the superMegaContest settings in the store. The picture is picked by
 * stepPicture in both cases. Closing and going back run the same function, so both are reported
 * alike.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { useAppSelector } from '@/core/store/hooks';
import { Picture } from '@/ui/common/Picture';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { CaptionBox } from './CaptionBox';
import { reportClosed, stepPicture } from './expertPrizes';
import { ParentPrize } from './ParentPrize';
import { PrizePanel } from './PrizePanel';

export type BTESuperMegaPrizeStructureProps = {
  matchId?: number;
  contestData?: ContestRecord;
  /** Opened from the lobby: it explains the prize of a group of matches, without a contest. */
  isFromMatchScreen?: boolean;
  setModalVisible?: (isVisible: boolean) => void;
  modalVisible?: boolean;
  onClose: () => void;
};

/** What a contest over several matches pays, and how each match that is won makes it cheaper. */
export function BTESuperMegaPrizeStructure(props: BTESuperMegaPrizeStructureProps) {
  const { contestData: contest, matchId, isFromMatchScreen, setModalVisible, onClose } = props;
  // The settings may not have arrived yet. Then config is undefined, the texts are left out, and
  // the panel still opens and can be closed.
  const config = useAppSelector(({ root }) => root.configData.zkData?.appConfigs?.superMegaContest);
  // With no contest at all this is false, so the lobby's case falls to the parent's texts.
  const isChild = !!contest && !contest.isParent;
  const texts = isChild ? undefined : config?.parentContestOverlayTexts;
  const picture = stepPicture(config, contest, isFromMatchScreen);
  // Reports first, then calls the required onClose, and last the optional setModalVisible, for
  // callers that keep a visibility flag of their own.
  const close = () => {
    reportClosed(contest, matchId, isFromMatchScreen);
    onClose();
    setModalVisible?.(false);
  };
  // A missing or empty text gives no quotation marks at all, rather than an empty pair.
  const quoted = texts?.quotedText ? `"${texts.quotedText}"` : '';
  const small = { size: 12, color: colors.textGrayDarker6, style: styles.centred } as const;
  return (
    <PrizePanel
      heading={isChild ? 'Beat The Expert (BTE)' : texts?.headerText}
      more={texts?.subHeaderText ? <CardText {...small}>{texts.subHeaderText}</CardText> : null}
      onClose={close}
      onBack={close}
    >
      <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
        {isChild ? <ParentPrize contest={contest} /> : null}
        <CaptionBox caption={texts?.imageTextBold}>
          {texts ? <CardText {...small}>{`${texts.imageUnderlyingText ?? ''} ${quoted}`}</CardText> : null}
          {picture ? (
            <Picture
              uri={picture}
              contentFit="contain"
              testID={`bte-sm-progress-img-${contest?.contestId ?? ''}`}
              style={styles.picture}
            />
          ) : null}
        </CaptionBox>
      </ScrollView>
    </PrizePanel>
  );
}

/**
 * flexGrow 0 keeps the area as low as its content, up to three quarters of the window: 600 on a
 * height of 800. The number is worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0, maxHeight: windowSize.height * 0.75 },
  body: { gap: 16, paddingTop: 22, paddingBottom: 14, paddingHorizontal: 14 },
  centred: { textAlign: 'center' },
  picture: { width: '100%', height: 232 },
});
