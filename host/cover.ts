/**
 * Builds a full-screen sheet with a title and one button per possible end, and turns the user's
 * press into the value of a promise. The caller gets back the very object it passed in, so an end
 * can carry more than its label. Without a press the promise stays pending, and it has no way to
 * reject.
 */
const style = (element: HTMLElement, css: string) => {
  element.style.cssText = css;
  return element;
};

/** Lies over the client in place of another app, until the user chooses how that ends. */
export function cover<End extends { label: string }>(app: string, title: string, ends: End[]): Promise<End> {
  const sheet = style(
    document.createElement('div'),
    'position:fixed;inset:0;z-index:100000;display:flex;flex-direction:column;gap:12px;padding:32px;' +
      'align-items:stretch;justify-content:center;font:500 16px Roboto,sans-serif;color:#fff;' +
      'background:linear-gradient(#7a4a22,#2b180b)',
  );
  const head = style(document.createElement('div'), 'text-align:center;font-size:22px;margin-bottom:24px');
  head.textContent = title;
  sheet.append(head);
  return new Promise((resolve) => {
    for (const end of ends) {
      const button = style(
        document.createElement('button'),
        'min-height:48px;border:0;border-radius:12px;background:#ffffff24;color:#fff;font:inherit;cursor:pointer',
      );
      button.textContent = end.label;
      // Labels must differ within one sheet, since the id is made of them, as in `carrom-end-Win`.
      button.dataset.testid = `${app}-end-${end.label}`;
      button.onclick = () => {
        sheet.remove();
        resolve(end);
      };
      sheet.append(button);
    }
    document.body.append(sheet);
  });
}
