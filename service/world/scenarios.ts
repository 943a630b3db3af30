/** What is different from the usual world; named when the service starts. */
export type Scenario = {
  /** Nobody has an account yet. */
  hasOnlyNewUsers?: true;
  /** No money in any account, nor a gift for new ones. */
  isEverybodyPoor?: true;
  hasLiveFinal?: true;
  /** Every third request fails, before, while or after it's handled, and every fourth takes long. */
  isNetworkFailing?: true;
  /** Squads of 60, and one match with 5,000 contests. */
  isCrowded?: true;
};

export const scenarios = {
  usual: {},
  'new-user': { hasOnlyNewUsers: true },
  'poor-user': { isEverybodyPoor: true },
  'live-final': { hasLiveFinal: true },
  'failing-network': { isNetworkFailing: true },
  crowded: { isCrowded: true },
} satisfies Record<string, Scenario>;

export type ScenarioName = keyof typeof scenarios;
export const isScenario = (name: string): name is ScenarioName => Object.hasOwn(scenarios, name);
