import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SuperMegaHeader } from '@/components/Lobby/matchLists/SuperMegaHeader';
import { SplitTest } from '@/core/featureData/SplitTest';
import type { ContestRecord } from '@/core/records/contests';
import { useAppSelector } from '@/core/store/hooks';
import { Picture } from '@/ui/common/Picture';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { parentOf, reportClosed, stepPicture } from './expertPrizes';
import { SuperMegaVipPrizeRows, WinLine } from './SuperMegaVipPrizeRows';

export type BTESuperMegaPrizeStructureProps = {
  matchId?: number;
  contestData?: ContestRecord;
  /** Opened from the lobby: it explains the prize of a group of matches, without a contest. */
  isFromMatchScreen?: boolean;
  setModalVisible?: (isVisible: boolean) => void;
  modalVisible?: boolean;
  onClose: () => void;
};

function ChildBody({ contest }: { contest: ContestRecord }) {
  const config = useAppSelector(({ root }) => root.configData.zkData?.appConfigs?.superMegaContest);
  const [offersVip] = useState(() => SplitTest.showVipInfo());
  const { prizeDetails, parentMatch } = contest;
  const parent = parentOf(contest);
  const prefix = config?.childContestOverlayTexts?.contestPrefix ?? '';
  return (
    <>
      <View style={styles.box}>
        <CardText size={12} style={styles.caption}>
          Score more than the expert & Win
        </CardText>
        {prizeDetails?.vipMultiplier && offersVip ? (
          <SuperMegaVipPrizeRows prizeDetails={prizeDetails} />
        ) : null}
        {prizeDetails && !(prizeDetails.vipMultiplier && offersVip) ? <WinLine {...prizeDetails} /> : null}
        <CardText size={13}>
          <CardText weight="bold">{`${parent?.winDiscInfo?.discPerc ?? 0}% Off`}</CardText>
          {` for ${parent?.contestName ?? ''}`}
        </CardText>
      </View>
      <SuperMegaHeader
        type="ChampionModalHeader"
        header={
          <CardText weight="bold" size={13} color={colors.textWhite}>
            {`${prefix} ${parent?.contestName ?? ''}`}
          </CardText>
        }
        tag={`${prefix} ${parent?.contestName ?? ''}`}
        matchInfo={parentMatch}
      />
    </>
  );
}

/** What a contest over several matches pays, and how each match that is won makes it cheaper. */
export function BTESuperMegaPrizeStructure(props: BTESuperMegaPrizeStructureProps) {
  const { contestData: contest, matchId, isFromMatchScreen, setModalVisible, onClose } = props;
  const config = useAppSelector(({ root }) => root.configData.zkData?.appConfigs?.superMegaContest);
  const isChild = !!contest && !contest.isParent;
  const texts = config?.parentContestOverlayTexts;
  const picture = stepPicture(config, contest, isFromMatchScreen);
  const close = () => {
    reportClosed(contest, matchId, isFromMatchScreen);
    onClose();
    setModalVisible?.(false);
  };
  return (
    <DialogWindow visible animationType="fade" statusBarTranslucent onRequestClose={close}>
      <View style={styles.ground}>
        <View style={styles.header}>
          <CardText id="modal-header" weight="bold" size={16} style={styles.centred}>
            {isChild ? 'Beat The Expert (BTE)' : texts?.headerText}
          </CardText>
          {isChild || !texts?.subHeaderText ? null : (
            <CardText size={12} style={styles.centred}>
              {texts.subHeaderText}
            </CardText>
          )}
          <CloseControl
            {...setTestIdPlatform('modal-close-btn')}
            size={26}
            onPress={close}
            style={styles.close}
          />
        </View>
        <ScrollView style={styles.sheet} contentContainerStyle={styles.body}>
          {isChild ? <ChildBody contest={contest} /> : null}
          <View style={styles.box}>
            {isChild || !texts ? null : (
              <CardText size={13} style={styles.caption}>
                <CardText weight="bold">{texts.imageTextBold}</CardText>
                {`\n${texts.imageUnderlyingText ?? ''} ${texts.quotedText ? `"${texts.quotedText}"` : ''}`}
              </CardText>
            )}
            {picture ? (
              <Picture
                uri={picture}
                contentFit="contain"
                testID={`bte-sm-progress-img-${contest?.contestId ?? ''}`}
                style={styles.picture}
              />
            ) : null}
          </View>
        </ScrollView>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.backgroungGrayLighter6 },
  header: { justifyContent: 'center', padding: 12, gap: 2, backgroundColor: colors.bgModalHeader },
  centred: { textAlign: 'center', paddingHorizontal: 30 },
  close: { position: 'absolute', right: 10 },
  sheet: { flexGrow: 0, maxHeight: '75%', backgroundColor: colors.bgWhite },
  body: { padding: 14, gap: 16 },
  box: { padding: 14, gap: 10, borderWidth: 1, borderRadius: 8, borderColor: colors.borderGrayLighter5 },
  caption: { textAlign: 'center', lineHeight: 19 },
  picture: { width: '100%', height: 232 },
});
