/** What a phone keeps of a walk. */
export class PhoneRecord {
  /** Whatever the app threw, and what React Native would have refused. */
  readonly errors: string[] = [];
  /** The app's console. */
  readonly logs: { text: string; level: number }[] = [];
  /** Every request, as in `POST https://…`. */
  readonly requests: string[] = [];
  /** Replies of 400 and above. */
  readonly refusals: string[] = [];
  /** What the app asked of the phone: `share`, `toast`, `openURL` and the like, with what was given to it. */
  readonly calls: { name: string; value: unknown }[] = [];
  /** Native modules that the app asked for and this phone doesn't have. */
  readonly missing = new Set<string>();

  /** A native method that only writes down that it was called, and with what. */
  noted =
    <Answer = undefined>(name: string, answer?: Answer) =>
    (value?: unknown) => {
      this.calls.push({ name, value });
      return answer as Answer;
    };
}
