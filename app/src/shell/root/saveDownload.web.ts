/** The browser's own download; it decides where the file goes. */
export async function saveDownload(url: string, path?: string): Promise<string> {
  const reply = await fetch(url);
  if (!reply.ok) throw new Error(`download answered ${reply.status}`);
  const name = path?.split('/').pop() ?? '';
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await reply.blob());
  link.download = name;
  link.click();
  URL.revokeObjectURL(link.href);
  return name;
}
