/*
 * Makes the pages whose words are mostly fixed: legal texts, help, offers, films and a quiz. The
 * exports are functions that return a Page, and rendering it is left to the caller, so nothing
 * here touches a request or a reply. What varies comes in as an argument: whether the app hides
 * cash, the visit for the invitation code, the world for the players of a match.
 */
import { referralCodeOf } from '../world/referrals';
import type { World } from '../world/World';
import { type Html, html } from './html';
import { type Page, rows, send, tell, type Visit } from './page';

/**
 * Returns a function and not a page, so what is made with it fits the table of open pages, which
 * calls its entries with one argument; these ignore it. Each argument after the title becomes a
 * paragraph of its own inside a single card.
 */
const text =
  (title: string, ...paragraphs: (string | Html)[]) =>
  (): Page => ({
    title,
    body: html`<div class="card">${paragraphs.map((paragraph) => html`<p>${paragraph}</p>`)}</div>`,
  });

export const terms = text(
  'Terms of Service',
  'You may play if you are 18 or older and live in a state where fantasy sports for money are allowed.',
  'One person has one account. Teams are final when the match starts. Contests that are called off are paid back in full.',
  'Prizes are shared by rank when the match has been reviewed, usually within the hour.',
  'Whoever plays with several accounts or with the help of programs loses their account.',
);
export const privacy = text(
  'Privacy Policy',
  'We keep what we need to run your account: your number, your name, your teams and your payments.',
  'Your location is only used to see whether games for money are allowed there.',
  'We sell nothing of this to anybody. Write to us and we delete your account and its data.',
);
export const legality = text(
  'Legality',
  'Fantasy sports are games of skill: who knows the players and the conditions wins more often.',
  'Some states do not allow games for money. There you can play the practice contests.',
);
export const privateTerms = text(
  'Private Contests',
  'The host sets the entry fee and the number of places, and invites with a code.',
  'A contest that does not fill up takes place all the same: each prize is smaller by the part of the places that stayed free.',
  'The host can earn a share of every fee.',
);
export const substitutes = text(
  'Substitutes',
  'Choose up to four substitutes. When one of your players is not in the starting line-up, the first substitute of the same role takes the place.',
  'A captain who does not start is followed by the vice-captain.',
);
export const carromHowToPlay = text(
  'How to play carrom',
  'Strike your coins into the pockets before the other player has done so with theirs.',
  'The queen counts when one of your coins follows her. A pocketed striker costs a coin.',
);

/**
 * Not in the table of open pages: it has a route of its own outside /pages/, which asks for no
 * session, as somebody who can't log in must be able to read it.
 */
export const forgottenPassword = text(
  'Forgot your password?',
  'You can log in without it: choose "Mobile" on the login page and enter the code that we send you.',
  'For a new password, write to support@zorvani.example from the e-mail address of your account.',
);

export const contact = (): Page => ({
  title: 'Contact Us',
  body: html`${rows([
    ['E-mail', 'support@zorvani.example'],
    ['Answer', 'within a day'],
  ])}${tell('closeWebView', 'Back', [], 'plain')}`,
});

/**
 * Pairs of question and answer, in the order in which they are shown. The const assertion keeps
 * them pairs for the compiler, so that help can take each apart without checking for a missing
 * half.
 */
const questions = [
  [
    'How do I join a contest?',
    'Open a match, make a team and choose a contest. You can join until the match starts.',
  ],
  ['When do I get my winnings?', 'As soon as the match has been reviewed, usually within the hour.'],
  [
    'What do I get for beating the expert?',
    'A multiple of your entry fee. Each win also takes ₹10 off a contest over several matches, such as "5 in a row".',
  ],
  ['Can I change my team?', 'Until the match starts, as often as you like.'],
  ['What if a match is called off?', 'All entry fees are paid back.'],
] as const;

export const help = (): Page => ({
  title: 'Questions and Answers',
  body: html`${questions.map(
    ([question, answer]) =>
      html`<details class="card"><summary>${question}</summary><p>${answer}</p></details>`,
  )}`,
});

/**
 * The links must match keys of the open pages. The route strips .html, so /pages/points.html finds
 * the key points; renaming a key there breaks the link here.
 */
