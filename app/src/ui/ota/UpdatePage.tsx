/*
 * Shows the running version and, below it, what the state of the update allows: a progress bar, a
 * button to check, a button to restart, or nothing. All of it is derived from the sync status, the
 * progress and the config in the store, and the page keeps no state of its own. A press on check
 * calls the same `startSync` as Launcher, under another source name. Launcher holds back its
 * dialog on the route 'UpdatePage', so the restart is offered by the button here.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { DeviceInfo } from '@/shell/services/device/DeviceInfo';
import { Buttons } from '@/ui/buttons/Buttons';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { Title } from '@/ui/text/Title';
import { base, widthToDp } from '@/ui/theme/DesignTokens';
import { OtaProgressBar } from './OtaProgressBar';
import { getCodePushConfigs, getDownloadProgress, getOtaSyncStatus } from './otaSelectors';
import { ShortLogo } from './ShortLogo';
import { restartIntoUpdate, startSync } from './startSync';
import { downloadText, showsStatusLine, statusText, updatePagePart } from './updateTexts';

const ids = TestIds.OTA;
/**
 * `as const` keeps the literal types, which would widen to string when the object is spread into
 * the buttons.
 */
const button = { btnType: 'primary', btnSize: 'large', btnStyle: 'rounded', fontWeight: 'bold' } as const;

/** Which version runs, and a way to a newer one. */
export function UpdatePage() {
  const dispatch = useAppDispatch();
  const status = useAppSelector(getOtaSyncStatus);
  const progress = useAppSelector(getDownloadProgress);
  const config = useAppSelector(getCodePushConfigs);
  // Without a config the texts are undefined, but reading them doesn't throw.
  const messages = config?.messages ?? {};
  const text = statusText(status, messages);
  // One value picks the lower part, so two of them can't show together; null leaves it empty.
  const part = updatePagePart(status);
  const { appVersion, bundleVersion } = DeviceInfo.getInfo();
  const version = `Version: ${appVersion} (Build  ${bundleVersion})`;
  // The space keeps the line's height, so the logo and version don't jump. At CHECKING_FOR_UPDATE,
  // for example, the line is blank and the text stands at the progress bar instead.
  const line = showsStatusLine(status) ? text : ' ';

  return (
    <View style={styles.page}>
      <View style={styles.facts}>
        <View {...setTestIdPlatform(ids.vpxLogo)}>
          <ShortLogo size={widthToDp(16.66)} />
        </View>
        <Title
          {...setTestIdPlatform(ids.versionText, version)}
          title={version}
          textType="title12"
          color={base.dark450}
        />
        <Title
          {...setTestIdPlatform(ids.updateStatusText, line)}
          title={line}
          textType="title16"
          color={base.dark200}
          styleProps={styles.status}
        />
      </View>
      <View style={styles.actions}>
        {part === 'busy' || part === 'downloading' ? (
          <OtaProgressBar
            indeterminate={part === 'busy'}
            progress={progress}
            statusText={part === 'busy' ? text : downloadText(progress, messages)}
          />
        ) : null}
        {part === 'check' ? (
          <Buttons
            {...button}
            {...setTestIdPlatform(ids.updateBtn, messages.checkUpdateCTA)}
            title={messages.checkUpdateCTA}
            onPress={() => startSync(config, 'UpdatePage', dispatch)}
          />
        ) : null}
        {part === 'restart' ? (
          <Buttons
            {...button}
            {...setTestIdPlatform(ids.restartBtn, messages.updateCTA)}
            title={messages.updateCTA}
            onPress={restartIntoUpdate}
          />
        ) : null}
      </View>
    </View>
  );
}

/**
 * `actions` has a fixed height, so `facts` keeps its room whether a bar, a button or nothing is
 * below.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: 24, backgroundColor: base.light0 },
  facts: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  status: { textAlign: 'center' },
  actions: { height: widthToDp(12.22), alignItems: 'center', justifyContent: 'flex-end' },
});
