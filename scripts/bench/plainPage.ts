import { Phone } from './phone';

/** Where a tile shows its score, and where the plain page writes one. */
const SCORE = '[data-testid^="match-status"]';

/**
 * The floor for a live list: the same rows as finished markup in one scrolling element, with as many
 * scores written into them as the client gets pushes.
 */
export async function plainPage(lobby: Phone, tile: string, rows: number, pushEvery: number) {
  const { html, css } = await lobby.page.evaluate<{ html: string; css: string }>(`({
    html: document.querySelector('[data-testid="${tile}"]').parentElement.outerHTML,
    css: [...document.styleSheets]
      .flatMap((sheet) => [...sheet.cssRules].map((rule) => rule.cssText)).join('\\n'),
  })`);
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