export const helpCenter = (): Page => ({
  title: 'Help Center',
  body: html`<ul class="rows">
<li><a href="/pages/help.html">Questions and answers</a></li>
<li><a href="/pages/points.html">Fantasy Point System</a></li>
<li><a href="/pages/chat.html">Chat with us</a></li>
<li><a href="/pages/contact.html">Contact Us</a></li>
</ul>${tell('TQLogoClick', 'To the lobby', [], 'plain')}`,
});

export const chat = (): Page => ({
  title: 'Help and Support',
  script: 'chat',
  body: html`<div class="chat"><p>Hello! What can I do for you?</p></div>
<form><label>Your question<input name="question" autocomplete="off"></label><button>Send</button></form>
${tell('closeWebView', 'Close', [], 'plain')}`,
});

/** As the world's matches are scored. */
export const points = (): Page => ({
  title: 'Fantasy Point System',
  body: html`<p>The captain counts double, the vice-captain one and a half times.</p>
<h2>Cricket</h2>${rows([
    ['In the starting line-up', '+4'],
    ['Run', '+1'],
    ['Four', '+1'],
    ['Six', '+2'],
    ['Wicket', '+25'],
    ['Half-century', '+8'],
    ['Century', '+16'],
    ['Four wickets', '+8'],
    ['Five wickets', '+16'],
    ['Catch', '+8'],
    ['Run out', '+12'],
    ['Out without a run', '−2'],
  ])}
<h2>Football</h2>${rows([
    ['In the starting line-up', '+4'],
    ['Goal of a forward', '+40'],
    ['Goal of a midfielder', '+50'],
    ['Goal of a defender or goalkeeper', '+60'],
    ['Assist', '+20'],
    ['Clean sheet of a defender or goalkeeper', '+20'],
    ['Tackle won', '+4'],
    ['Two passes completed', '+1'],
    ['Coming on', '+2'],
    ['Yellow card', '−4'],
    ['Own goal', '−8'],
    ['Red card', '−10'],
  ])}
<h2>Kabaddi</h2>${rows([
    ['In the starting seven', '+7'],
    ['Touch point', '+4'],
    ['Tackle', '+10'],
    ['Super tackle', '+10'],
  ])}`,
});

/**
 * The picture is a file name without folder or ending: offers makes /img/banner/cricket.svg out of
 * cricket.
 */
type Offer = readonly [picture: string, title: string, line: string];

const doubled: Offer = [
  'doubled',
  'Double your winnings',
  'In some contests the result of the match doubles every prize.',
];
const mega: Offer = ['cricket', 'Mega contest of the day', 'Nearly half of all teams win.'];
const hosting: Offer = ['private', 'Host your own contest', 'Earn a share of every contest that you fill.'];
const bonusCash: Offer = ['coins', 'Play more, pay less', 'Bonus cash lowers your next entry fee.'];

const offers = (list: Offer[]) =>
  html`${list.map(
    ([picture, title, line]) =>
      html`<div class="card"><img class="picture" src="/img/banner/${picture}.svg" alt=""><h2>${title}</h2><p>${line}</p></div>`,
  )}`;
const playNow = tell('TQLogoClick', 'Play now', [], 'go');

/** An app that hides cash shows no balance, and in it nobody hosts a contest or doubles a prize. */
export const promotions = (hidesCash: boolean): Page => ({
  title: 'Promotions',
  body: hidesCash
    ? html`${offers([mega, bonusCash])}${playNow}`
    : html`${offers([doubled, mega, hosting, bonusCash])}${tell('refreshBalance', 'Refresh my balance', [], 'plain')}${playNow}`,
});

/**
 * The place in this list numbers the film: the first title plays /embed/winner-1. A title put in
 * the middle moves all later ones to another number.
 */
const videos = ['How I won with a team of bowlers', 'Choosing a captain', 'My first mega contest'];

export const videoLibrary = (): Page => ({
  title: 'Winners Speak',
  body: html`${videos.map(
    (title, index) => html`<div class="card"><iframe class="picture" title="${title}"
 style="border: 0; aspect-ratio: 16 / 9" src="/embed/winner-${index + 1}"></iframe><h2>${title}</h2></div>`,
  )}`,
});

/**
 * The embed route takes only the path as the film's id, so autoplay=1 doesn't end up in the title
 * that videoPage gets.
 */
