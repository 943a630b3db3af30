import type { FastifyReply, FastifyRequest } from 'fastify';

const SESSION_SECONDS = 30 * 24 * 3600;

export const sessionId = ({ headers }: FastifyRequest) =>
  /(?:^|;\s*)SSID=([^;]*)/.exec(headers.cookie ?? '')?.[1] ?? '';

/** The session is the first cookie; the client cuts at commas, so no date may stand in it. */
export function setSession(reply: FastifyReply, ssid: string) {
  const cookie = `SSID=${ssid}; Path=/; Max-Age=${ssid ? SESSION_SECONDS : 0}; SameSite=Lax`;
  reply.header('set-cookie', cookie);
  // A page cannot read the real header.
  reply.header('x-dev-set-cookie', cookie);
}
