import { Logo } from '@kestrinauth/art/Logo';

export const ProductLogo = () => <Logo width={122} height={30} />;