export const coinsVideo = (): Page => ({
  title: 'Bonus Cash',
  body: html`<iframe class="picture" title="Bonus Cash" style="border: 0; aspect-ratio: 16 / 9" src="/embed/bonus-cash?autoplay=1"></iframe>
<p>You earn bonus cash with every contest that you join for money, and it lowers the fee of the next one.</p>`,
});

export const refer = ({ user }: Visit): Page => {
  const code = referralCodeOf(user);
  // Shared by two buttons. The second spreads it into a new object and adds deepLinkUrl, so a
  // change of the words here reaches both, and the first is sent without that field.
  const invitation = {
    title: 'Play with me',
    message: `Join me on Lumbrel with the code ${code}`,
    url: 'https://www.zorvani.example/invite',
  };
  return {
    title: 'Refer a Friend',
    script: 'refer',
    body: html`<div class="card hero centred">Your code<strong>${code}</strong>₹100 for you and ₹100 for your friend, with their first contest for money</div>
${send(209, 'Share', invitation, 'go')}
${send(211, 'Send in the other app', { ...invitation, deepLinkUrl: 'tavrelo://invite' })}
${send(207, 'Copy the code', { text: code }, 'plain')}
${send(213, 'Invite from my contacts', undefined, 'plain')}
<p role="status"></p>`,
  };
};

const QUIZ_EVENT = 31;

/**
 * Question, right answer and the answers to choose from. The right one must be spelled exactly as
 * in its list, because quiz compares the strings: 90 instead of 90 minutes would leave no button
 * marked. Its place in the list is free.
 */
const quizQuestions = [
  ['How many players does a cricket team have?', '11', ['9', '11', '13']],
  ['How many balls are in an over?', '6', ['5', '6', '8']],
  ['How many players of a kabaddi team are on the mat?', '7', ['6', '7', '9']],
  [
    'How long is a football match, without extra time?',
    '90 minutes',
    ['90 minutes', '80 minutes', '60 minutes'],
  ],
  [
    'Whose fantasy points count double?',
    'The captain',
    ['The youngest player', 'The wicket-keeper', 'The captain'],
  ],
] as const;

/**
 * The questions and the result arrive hidden, so nothing of them shows until a script uncovers a
 * section. The right button carries data-right in the markup, so the page itself can tell right
 * from wrong. Numbers begin at one: index 0 reads Question 1 of 5.
 */
export const quiz = (): Page => ({
  title: 'Quiz',
  script: 'quiz',
  body: html`${quizQuestions.map(
    ([question, right, answers], index) => html`<section class="card quiz" hidden>
<small>Question ${index + 1} of ${quizQuestions.length}</small><h2>${question}</h2>
${answers.map((answer) => html`<button type="button" class="plain" ${answer === right && 'data-right'}>${answer}</button>`)}
</section>`,
  )}
<section class="card hero centred" id="result" hidden>You knew<strong></strong><span></span></section>
${send(QUIZ_EVENT, 'How to play', { type: 'howToPlayCount', count: 1 }, 'plain')}<p role="status"></p>${send(7, 'Back to the lobby')}`,
});

/** `expert-advice/` and the id of a match. */
export const expertAdvice = (world: World, name: string): Page | null => {
  // A name of another form gives no match, and the empty array then leaves matchId undefined.
  // Number makes NaN of it, which must find no fixture for this page to step aside.
  const [, matchId] = /^expert-advice\/(\d+)$/.exec(name) ?? [];
  const fixture = world.fixture(Number(matchId));
  // Here null is no error: it lets the page route go on to the leaderboard pages and then to those
  // that need a login.
  if (!fixture) return null;
  // toSorted sorts a copy, so the world's own list of players keeps its order. Up to three of each
  // side, by falling skill, make the rows, the home side first; the best player of all may
  // therefore stand fourth.
  const stars = [fixture.home, fixture.away].flatMap(({ short, players }) =>
    players
      .toSorted((one, other) => other.skill - one.skill)
      .slice(0, 3)
      .map(({ name }) => [name, short] as const),
  );
  return {
    title: `${fixture.home.name} vs ${fixture.away.name}`,
    body: html`<p>Our expert would not do without these players:</p>${rows(stars)}${tell('TQLogoClick', 'To the lobby')}`,
  };
};
