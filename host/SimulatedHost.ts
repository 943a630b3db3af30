type Reply = (...values: unknown[]) => void;

/** What the host says to one request: the success values, an error, or nothing at all. */
export type Answer = { ok: unknown[] } | { fail: unknown } | 'silence';
type AnswerFunction = (payload: string | null) => Answer | Promise<Answer>;
export type Answers = Record<string, Answer | AnswerFunction>;

type Script = { answers?: Answers; delays?: Record<string, number> };
type Handler = (eventText: string) => void;

declare global {
  // What a test or a developer wants the host to do otherwise; may be set before the page's own scripts run.
  var hostScript: Script | undefined;
  var simulatedHost: SimulatedHost | undefined;
}

/**
 * The host app that surrounds the client on a phone, played in a browser. It answers like a phone whose user
 * agrees to everything. A test, or a developer on the console, changes that:
 *
 *     simulatedHost.refuse('PERMISSION')                        the user says no
 *     simulatedHost.delay('GET_LAT_LONG', 5000)                 the answer takes its time
 *     simulatedHost.answer('GET_LAT_LONG', { ok: ['{broken'] }) any other answer, or 'silence'
 *     simulatedHost.deliver('TQ_LOGOUT', true)                  an event of the host
 *     simulatedHost.answer('launchCarrom', { ok: [403] })       the carrom game ends at once with this code
 *     simulatedHost.refuse('setLaunchData', 404)                it fails while it loads
 */
export class SimulatedHost {
  readonly requests: { name: string; payload: string | null }[] = [];
  private readonly handlers = new Map<string, Set<Handler>>();
  private readonly script: Required<Script>;

  constructor(private readonly usual: Answers) {
    this.script = {
      answers: { ...globalThis.hostScript?.answers },
      delays: { ...globalThis.hostScript?.delays },
    };
  }

  answer(name: string, answer: Answer | AnswerFunction) {
    this.script.answers[name] = answer;
  }

  refuse(name: string, error: unknown = 'refused') {
    this.answer(name, { fail: error });
  }

  delay(name: string, milliseconds: number) {
    this.script.delays[name] = milliseconds;
  }

  /** Sends an event of the general channel; a payload crosses the bridge as JSON text. */
  deliver(key: string, payload: unknown) {
    this.deliverText('NativeToJSHandler', JSON.stringify({ key, payload: JSON.stringify(payload) }));
  }

  deliverText(channel: string, eventText: string) {
    for (const handler of this.handlers.get(channel) ?? []) handler(eventText);
  }

  subscribe(channel: string, handler: Handler): () => void {
    const handlers = this.handlers.get(channel) ?? new Set();
    this.handlers.set(channel, handlers.add(handler));
    return () => handlers.delete(handler);
  }

  async request(name: string, payload: string | null, onSuccess?: Reply | null, onError?: Reply | null) {
    this.requests.push({ name, payload });
    const known = this.script.answers[name] ?? this.usual[name] ?? { ok: [] };
    const answer = typeof known === 'function' ? await this.answerOf(known, payload) : known;
    const wait = this.script.delays[name] ?? 0;
    if (wait) await new Promise((resolve) => setTimeout(resolve, wait));
    if (answer === 'silence') return;
    if ('ok' in answer) onSuccess?.(...answer.ok);
    else onError?.(answer.fail);
  }

  /** Some answers ask the service, whose line may break: a phone's host refuses then. */
  private async answerOf(ask: AnswerFunction, payload: string | null): Promise<Answer> {
    try {
      return await ask(payload);
    } catch (error) {
      return { fail: String(error) };
    }
  }
}
