import { withinTime } from '@/core/helpers/withinTime';
import { type HostAnswer, hostRequest } from '@/shell/services/native/hostRequest';

/** Shorter than the login package waits for a logout, so that its next hand-over finds this one over. */
const PATIENCE = 4_000;

/** For questions that the host answers by itself: without a word from it the client goes on as after an error. */
export async function askHost(name: string, payload: object | string): Promise<HostAnswer> {
  let answer: HostAnswer = { ok: false, error: 'no answer' };
  const asking = hostRequest(name, payload).then((given) => {
    answer = given;
  });
  await withinTime(asking, PATIENCE);
  return answer;
}
