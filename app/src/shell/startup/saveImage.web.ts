/** A browser keeps pictures in its own cache; this fills it before the login screens need them. */
export async function saveImage(url: string): Promise<boolean> {
  try {
    return (await fetch(url)).ok;
  } catch {
    return false;
  }
}
