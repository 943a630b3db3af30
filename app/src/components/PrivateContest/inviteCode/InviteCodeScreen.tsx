import type { StaticScreenProps } from '@react-navigation/native';
import { isRecord } from '@/core/helpers/parseRecord';
import { InviteCode } from './InviteCode';

/** `data`: what an invitation link has brought; a code of digits alone arrives as a number. */
export type InviteCodeParams = { data?: unknown } | undefined;

const codeOf = (data: unknown) => {
  const code = isRecord(data) ? data.invitecode : undefined;
  return typeof code === 'string' || typeof code === 'number' ? String(code) : '';
};

/** Opened by links, banners and the menu: for a contest of any match. */
export const InviteCodeScreen = ({ route }: StaticScreenProps<InviteCodeParams>) => (
  <InviteCode code={codeOf(route.params?.data)} />
);
