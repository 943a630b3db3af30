/*
 * Turns the tooltip payload of the store into what can be drawn: it measures the icon, springs the
 * scale to 1, and dispatches hideTooltip after a time or on a change of route. A run of the main
 * effect belongs to one payload, and its cleanup disowns late answers. The payload effect writes
 * `last`, which the route effect reads.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { hideTooltip } from '@/core/actions/headerTooltipActions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { TooltipPayload } from '@/core/store/slices/headerTooltip';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { motion } from '@/ui/common/motion';
import { raiseBubble } from '@/ui/toast/bubbles';

export const CHALLENGER = 'challenger';
const STAY = 5000;

type Place = { payload: TooltipPayload; left: number };

/** The tooltip asked for, where its icon stands, and how far it has grown; it hides when its time is over. */
export function useHeaderTooltip() {
  const payload = useAppSelector(({ headerTooltip }) => headerTooltip.tooltipPayload);
  const [place, setPlace] = useState<Place | null>(null);
  const [scale] = useState(() => new Animated.Value(0));
  const last = useRef(payload);
  const dispatch = useAppDispatch();

  // At once: others may be waiting for their turn.
  useLayoutEffect(() => {
    if (payload.visible && payload.iconRef) return raiseBubble();
  }, [payload]);

  useEffect(() => {
    const before = last.current;
    last.current = payload;
    // The callback comes from the payload that was shown, not from the one that hides it. A
    // visible payload that replaces another visible one calls nothing.
    if (before.visible && !payload.visible) before.onHideCallback?.();
    const { visible, iconRef, module, tooltip } = payload;
    if (!visible || !iconRef) return;

    let isAsked = true;
    iconRef.measureInWindow((left) => {
      // The position arrives later, when another payload may already be up.
      if (isAsked) setPlace({ payload, left });
    });
    Animated.spring(scale, {
      toValue: 1,
      friction: 7,
      ...motion,
    }).start(({ finished }) => {
      if (finished && isAsked && module === CHALLENGER) {
        Taxonomy.queue(TaxonomyEvents.CHALLENGER.T_TOOLTIP_LOAD);
      }
    });
    const timer = setTimeout(() => dispatch(hideTooltip()), tooltip.closeDuration ?? STAY);
    return () => {
      isAsked = false;
      clearTimeout(timer);
    };
  }, [payload, dispatch, scale]);

  // The next screen has a header of its own, and not always the icon.
  const route = useAppSelector(({ root }) => root.nav.currentRoute);
  const shownOn = useRef(route);
  useEffect(() => {
    // The first run after mounting finds the same route and hides nothing.
    if (shownOn.current === route) return;
    shownOn.current = route;
    if (last.current.visible) dispatch(hideTooltip());
  }, [route, dispatch]);

  // A place measured for an earlier payload doesn't count: left is 0 until the new icon has been
  // measured.
  return { payload, scale, left: place?.payload === payload ? place.left : 0 };
}
