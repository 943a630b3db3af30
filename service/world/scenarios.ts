/** What is different from the usual world; named when the service starts. */
export type Scenario = {
  /** Nobody has an account yet. */
  hasOnlyNewUsers?: true;
  /** No money in any account, nor a gift for new ones. */
  isEverybodyPoor?: true;
  hasLiveFinal?: true;
  /** Every third request fails or takes long. */
  isNetworkFailing?: true;
};

export const scenarios = {
  usual: {},
  'new-user': { hasOnlyNewUsers: true },
  'poor-user': { isEverybodyPoor: true },
  'live-final': { hasLiveFinal: true },
  'failing-network': { isNetworkFailing: true },
} satisfies Record<string, Scenario>;

export type ScenarioName = keyof typeof scenarios;
export const isScenario = (name: string): name is ScenarioName => Object.hasOwn(scenarios, name);
