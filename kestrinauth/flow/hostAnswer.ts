/** The host's callback as a promise. A host that stays silent for too long counts as 'silence'. */
export function hostAnswer<T>(
  ask: (answer: (value: T) => void) => void,
  patience: number,
): Promise<T | 'silence'> {
  return new Promise((resolve) => {
    const timer = setTimeout(() => resolve('silence'), patience);
    ask((value) => {
      clearTimeout(timer);
      resolve(value);
    });
  });
}
