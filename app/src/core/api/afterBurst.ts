const BURST = 400;

/**
 * Fingers are quick: a reply that changes the screen waits so long, for the rest of a burst of presses to fall on the
 * button, and not on what follows.
 */
export async function afterBurst<Reply>(reply: Promise<Reply>): Promise<Reply> {
  await new Promise((resolve) => setTimeout(resolve, BURST));
  return reply;
}
