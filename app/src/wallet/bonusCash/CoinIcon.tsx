import { Image } from 'expo-image';

export const CoinIcon = ({ size = 14 }: { size?: number }) => (
  <Image source={require('@assets/images/bonus-cash.svg')} style={{ width: size, height: size }} />
);
