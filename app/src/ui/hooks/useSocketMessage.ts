import { useEffect, useEffectEvent } from 'react';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';

type Handler = Parameters<typeof WebSocketEventWrapper.addListener>[1];

/** Hands every push of a type to the screen for as long as it is mounted. */
export function useSocketMessage(type: string, handler: Handler, socket = WebSocketEventWrapper): void {
  const onMessage = useEffectEvent(handler);
  useEffect(() => {
    const listener: Handler = (message) => onMessage(message);
    socket.addListener(type, listener);
    return () => socket.removeListener(type, listener);
  }, [type, socket]);
}
