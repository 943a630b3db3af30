import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { isAndroid } from '@/core/platformName';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { BottomInset } from '@/ui/common/BottomInset';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

export type CoinsIntroOverlayProps = {
  balance?: number;
  /** The route that was open when the overlay was asked for. */
  initPoint?: string;
  infoBtnClicked?: string;
  thumbnailImg?: string;
  onPlayClick?: () => void;
  onViewBonusCashClick?: () => void;
  onClose: () => void;
};

const { BONUSCASH } = TaxonomyEvents;

/** Says what bonus cash is, with a film. */
export function CoinsIntroOverlay(props: CoinsIntroOverlayProps) {
  const { balance, initPoint, infoBtnClicked, thumbnailImg, onPlayClick, onViewBonusCashClick, onClose } =
    props;
  useEffect(() => {
    Taxonomy.queue(BONUSCASH.T_BONUS_CASH_OVERLAY_SHOWN, { balance, initPoint, infoBtnClicked });
  }, []);
  const play = () => {
    Taxonomy.queue(BONUSCASH.T_CLICK_ON_BONUS_CASH_VIDEO, { balance, initPoint });
    onPlayClick?.();
  };

  return (
    <DialogWindow animationType="slide" onRequestClose={() => onClose()}>
      <View style={styles.ground}>
        <View style={styles.header}>
          <CardText id="bonus-cash-hdr" weight="bold" size={16} color={colors.textGrayDarker9}>
            Bonus Cash
          </CardText>
          <CloseControl {...setTestIdPlatform('close-video-overlay')} onPress={() => onClose()} />
        </View>
        <View style={styles.film}>
          {thumbnailImg ? (
            <Image source={thumbnailImg} contentFit="contain" style={styles.thumbnail} />
          ) : null}
          <TouchableOpacity accessible={isAndroid()} onPress={play}>
            <Image
              {...setTestIdPlatform('bonus-video-play', 'Play')}
              source={require('@assets/images/play.svg')}
              style={styles.playIcon}
            />
          </TouchableOpacity>
          {infoBtnClicked === 'yes' ? null : (
            <TouchableOpacity
              {...setTestIdPlatform('view-bonus', 'View your Bonus Cash')}
              role="button"
              onPress={() => onViewBonusCashClick?.()}
              style={styles.link}
            >
              <CardText weight="bold" size={14} color={colors.textWhite}>
                View your Bonus Cash
              </CardText>
            </TouchableOpacity>
          )}
        </View>
        <BottomInset backgroundColor={colors.bgBlack} />
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.backgroungGrayLighter5 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.bgWhite,
  },
  film: { height: 400, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.bgBlack },
  thumbnail: { position: 'absolute', height: '100%', aspectRatio: 1, maxWidth: '100%' },
  playIcon: { width: 78, height: 78 },
  link: {
    position: 'absolute',
    bottom: 20,
    right: 15,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: colors.borderWhite,
    backgroundColor: colors.bgBlueDarker1,
  },
});
