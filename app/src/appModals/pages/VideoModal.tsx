import { StyleSheet, View } from 'react-native';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { DialogGround } from '@/ui/dialogs/DialogGround';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { AppWebView } from '@/ui/web/AppWebView';
import { VideoSpinner } from '@/ui/web/VideoSpinner';

export type VideoModalProps = { videoWebviewUrl: string; onClose: () => void };

/** A page with a video. Only the close control ends it, not the system's back key. */
export function VideoModal({ videoWebviewUrl, onClose }: VideoModalProps) {
  return (
    <DialogWindow holdsPage animationType="fade" onRequestClose={() => {}}>
      <DialogGround color={colors.backgroungGrayLighter5}>
        <View style={styles.controls}>
          <CloseControl {...setTestIdPlatform('bonus-close')} onPress={() => onClose()} />
        </View>
        <View style={styles.box}>
          <AppWebView
            uri={videoWebviewUrl}
            renderLoading={VideoSpinner}
            settings={{
              scalesPageToFit: false,
              scrollEnabled: false,
              automaticallyAdjustContentInsets: false,
              allowsFullscreenVideo: true,
            }}
          />
        </View>
      </DialogGround>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  controls: { width: '97%', alignItems: 'flex-end', paddingVertical: 5 },
  box: { width: '97%', height: '97%', flexShrink: 1 },
});
