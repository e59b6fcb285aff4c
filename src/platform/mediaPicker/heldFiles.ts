/** Files that the page holds, by the URL under which a picture element can show them. */
const held = new Map<string, Blob>();

export function holdFile(file: Blob): string {
  const url = URL.createObjectURL(file);
  held.set(url, file);
  return url;
}

export const isHeld = (url: string) => held.has(url);

/** Undefined when nothing is there, as with every URL of an earlier page. */
export async function readFile(url: string): Promise<Blob | undefined> {
  const file = held.get(url);
  if (file) return file;
  try {
    const response = await fetch(url);
    return response.ok ? await response.blob() : undefined;
  } catch {
    return undefined;
  }
}

export function releaseFile(url: string) {
  URL.revokeObjectURL(url);
  held.delete(url);
}

export function releaseFiles(inUse: readonly string[]) {
  for (const url of held.keys()) if (!inUse.includes(url)) releaseFile(url);
}
