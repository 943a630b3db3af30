import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CarromDownloadLoaderProps } from '@/core/store/modalTypes';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { colors } from '@/ui/theme/LegacyTheme';

type Props = CarromDownloadLoaderProps & { modalVisible?: boolean; onClose: () => void };

/** Covers the screen while the phone fetches the carrom game, or the game its engine. */
export function CarromGameLoader({ carromZkData, gameLoader, modalVisible, onClose }: Props) {
  const { SODownloaderGIF, gameLoadGIF } = carromZkData?.gif_urls ?? {};
  const isDrawable = !!SODownloaderGIF && !!gameLoadGIF;
  // Unseen, it would keep every other dialog off the screen.
  useEffect(() => {
    if (!isDrawable) onClose();
  }, [isDrawable]);
  if (!isDrawable) return null;
  return (
    <DialogWindow
      visible={modalVisible}
      statusBarTranslucent
      animationType="fade"
      onRequestClose={() => onClose()}
    >
      <View style={[styles.ground, gameLoader ? styles.gameGround : styles.downloadGround]}>
        <Image
          source={gameLoader ? gameLoadGIF : SODownloaderGIF}
          contentFit="contain"
          style={gameLoader ? styles.game : styles.download}
        />
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1 },
  gameGround: { backgroundColor: colors.backgroungGreyDarker1 },
  downloadGround: { backgroundColor: colors.backgroungGreyDarker2 },
  game: { position: 'absolute', width: '50%', height: '100%', left: '25%' },
  download: { position: 'absolute', width: '70%', height: '100%', left: '15%' },
});
