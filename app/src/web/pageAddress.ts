/** The pages read their query as it is written: nothing is encoded, and an empty map leaves the mark alone. */
export function pageAddress(baseUrl: string, queryParams?: Record<string, unknown> | null): string {
  if (!baseUrl || !queryParams) return baseUrl;
  const pairs = Object.entries(queryParams).map(([name, value]) => `${name}=${value}`);
  return `${baseUrl}?${pairs.join('&')}`;
}
