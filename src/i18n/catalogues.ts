import { english } from './en/english';
import type { LanguageCode } from './languages';
import { pageUrls } from './pageUrls';
import type { Translation } from './textKeys';

export type TextNode = string | readonly string[] | TextTree;
export interface TextTree {
  readonly [name: string]: TextNode | undefined;
}

/** Every path of a language with what stands there, so that a lookup while drawing is one step. */
export type Catalogue = ReadonlyMap<string, TextNode>;

const isTree = (node: TextNode | undefined): node is TextTree =>
  typeof node === 'object' && !Array.isArray(node);

/** English decides the order, which is that of a setting's choices too. */
function overlay(base: TextTree, top: TextTree): TextTree {
  const merged: Record<string, TextNode | undefined> = { ...base };
  for (const [name, node] of Object.entries(top)) {
    const below = base[name];
    if (node !== undefined) merged[name] = isTree(node) && isTree(below) ? overlay(below, node) : node;
  }
  return merged;
}

function catalogueOf(tree: TextTree): Catalogue {
  const paths = new Map<string, TextNode>();
  const add = (branch: TextTree, prefix: string) => {
    for (const [name, node] of Object.entries(branch)) {
      if (node === undefined) continue;
      paths.set(prefix + name, node);
      if (isTree(node)) add(node, `${prefix}${name}.`);
    }
  };
  add(tree, '');
  return paths;
}

const englishTree: TextTree = { ...english, urls: pageUrls('en') };
export const englishCatalogue = catalogueOf(englishTree);

/** Each language is a bundle of its own, fetched when somebody chooses it. */
const translations: Record<Exclude<LanguageCode, 'en'>, () => Promise<Translation>> = {
  de: async () => (await import('./de/german')).german,
  es: async () => (await import('./es/spanish')).spanish,
  fr: async () => (await import('./fr/french')).french,
  it: async () => (await import('./it/italian')).italian,
  ja: async () => (await import('./ja/japanese')).japanese,
};

export async function fetchCatalogue(language: LanguageCode): Promise<Catalogue> {
  if (language === 'en') return englishCatalogue;
  const translation = await translations[language]();
  return catalogueOf(overlay(englishTree, { ...translation, urls: pageUrls(language) }));
}

/** Set by the translator. It lives outside this module, which the bundler runs anew when a text is edited. */
export const editing = globalThis as { onTextsEdited?: (fetch: typeof fetchCatalogue) => void };

if (process.env.NODE_ENV === 'development') {
  // Otherwise the change would reach everything that reads a text, and restart the application.
  (module as { hot?: { accept(): void } }).hot?.accept();
  editing.onTextsEdited?.(fetchCatalogue);
}
