import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LoopProps } from './LoopProps';

export function Loop({ frames, duration, delay, style, children }: LoopProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    // In the browser a view's ref is its element.
    const element = view.current as unknown as HTMLElement;
    const moving = frames.map(({ at, opacity = 1, translateX = 0 }) => ({
      offset: at,
      opacity,
      transform: `translateX(${translateX}px)`,
      easing: 'ease-in-out',
    }));
    const animation = element.animate(moving, {
      duration,
      delay,
      fill: 'backwards',
      iterations: Number.POSITIVE_INFINITY,
    });
    // Under another screen the view has no size, but its animation would still keep the browser drawing.
    const size = new ResizeObserver(() => (element.offsetWidth ? animation.play() : animation.pause()));
    size.observe(element);
    return () => {
      size.disconnect();
      animation.cancel();
    };
  }, [frames, duration, delay]);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
