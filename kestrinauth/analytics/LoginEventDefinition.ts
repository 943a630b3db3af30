export type LoginEventParams = Record<string, unknown>;

/** One analytics event, as the host's client reads it. */
export type LoginEventDefinition = {
  label: string;
  journey: string;
  sendable(): boolean;
  parentTag(): string;
  enrich(reader: unknown, params: LoginEventParams): Record<string, unknown>;
};
