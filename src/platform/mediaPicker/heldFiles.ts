/** Files that the page holds, by the URL under which a picture element can show them. */
const held = new Map<string, Blob>();
const exported = new Set<string>();

export function holdFile(file: Blob, { isExport = false } = {}): string {
  const address = URL.createObjectURL(file);
  held.set(address, file);
  if (isExport) exported.add(address);
  return address;
}

/** Undefined when nothing is there, as with every URL of an earlier page. */
export async function readFile(address: string): Promise<Blob | undefined> {
  const file = held.get(address);
  if (file) return file;
  try {
    const response = await fetch(address);
    return response.ok ? await response.blob() : undefined;
  } catch {
    return undefined;
  }
}

export function releaseFile(address: string) {
  URL.revokeObjectURL(address);
  held.delete(address);
}

export function releaseExports() {
  for (const address of exported) releaseFile(address);
  exported.clear();
}
