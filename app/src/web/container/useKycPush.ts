import { useEffect, useEffectEvent, useRef } from 'react';
import { markNotifierTrackingEventSent } from '@/core/actions/notifierActions';
import { Notifier } from '@/core/constants/Notifier';
import { createZoneData } from '@/core/helpers/PexoWebViewHelper';
import { platformName } from '@/core/platformName';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectZone } from '@/core/store/selectors/notifier';
import { pageAnswer, TELL } from '@/ui/web/pageBridge';

/** Tells the open page at once when the service has news about the user's documents; each once. */
export function useKycPush(post: (text: string) => void) {
  const { dispatch, getState } = useAppStore();
  const zone = useAppSelector((state) => selectZone(state, 'kycVerification'));
  const content = JSON.stringify(zone);
  const known = useRef(content);

  const tell = useEffectEvent(() => {
    if (!zone || zone.shownEvent) return;
    post(pageAnswer(TELL.ZONE_DATA, createZoneData(getState().notifier.zones)));
    dispatch(markNotifierTrackingEventSent(Notifier[platformName()].kycVerification, platformName()));
  });
  useEffect(() => {
    if (known.current === content) return;
    known.current = content;
    tell();
  }, [content]);
}
