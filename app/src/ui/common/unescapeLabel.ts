/** Labels from configuration texts may spell a character as `\u20b9`. */
export const unescapeLabel = (label: string) =>
  label.replace(/\\u([0-9a-fA-F]{4})/g, (_, code: string) => String.fromCharCode(Number.parseInt(code, 16)));
