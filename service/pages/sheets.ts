/*
 * Makes the sheets for a user who is logged in: an address form, a scratch card, an identity check
 * and the state of a carrom tournament. Each page function returns a Page of the kind sheet with
 * the shared close button on top. Nothing is stored here; the forms only name their action.
 */
import { prizeOfTable, type Tournament } from '../world/carromTournaments';
import { firstNames } from '../world/clubs';
import { dice } from '../world/dice';
import type { User } from '../world/users';
import { html } from './html';
import { moment, type Page, rows, rupees, send, type Visit } from './page';

const CLOSE = 7;
const TOURNAMENT_RULES = 33;
const REQUEST_PERMISSION = 101;
const CAMERA = 2;
/**
 * Equal to REQUEST_PERMISSION by number only: that one says which message is sent, this one
 * travels inside it as originId. The two must stay separate.
 */
const ASKED_BY_IDENTITY_PAGE = 101;

const COMPLETED = 60;
const SEATED = 2;

const close = html`<button type="button" class="round" aria-label="Close" data-send="${CLOSE}">×</button>`;
const status = html`<p role="status"></p>`;

export const address = (): Page => ({
  title: 'Where do you live?',
  kind: 'sheet',
  script: 'address',
  body: html`${close}
<p>Games for money are open in most states. Your address tells us that yours is one of them.</p>
<form data-action="address">
<label>Pin code<input name="pin" inputmode="numeric" pattern="[0-9]{6}" maxlength="6" required></label>
<label>House and street<input name="street" required></label>
<label>City<input name="city" required></label>
<button class="go">Save</button>
</form>${status}`,
});

/** The same card always hides the same prize. */
export const scratchPrize = (card: string) =>
  2 + ([...card].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 9);

export const scratch = ({ query }: Visit): Page => {
  // The prize runs from 2 to 10, as the letter codes are added up modulo 9: for the card a1, 97 +
  // 49 = 146 leaves 2, which makes 4.
  const card = query.cpto ?? '';
  return {
    title: 'You have a scratch card',
    kind: 'sheet',
    script: 'scratch',
    body: html`${close}
<div class="scratch">
<div><strong>${scratchPrize(card)}</strong>bonus cash</div>
<canvas width="230" height="230" data-card="${card}" aria-label="Scratch card"></canvas>
</div>${status}`,
  };
};

/**
 * The form arrives hidden, so only the photo button can be used until a script uncovers it.
 */
export const identity = (): Page => ({
  title: 'KYC Verification',
  kind: 'sheet',
  script: 'permission',
  body: html`${close}
<p>Before your first withdrawal we need to see one document with your name and photo.</p>
<div id="camera">${send(
    REQUEST_PERMISSION,
    'Take a photo',
    { permission: CAMERA, originId: ASKED_BY_IDENTITY_PAGE },
    'go',
  )}</div>
<form data-action="identity" hidden>
<label>Document number<input name="number" required></label>
<button class="go">Send</button>
</form>${status}`,
});

/** The four of a table, the winner first. */
function tableOf({ loginId, id }: User, tournament: Tournament, hasWon: boolean) {
  const { shuffled, int } = dice('table', tournament.id, id);
  const others = shuffled(firstNames).slice(0, 3);
  // The winner stands at index 0, a loser further down. toSpliced then puts the user among the
  // three others without replacing one: place 2 makes the user third of four.
  const place = hasWon ? 0 : int(1, 3);
  const players = others.map((name) => `${name}${int(100, 9999)}`).toSpliced(place, 0, loginId);
  const prize = prizeOfTable(tournament);
  return players.map((name, index) => {
    const note = index === place ? 'You' : undefined;
    return [`${index + 1}. ${name}`, !index && prize ? rupees(prize) : '', note] as const;
  });
}

export function tournament({ world, user, query }: Visit): Page {
  // Ids are compared as text because the query holds text. An unknown or absent one leads to the
  // sheet that says it is over.
  const found = world.carrom.tournaments.find(({ id }) => `${id}` === query.trnId);
  const rules = send(TOURNAMENT_RULES, 'Rules');
  if (!found) return { title: 'Tournament', kind: 'sheet', body: html`${close}<p>It is over.</p>${rules}` };
  const record = world.carrom.record(user, found);
  const { totalPrizePool, joinCnt, maxPlayers, state, userStatus } = record;
  const hasWon = world.carrom.resultOf(user, found);
  // hasWon is false for a lost table and undefined without a result, so it is compared with
  // undefined: a plain truth test would hide the table from those who lost.
  const isDecided = hasWon !== undefined && state === COMPLETED && userStatus === SEATED;
  return {
    title: record.displayName,
    kind: 'sheet',
    body: html`${close}${isDecided && html`<h2>Your table</h2>${rows(tableOf(user, found, hasWon))}`}${rows([
      [isDecided ? 'Started' : 'Starts', moment(record.startTs)],
      ['Players', `${joinCnt} of ${maxPlayers}`, 'Four at each table'],
      ['Entry fee', record.entryFee ? rupees(record.entryFee) : 'Free'],
      totalPrizePool
        ? ['Prizes', rupees(totalPrizePool), `${rupees(prizeOfTable(found))} for the winner of each table`]
        : ['Prizes', 'Practice'],
    ])}${rules}`,
  };
}
