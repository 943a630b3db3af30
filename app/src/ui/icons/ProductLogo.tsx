import { Logo } from '@kestrinauth/art/Logo';
import Svg from 'react-native-svg';
import { colors } from '@/ui/theme/LegacyTheme';
import { ProductMark } from './ProductMark';

/** `isShort`: the flame alone, where there is no room for the name. */
export const ProductLogo = ({ isShort = false }: { isShort?: boolean }) =>
  isShort ? (
    <Svg width={21} height={29} viewBox="0 0 18 25" style={{ marginLeft: 10 }}>
      <ProductMark color={colors.textWhite} />
    </Svg>
  ) : (
    <Logo width={122} height={30} />
  );
