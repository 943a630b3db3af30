import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { useEffect, useRef, useState } from 'react';
import { markNotifierTrackingEventSent } from '@/core/actions/notifierActions';
import { AsyncKeys } from '@/core/constants/AsyncKeys';
import { Notifier } from '@/core/constants/Notifier';
import { Screen } from '@/core/constants/Screen';
import { platformName } from '@/core/platformName';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectZone } from '@/core/store/selectors/notifier';

/** Only the moment counts at which the zone first has a value: the user must be on the match centre then. */
export function useKycPrompt(hasPage: boolean) {
  const dispatch = useAppDispatch();
  const zone = useAppSelector((state) => selectZone(state, 'kycVerification'));
  const isOnMatchCenter = useAppSelector(({ root }) => root.nav.currentRoute === Screen.MATCH_CENTER);
  const [isOpen, setIsOpen] = useState(false);

  const hadZone = useRef(!!zone);
  useEffect(() => {
    const isNew = !hadZone.current && !!zone;
    hadZone.current = !!zone;
    if (!isNew || !isOnMatchCenter || !hasPage || zone.shownEvent) return;
    const id = String(zone[0]?.id);
    let isGone = false;
    void keyValueStore.getItem(AsyncKeys.KYC_MODAL_SHOWN).then((shownId) => {
      if (isGone || shownId === id) return;
      setIsOpen(true);
      void keyValueStore.setItem(AsyncKeys.KYC_MODAL_SHOWN, id);
      dispatch(markNotifierTrackingEventSent(Notifier[platformName()].kycVerification, platformName()));
    });
    return () => {
      isGone = true;
    };
  }, [!!zone]);

  return { isOpen, close: () => setIsOpen(false) };
}
