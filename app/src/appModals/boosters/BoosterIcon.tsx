import { View } from 'react-native';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIds';

type Props = {
  uri: string | undefined;
  id: string;
  size: number;
  gap: { marginLeft: number; marginRight: number };
};

/** Takes its room without a picture, too, so that the name beside it stays clear of the strip. */
export const BoosterIcon = ({ uri, id, size, gap }: Props) => {
  const place = { width: size, height: size, ...gap };
  return uri ? (
    <Picture {...setTestIdPlatform(id)} uri={uri} contentFit="contain" style={place} />
  ) : (
    <View {...setTestIdPlatform(id)} style={place} />
  );
};
