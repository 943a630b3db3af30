/** Text that is already markup. */
export class Html {
  constructor(readonly markup: string) {}
}

type Value = Html | string | number | false | null | undefined | readonly Value[];

const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '"': '&quot;',
  "'": '&#39;',
  '<': '&lt;',
  '>': '&gt;',
};

function write(value: Value): string {
  if (value instanceof Html) return value.markup;
  if (Array.isArray(value)) return value.map(write).join('');
  if (value === false || value === null || value === undefined) return '';
  return String(value).replace(/[&"'<>]/g, (character) => ENTITIES[character] ?? '');
}

/** Markup with values in it: whatever isn't markup itself is escaped. */
export const html = (parts: TemplateStringsArray, ...values: Value[]) =>
  new Html(parts.map((part, index) => part + write(values[index])).join(''));
