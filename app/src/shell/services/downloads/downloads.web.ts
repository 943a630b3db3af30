/** The browser's own download; it decides where the file goes, and tells nobody what is there. */
export const downloads = {
  pathOf: (fileName: string): string => fileName,

  exists: async (_path: string): Promise<boolean> => false,

  async save(url: string, path: string): Promise<string> {
    const reply = await fetch(url);
    if (!reply.ok) throw new Error(`download answered ${reply.status}`);
    const link = document.createElement('a');
    link.href = URL.createObjectURL(await reply.blob());
    link.download = path;
    link.click();
    URL.revokeObjectURL(link.href);
    return path;
  },
};
