const FORM = 'application/x-www-form-urlencoded';

function collect(value: unknown, name: string | undefined, pairs: string[]) {
  if (value === undefined || value === null) return;
  if (typeof value === 'object') {
    for (const [key, child] of Object.entries(value)) {
      const inner = Array.isArray(value) ? '' : key;
      collect(child, name === undefined ? key : encodeURIComponent(`${name}[${inner}]`), pairs);
    }
    return;
  }
  // The graph APIs want their list of fields readable: its commas and brackets stay as they are.
  const isFieldList = name === 'graphApiFields' && String(value).includes(',');
  pairs.push(isFieldList ? `fields=${value}` : `${name}=${encodeURIComponent(String(value))}`);
}

/** The form encoding of a record, lists as `id[]=1&id[]=2`, without a leading "?". Absent values are left out. */
export function jsonToURLEncoded(value: object): string {
  const pairs: string[] = [];
  collect(value, undefined, pairs);
  return pairs.join('&');
}

export function handleRequestData(type: string | undefined, data: unknown): string {
  return type === FORM ? jsonToURLEncoded(data as object) : JSON.stringify(data);
}

export const contentTypeOf = (path: string) => (path.startsWith('/d/') ? FORM : 'application/json');
