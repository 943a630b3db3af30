import { Image } from 'expo-image';
import { useState } from 'react';

/** As wide as the screen, and as high as the picture asks for once it is known. */
export function BenefitsPicture({ uri }: { uri: string }) {
  const [aspectRatio, setAspectRatio] = useState(1);
  return (
    <Image
      source={{ uri }}
      contentFit="contain"
      onLoad={({ source: { width, height } }) => {
        if (width && height) setAspectRatio(width / height);
      }}
      style={{ width: '100%', aspectRatio }}
    />
  );
}
