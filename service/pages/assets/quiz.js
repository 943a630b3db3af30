/** One question after the other; each is answered once. */
(() => {
  const LOOK_AT_ANSWER = 1100;
  const questions = [...document.querySelectorAll('.quiz')];
  const result = document.querySelector('#result');
  let known = 0;

  const finish = () => {
    result.querySelector('strong').textContent = `${known} of ${questions.length}`;
    result.querySelector('span').textContent =
      known === questions.length ? 'Nobody can do better!' : 'Now you know them all.';
    result.hidden = false;
  };

  // Shows the first question and hands the rest to the next call, so the list shrinks by one each
  // time. An empty list ends the quiz, and a page without questions goes straight to the result.
  const ask = ([question, ...others]) => {
    if (!question) return finish();
    question.hidden = false;
    const answers = [...question.querySelectorAll('button')];
    const take = ({ currentTarget }) => {
      page.say('');
      const isRight = 'right' in currentTarget.dataset;
      if (isRight) known++;
      else currentTarget.classList.add('wrong');
      // All buttons are disabled at the first press, so a question cannot add to `known` twice.
      // The right answer turns green even when another was pressed.
      for (const answer of answers) {
        answer.disabled = true;
        answer.classList.toggle('right', 'right' in answer.dataset);
      }
      // The pause leaves the marked answer in view before the next question replaces it.
      setTimeout(() => {
        question.hidden = true;
        ask(others);
      }, LOOK_AT_ANSWER);
    };
    for (const answer of answers) answer.addEventListener('click', take);
  };

  document
    .querySelector('[data-send="31"]')
    .addEventListener('click', () => page.say('Choose an answer: the right one turns green.'));
  ask(questions);
  page.whenHosted(() => page.send(1));
})();
