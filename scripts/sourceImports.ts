import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

export const source = path.resolve(__dirname, '../src');
const IMPORT = /(?:from|import|require|jest\.mock)\s*\(?\s*'([^']+)'/g;

export interface Import {
  specifier: string;
  /** What is imported, as a path in `src` without its ending; undefined for a package. */
  target: string | undefined;
}

function targetOf(file: string, specifier: string) {
  if (specifier.startsWith('@/')) return path.normalize(specifier.slice(2));
  return specifier.startsWith('.') ? path.join(path.dirname(file), specifier) : undefined;
}

/** What each file in `src` imports, tests left out. */
export function sourceImports(): Map<string, Import[]> {
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter(
    file => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file),
  );
  return new Map(
    files.map(file => {
      const text = readFileSync(path.join(source, file), 'utf8');
      const specifiers = [...text.matchAll(IMPORT)].map(([, specifier = '']) => specifier);
      return [file, specifiers.map(specifier => ({ specifier, target: targetOf(file, specifier) }))];
    }),
  );
}
