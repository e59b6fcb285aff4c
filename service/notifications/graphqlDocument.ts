export interface GraphqlField {
  name: string;
  args: Record<string, unknown>;
  selection: string[];
}

const STRING = '"(?:\\\\.|[^"\\\\])*"';
const FIELD = new RegExp(`\\{\\s*(\\w+)\\s*(?:\\(((?:${STRING}|[^)"])*)\\))?\\s*(?:\\{([^}]*)\\})?`);
const ARGUMENT = new RegExp(`(\\w+)\\s*:\\s*(${STRING}|\\[(?:${STRING}|[^\\]"])*\\]|\\$?[\\w.-]+)`, 'g');

function readValue(text: string, variables: Record<string, unknown>): unknown {
  if (text.startsWith('$')) return variables[text.slice(1)];
  // Lists may end with a comma or have none between their values.
  const json = text.startsWith('[') ? text.replace(/,\s*\]$/, ']') : text;
  return JSON.parse(json);
}

/** Reads the one field that each of the application's documents asks for, with its arguments. */
export function parseDocument(
  query: string,
  variables: Record<string, unknown> = {},
): GraphqlField | undefined {
  const [, name, args = '', selection = ''] = FIELD.exec(query) ?? [];
  if (!name) return undefined;
  try {
    const entries = [...args.matchAll(ARGUMENT)].map(([, key = '', value = '']) => [
      key,
      readValue(value, variables),
    ]);
    return { name, args: Object.fromEntries(entries), selection: selection.split(/[\s,]+/).filter(Boolean) };
  } catch {
    return undefined;
  }
}

export const select = (record: object, selection: string[]) =>
  Object.fromEntries(selection.map(field => [field, (record as Record<string, unknown>)[field] ?? null]));
