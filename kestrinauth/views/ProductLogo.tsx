import { Image } from 'expo-image';
import { useState } from 'react';
import { Logo } from '../art/Logo';

type Props = { uri: string | null | undefined; width: number; height: number };

/** The configured logo in a box of fixed size; the drawn one where there is none or it doesn't load. */
export function ProductLogo({ uri, width, height }: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  if (!uri || hasFailed) return <Logo width={width} height={height} />;
  return (
    <Image
      source={{ uri }}
      style={{ width, height }}
      contentFit="contain"
      contentPosition="left center"
      onError={() => setHasFailed(true)}
    />
  );
}
