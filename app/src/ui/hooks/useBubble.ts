import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Config } from '@/core/constants/Config';
import { showInTurn } from '@/ui/toast/bubbles';
import { PageInFront } from './PageInFront';

/** In ms: how long it is up, and what has to lie before it without anything over the screen. */
type Times = { stay?: number; calm?: number };

/**
 * True while a bubble is up: in its turn, on the screen and the page in front, and once for as long as its place is there.
 * `onSeen` when its time is over or the user has gone on.
 */
export function useBubble(isWanted: boolean, onSeen: () => void, { stay, calm }: Times = {}): boolean {
  const [isUp, setUp] = useState(false);
  const hasCome = useRef(false);
  const isPageInFront = use(PageInFront);
  const isInFront = useIsFocused() && isPageInFront;
  const onGone = useEffectEvent(() => {
    setUp(false);
    onSeen();
  });

  useEffect(() => {
    if (!isWanted || !isInFront || hasCome.current) return;
    return showInTurn({
      calm,
      stay: stay ?? Config.TOOLTIP_TIMEOUT,
      onCome() {
        hasCome.current = true;
        setUp(true);
      },
      onGone: () => onGone(),
    });
  }, [isWanted, isInFront, stay, calm]);

  return isUp;
}
