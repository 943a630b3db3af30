import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { useReply } from '@/ui/hooks/useReply';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';

/**
 * Coins come, go and end while another screen is in front or the phone sleeps: the reply is asked for again when the
 * user or the line is back, and the known one stands until then. `onFirst` is called with the first answer.
 */
export function useLatestReply<Answer>(ask: () => Promise<Answer>, onFirst?: (answer: Answer) => void) {
  const isFocused = useIsFocused();
  const { reply, failure, retry } = useReply(ask, (answer) => {
    if (!known) onFirst?.(answer);
  });
  const [known, setKnown] = useState(reply);
  if (reply && reply !== known) setKnown(reply);

  const refresh = useEffectEvent(() => {
    if (known) retry();
  });
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused]);
  useSocketMessage(RECONNECTED, () => {
    if (known) retry();
  });
  return { reply: known, failure: known ? undefined : failure, retry };
}
