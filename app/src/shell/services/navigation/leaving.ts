/** Asks the user whether to give up what they have on a screen, and calls one of the two. */
type Question = (leave: () => void, stay: () => void) => void;

const questions: Question[] = [];

/** From now on `leaveScreens` asks this question first. Returns the way to take it back. */
export function askBeforeLeaving(question: Question) {
  questions.push(question);
  return () => void questions.splice(questions.indexOf(question), 1);
}

/**
 * For pages, links and promotional cards, which close all screens. Only what leaves through here asks the
 * user first.
 */
export function leaveScreens(leave: () => void, stay = () => {}) {
  const question = questions.at(-1);
  if (question) question(leave, stay);
  else leave();
}
