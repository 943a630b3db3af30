import { useEffect, useState } from 'react';
import { handleAction } from '@/components/Commons/zoneTemplates/handleAction';
import { markNotifierTrackingEventSent } from '@/core/actions/notifierActions';
import { Notifier } from '@/core/constants/Notifier';
import { platformName } from '@/core/platformName';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectZone } from '@/core/store/selectors/notifier';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { AppWebView } from '@/ui/web/AppWebView';
import { PageCard } from '@/ui/web/PageCard';
import { answerPageEvent, type PageEvent } from '@/ui/web/pageBridge';
import { isTrustedPage } from '@/ui/web/trustedPage';
import { usePageIsMissing } from '@/ui/web/usePageIsMissing';
import { overlayScript } from './overlayPage';

const ZONE_TYPE = 'VPX_EDO';
const closeTestIds = () => setTestIdPlatform(TestIds.EdsZone.closeOverlay, TestIds.EdsZone.closeOverlay);

type Props = { modalVisible?: boolean; onClose: () => void };

/** The page that the service pushes over the client. */
export function RootModal({ modalVisible, onClose }: Props) {
  const dispatch = useAppDispatch();
  const pushed = useAppSelector((state) => selectZone(state, 'eventDrivenOverlayZone'));
  // A blank page over the client could have no way out.
  const entry = pushed?.html.trim() ? pushed : undefined;
  const page = useAppSelector(({ root }) => root.configData.zkData?.apiUrls?.overlayWebviewPage);

  const { isMissing, ...loading } = usePageIsMissing();
  const [isAbroad, setIsAbroad] = useState(false);

  useEffect(() => {
    // Nothing was sent, or the store was reset under the queue.
    if (!entry) onClose();
    if (!entry || entry.shownEvent) return;
    const zoneId = Notifier[platformName()].eventDrivenOverlayZone;
    Taxonomy.queue(TaxonomyEvents.GENERIC.EDS_SHOWN, { ...entry, zoneId });
    dispatch(markNotifierTrackingEventSent(zoneId, platformName()));
  }, [entry]);

  if (!entry) return null;
  const triggerCTA = ({ args: [action, landingPageURL] }: PageEvent) => {
    onClose();
    handleAction(String(action), entry, landingPageURL as string | undefined, ZONE_TYPE);
  };
  const isCloseHidden = entry.overlayParams?.some(
    ({ name, value }) => name === 'CloseButton' && value === 'false',
  );
  // The overlay's page draws its own way out, as long as it is there.
  const hasWayOut = !!page && !isMissing && !isAbroad;
  return (
    <PageCard
      visible={modalVisible}
      onClose={onClose}
      hasClose={!isCloseHidden || !hasWayOut}
      closeTestIds={closeTestIds()}
      styleOnIOS={{ height: '85%', marginTop: 30, marginBottom: 'auto' }}
    >
      <AppWebView
        uri={page}
        script={overlayScript(entry.html)}
        onMessage={(message) => answerPageEvent(message, { triggerCTA })}
        onNavigation={({ url }) => setIsAbroad(!!url && !isTrustedPage(url))}
        {...loading}
        settings={{ scalesPageToFit: true, automaticallyAdjustContentInsets: false }}
      />
    </PageCard>
  );
}
