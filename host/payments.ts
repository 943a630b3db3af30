import type { Answer } from './SimulatedHost';
import { serviceUrl } from './serviceUrl';

type Wish = { amount?: number | string; outcome?: 'declined' | 'lost'; attempt?: string };

/** The money may have gone through: the same attempt is paid once. */
const UNCLEAR = 'Your connection broke off. Try again: nothing is done twice.';

function parsed(paymentData: string | null): Wish {
  try {
    return JSON.parse(paymentData ?? '') ?? {};
  } catch {
    return {};
  }
}

const failed = (message: string): Answer => ({ ok: [false, '', message, '{}'] });

/**
 * The payment app pays what it's asked for into the account, and knows whether it's the first deposit. The data of
 * a payment can ask for another `outcome`: declined by the bank, or never heard of again.
 */
export async function pay(paymentData: string | null): Promise<Answer> {
  const { amount = 100, outcome, attempt } = parsed(paymentData);
  if (outcome === 'lost') return 'silence';
  if (outcome === 'declined') return failed('Your bank has declined the payment');
  try {
    const reply = await fetch(`${serviceUrl()}/pages/do/deposit`, {
      method: 'POST',
      credentials: 'include',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ amount: `${amount}`, attempt }),
    });
    const { say, send } = await reply.json();
    if (!reply.ok) return failed(say);
    return { ok: [true, `order-${Date.now()}`, say, JSON.stringify(send[0].data)] };
  } catch {
    return failed(UNCLEAR);
  }
}
