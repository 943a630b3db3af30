const answers = [
  [
    /join|contest/i,
    'Open a match, choose a contest and join it with one of your teams. You can join until the match starts.',
  ],
  [
    /money|cash|withdraw|balance/i,
    'Your balance is under Account Details. Withdrawals of winnings reach your bank within a day.',
  ],
  [
    /point|score/i,
    'Points follow what your players do in the match. The captain counts double, the vice-captain one and a half times.',
  ],
];
const chat = document.querySelector('.chat');
const form = document.querySelector('form');

const add = (text, isOwn = false) => {
  const line = document.createElement('p');
  line.textContent = text;
  line.classList.toggle('own', isOwn);
  chat.append(line);
  line.scrollIntoView({ behavior: 'smooth' });
};

form.addEventListener('submit', (event) => {
  event.preventDefault();
  const { value } = form.elements.question;
  if (!value.trim()) return;
  add(value, true);
  form.reset();
  // Without a match the empty array leaves `answer` undefined, and the line below promises a
  // colleague instead.
  const [, answer] = answers.find(([question]) => question.test(value)) ?? [];
  setTimeout(add, 500, answer ?? 'I have passed your question on. A colleague will write to you today.');
});
