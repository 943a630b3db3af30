import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, type Text } from 'react-native';
import { CardText, type CardTextProps } from './CardText';

/** A browser cuts a line and never shrinks its letters. */
export function FittedText({ style, ...others }: CardTextProps) {
  const text = useRef<Text>(null);
  const [scale, setScale] = useState(1);
  const fit = () => {
    // In the browser a text's ref is its element. A layout may be told after that has gone.
    const line = text.current as unknown as HTMLElement | null;
    if (!line) return;
    const { clientWidth, scrollWidth } = line;
    // Both are rounded: a pixel more is still a line that fits.
    setScale(scrollWidth - clientWidth > 1 ? clientWidth / scrollWidth : 1);
  };
  useLayoutEffect(fit);
  return (
    <CardText
      {...others}
      ref={text}
      lines={1}
      onLayout={fit}
      style={[style, styles.whole, { transform: [{ scale }] }]}
    />
  );
}

const styles = StyleSheet.create({ whole: { overflow: 'visible', transformOrigin: 'left' } });
