import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Config } from '@/core/constants/Config';
import { showInTurn } from '@/ui/toast/bubbles';

/**
 * True while a bubble is up: in its turn, on the screen in front, and once for as long as its place is there.
 * `onSeen` when its time is over or the user has gone on.
 */
export function useBubble(isWanted: boolean, onSeen: () => void, calm = 0): boolean {
  const [isUp, setUp] = useState(false);
  const hasCome = useRef(false);
  const isInFront = useIsFocused();
  const onGone = useEffectEvent(() => {
    setUp(false);
    onSeen();
  });

  useEffect(() => {
    if (!isWanted || !isInFront || hasCome.current) return;
    return showInTurn({
      calm,
      stay: Config.TOOLTIP_TIMEOUT,
      onCome() {
        hasCome.current = true;
        setUp(true);
      },
      onGone: () => onGone(),
    });
  }, [isWanted, isInFront, calm]);

  return isUp;
}
