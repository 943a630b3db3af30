const Patterns = {
  /** Digits only; the empty text of a cleared field passes too. */
  INTEGER_REGEX: /^\d*$/,
};

export { Patterns as RegExp };
