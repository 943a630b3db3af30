/** One line of the table. Without an aim it only informs. */
export type Figure = {
  figure: string;
  value: string;
  floor?: string;
  ratio?: number;
  aim?: string;
  isOk?: boolean;
};

/** The last line of a program's output is what it has measured. */
export const report = (figures: Figure[]) => console.log(JSON.stringify(figures));

export const median = (values: readonly number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

export const percent = (value: number) => `${value.toFixed(1)} %`;
export const ms = (value: number) => `${Math.round(value)} ms`;
