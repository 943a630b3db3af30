type AbRule = { func: string; params?: Record<string, unknown> };
export type AbRules = Record<string, AbRule | undefined>;
type AbInputs = { userParams: Record<string, unknown>; hmsData: unknown };

type Evaluator = (params: Record<string, unknown>, inputs: AbInputs) => unknown;

const attributesOf = (hmsData: unknown): Record<string, unknown> => {
  const record = hmsData as { attributes?: Record<string, unknown> } | null | undefined;
  return record?.attributes ?? {};
};

/**
 * What a configured rule may name. A rule carries an evaluator's name and its parameters, never code.
 *  - constant `{value}`: the same for everybody
 *  - userBucket `{buckets: [...]}`: users spread evenly over the values by their id
 *  - attribute `{name, values, otherwise}`: chosen by one of the user's feature attributes
 */
const evaluators: Record<string, Evaluator> = {
  constant: ({ value }) => value,
  userBucket: ({ buckets }, { userParams }) => {
    const values = buckets as unknown[];
    return values[Number(userParams.userId) % values.length];
  },
  attribute: ({ name, values, otherwise }, { hmsData }) => {
    const value = attributesOf(hmsData)[String(name)];
    return (values as Record<string, unknown>)[String(value)] ?? otherwise;
  },
};

export const evaluatorOf = (name: string) => (Object.hasOwn(evaluators, name) ? evaluators[name] : undefined);
