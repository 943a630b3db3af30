import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { Phone } from './phone';

/** Where a tile shows its score, and where the plain page writes one. */
const SCORE = '[data-testid^="match-status"]';

/** An element of the page and all its styles, as text. `element` is source text that finds it, or will. */
const markupOf = ({ page }: Phone, element: string) =>
  page.evaluate<{ html: string; css: string }>(`Promise.resolve(${element}).then(({ outerHTML }) => ({
    html: outerHTML,
    css: [...document.styleSheets]
      .flatMap((sheet) => [...sheet.cssRules].map((rule) => rule.cssText)).join('\\n'),
  }))`);

/** The floor for the start: all that the lobby shows with its first row, without a script. Gives the page's folder. */
export async function plainLobby(phone: Phone, row: string) {
  const { html, css } = await markupOf(
    phone,
    `bench.shown('${row}').then(() => document.getElementById('root'))`,
  );
  const folder = path.join(__dirname, '..', '..', '.cache', 'bench', 'lobby');
  mkdirSync(folder, { recursive: true });
  const head = '<!doctype html><meta name="viewport" content="width=device-width">';
  writeFileSync(path.join(folder, 'index.html'), `${head}<style>${css}</style>${html}`);
  return folder;
}

/**
 * The floor for a live list: the same rows as finished markup in one scrolling element, with as many
 * scores written into them as the client gets pushes.
 */
export async function plainPage(lobby: Phone, tile: string, rows: number, pushEvery: number) {
  const { html, css } = await markupOf(
    lobby,
    `document.querySelector('[data-testid="${tile}"]').parentElement`,
  );
  const plain = await Phone.start();
  const body = `<!doctype html><style>${css}</style>
    <div style="height:100vh;overflow-y:scroll">${html.repeat(rows)}</div>
    <script>
      const scores = document.querySelectorAll('${SCORE}');
      let pushes = 0;
      setInterval(() => {
        scores[Math.floor(Math.random() * scores.length)].textContent = ' ARV ' + ++pushes + '/3 (14.2) ';
      }, ${pushEvery});
    </script>`;
  // An address of the service, so that the rows find their pictures.
  const address = new URL('/plain', lobby.page.url()).href;
  await plain.page.route(address, (route) => route.fulfill({ contentType: 'text/html', body }));
  await plain.page.goto(address);
  return plain;
}
