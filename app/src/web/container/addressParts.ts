import { isTrustedPage } from '@/ui/web/trustedPage';

/** Pages with steps of their own: they are told of the back key and decide themselves. */
const DECIDING = ['addcash', 'baf', 'kyc'];

export const hasPart = (address: string, part: string) => address.split('/').includes(part);

export const decidesOnBack = (address: string) =>
  isTrustedPage(address) && DECIDING.some((part) => hasPart(address, part));
