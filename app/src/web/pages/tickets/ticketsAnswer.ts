/*
 * Maps one message of the tickets page to a reaction: a text to post back, and whether to leave.
 * It neither posts nor navigates; TicketsPage does both.
 */
import { parseRecord } from '@/core/helpers/parseRecord';
import type { PageMessage } from '@/ui/web/AppWebViewProps';
import { ASK, pageAnswer, TELL } from '@/ui/web/pageBridge';
import { isTrustedPage } from '@/ui/web/trustedPage';

type Device = { deviceHeight: number; deviceWidth: number; userAgent?: string };
type Reaction = { answer?: string; isLeaving?: boolean };

/** The tickets page waits for a word on everything that it asks with a number. */
export function ticketsAnswer({ text, pageUrl }: PageMessage, device: Device): Reaction {
  const type = isTrustedPage(pageUrl) ? parseRecord(text)?.type : undefined;
  // A numeric string passes this check but matches no case below, since switch compares strictly,
  // and so ends in the default answer.
  if (type === undefined || Number.isNaN(Number(type))) return {};
  switch (type) {
    case ASK.GET_INIT_DATA:
      return { answer: pageAnswer(TELL.INIT_DATA, device) };
    case ASK.PAGE_BACK:
      return { answer: pageAnswer(TELL.NATIVE_HW_BACK_CLICKED, {}) };
    case ASK.CLOSE_PAGE:
      return { answer: pageAnswer(TELL.CLOSE_PAGE_ACK, {}), isLeaving: true };
    default:
      return { answer: 'null' };
  }
}
