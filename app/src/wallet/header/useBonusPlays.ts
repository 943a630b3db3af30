/*
 * Turns the socket messages about released bonuses into a queue of animations. A message joins the
 * line and is played at once if it is alone there; when its play ends it leaves the line and the
 * next one starts.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Ws } from '@/core/constants/Ws';
import { roundToTwoDecimal } from '@/core/helpers/money';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { motion } from '@/ui/common/motion';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';

type Message = Parameters<Parameters<typeof useSocketMessage>[1]>[0];
type BonusPlays = { onStart: () => void; onComplete: () => void };

const steady = {
  toValue: 1,
  easing: Easing.linear,
  ...motion,
};

/** One play for each released bonus, one after the other; both progress values run from 0 to 1. */
export function useBonusPlays({ onStart, onComplete }: BonusPlays) {
  const [amount, setAmount] = useState(0);
  const [rays] = useState(() => new Animated.Value(0));
  const [wallet] = useState(() => new Animated.Value(0));
  // The message being played stays at index 0 until its end, so a length of 1 after a push means
  // that nothing was running.
  const waiting = useRef<Message[]>([]);

  const play = (message: Message) => {
    setAmount(roundToTwoDecimal(Number(message.bonusReleased) || 0));
    rays.setValue(0);
    wallet.setValue(0);
    Taxonomy.queue(TaxonomyEvents.BONUS.T_BONUS_ANIMATION_SHOWN, message);
    onStart();
    // The end comes after 6000 ms, set by the wallet with 2000 of delay and 4000 of run; the rays
    // are done at 4550.
    Animated.parallel([
      Animated.timing(rays, { ...steady, duration: 4550 }),
      Animated.timing(wallet, { ...steady, duration: 4000, delay: 2000 }),
    ]).start(({ finished }) => {
      // Stopping the values at unmount ends the run with finished false, so neither onComplete nor
      // a next play follows.
      if (!finished) return;
      onComplete();
      waiting.current.shift();
      const next = waiting.current[0];
      if (next) play(next);
    });
  };

  useSocketMessage(Ws.EVENTS.BONUS_RELEASE, (message) => {
    waiting.current.push(message);
    if (waiting.current.length === 1) play(message);
  });

  useEffect(
    () => () => {
      rays.stopAnimation();
      wallet.stopAnimation();
    },
    [rays, wallet],
  );

  return { amount, rays, wallet };
}
