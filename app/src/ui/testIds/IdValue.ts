export type IdValue = string | number;
