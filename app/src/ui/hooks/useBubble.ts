import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Config } from '@/core/constants/Config';
import { showInTurn } from '@/ui/toast/bubbles';
import { PageInFront } from './PageInFront';

/** In ms: how long the bubble stays, and how long nothing may have covered the screen before it comes. */
type Times = { stay?: number; calm?: number };

/**
 * True while a bubble is up. It waits for its turn and for its screen and page to be in front, and comes once
 * for as long as they are mounted. `onSeen` is called when its time is over or the user has moved on.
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
