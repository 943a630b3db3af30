/**
 * The pages read their query as it is written, so nothing is encoded. An empty map adds just the question
 * mark.
 */
export function pageAddress(baseUrl: string, queryParams?: Record<string, unknown> | null): string {
  if (!baseUrl || !queryParams) return baseUrl;
  const pairs = Object.entries(queryParams).map(([name, value]) => `${name}=${value}`);
  return `${baseUrl}?${pairs.join('&')}`;
}
