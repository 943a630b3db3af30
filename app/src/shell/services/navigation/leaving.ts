/** Asks the user whether to give up what they have on a screen, and calls one of the two. */
type Question = (leave: () => void, stay: () => void) => void;

const questions: Question[] = [];

/** From now on whatever leads away from all screens asks first; gives the end of it. */
export function askBeforeLeaving(question: Question) {
  questions.push(question);
  return () => void questions.splice(questions.indexOf(question), 1);
}

/** For what a page or a link leads to, with all screens closed. */
export function leaveScreens(leave: () => void, stay = () => {}) {
  const question = questions.at(-1);
  if (question) question(leave, stay);
  else leave();
}
