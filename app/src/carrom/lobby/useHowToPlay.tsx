/*
 * Returns a function that opens a web dialog on the configured how-to-play page, with a "Show
 * Tutorial" button as native content in it. The dialog goes through the modal queue at high
 * priority, and a press on its button calls the callback that the caller passed in.
 */
import { View } from 'react-native';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { useAppDispatch, useAppStore } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { Buttons } from '../look/Buttons';

const { base } = CarromDesignTokens;

const styles = {
  place: { alignItems: 'center', paddingVertical: 12 },
  button: { backgroundColor: base.secondary390, borderColor: base.secondary390 },
} as const;

/** Shows the rules of the game, with the way into the tutorial under them. */
export function useHowToPlay(startTutorial: () => void) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  return () => {
    // Read at the press and not while rendering, so a configuration that has arrived since then
    // counts. Each optional step and the fallback object keep a configuration that hasn't loaded
    // from throwing.
    const { carromHowToPlayURL: url = '' } =
      getState().root.configData.carromZkData?.appConfig_v2?.urls ?? {};
    const children = (
      <View style={styles.place}>
        <Buttons
          {...setTestIdPlatform(TestIds.Carrom.playNow, 'tutorialFromHowToPlay')}
          title="Show Tutorial"
          btnSize="medium"
          btnStyle="rounded"
          fontWeight="medium"
          onPress={startTutorial}
          styleProps={styles.button}
        />
      </View>
    );
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.WebViewDialog,
        priority: ModalPriority.HIGH,
        viewProps: { url, showChildren: true, children },
      }),
    );
  };
}
