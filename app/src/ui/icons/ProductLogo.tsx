import { Logo } from '@kestrinauth/art/Logo';

type ProductLogoProps = { width?: number; height?: number; color?: string };

export const ProductLogo = ({ width = 122, height = 30, color }: ProductLogoProps) => (
  <Logo width={width} height={height} color={color} />
);
