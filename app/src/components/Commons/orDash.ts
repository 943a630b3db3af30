/** For a column that needs something: "-" stands for what the service has left out. */
export const orDash = <Value>(value: Value | undefined, format: (value: Value) => string = String) =>
  value === undefined ? '-' : format(value);
