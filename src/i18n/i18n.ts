import { preferredLanguages } from '@/platform/locale';
import { type Catalogue, editing, englishCatalogue, fetchCatalogue, type TextNode } from './catalogues';
import { bestLanguage, type LanguageCode } from './languages';
import type { ChoicesKey, TextFamily, TextKey, TextListKey } from './textKeys';

export type { LanguageCode } from './languages';
export type { TextKey, TextListKey } from './textKeys';

/** `count` picks the plural; every option fills the placeholder of its name. */
export type TextOptions = Readonly<Record<string, string | number | null | undefined>>;

export interface Translate {
  (key: TextKey, options?: TextOptions): string;
  (key: TextListKey, options?: TextOptions): readonly string[];
  (key: ChoicesKey): Readonly<Record<string, string>>;
}

/** The UI kit's own few texts; the kit hands its service in, as it lies above this layer. */
export interface TextService {
  setLocale?: (locale: string) => void;
  setText?: (texts: { loading: string; playlistFull: string }) => void;
}

const loaded = new Map<LanguageCode, Catalogue>([['en', englishCatalogue]]);
const loading = new Map<LanguageCode, Promise<void>>();
const listeners = new Set<() => void>();
let textService: TextService | undefined;
let locale: LanguageCode = 'en';
let texts = englishCatalogue;

function fill(text: string, options: TextOptions | undefined): string {
  if (!text.includes('{{')) return text;
  return text.replace(/\{\{\s*(\w+)\s*\}\}/g, (_, name: string) => String(options?.[name] ?? ''));
}

function resolve(node: TextNode, options: TextOptions | undefined): TextNode {
  if (typeof node === 'string') return fill(node, options);
  if (Array.isArray(node)) return node.map(text => fill(text, options));
  const { zero, one, other } = node as { zero?: string; one?: string; other?: string };
  if (one === undefined || other === undefined) return node;
  const count = options?.count;
  if (count === 0) return fill(zero ?? other, options);
  return fill(count === 1 ? one : other, options);
}

const t = ((key: string, options?: TextOptions) => {
  const node = texts.get(key);
  // A name that no catalogue knows, a country for instance, is still worth showing.
  return node === undefined ? key.slice(key.lastIndexOf('.') + 1) : resolve(node, options);
}) as Translate;

let translate = t;

/**
 * Splits a text at its numbered tags: component i stands for what "<i>…</i>" encloses, `wrapText` for
 * the pieces between. The result is the children of one text element.
 */
function tWithComponent<Piece = string, Plain = string>(
  key: TextKey,
  options?: TextOptions,
  components: readonly ((inner: string) => Piece)[] = [],
  wrapText?: (text: string) => Plain,
): string | (Piece | Plain)[] {
  if (!texts.has(key)) return `translation not supported: ${locale}`;
  const wrap = wrapText ?? ((text: string) => text as Plain);
  const pieces: (Piece | Plain)[] = [];
  let rest = t(key, options);
  components.forEach((component, index) => {
    const opening = `<${index}>`;
    const start = rest.indexOf(opening);
    const after = rest.slice(start + opening.length);
    if (start < 0 || !after) return;
    const [inner = '', ...tail] = after.split(`</${index}>`);
    pieces.push(wrap(rest.slice(0, start)), component(inner));
    rest = tail.join(`</${index}>`);
  });
  pieces.push(wrap(rest));
  return pieces;
}

/** Hands the language and the kit's own texts to the UI kit. */
export function updateComponentText() {
  textService?.setLocale?.(locale);
  textService?.setText?.({ loading: t('common.loading'), playlistFull: t('playlists.playlistFull') });
}

export function setTextService(service: TextService) {
  textService = service;
  updateComponentText();
}

/** Called whenever the texts on the screen are out of date. */
export function onTextsChanged(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** `t` under an identity that lasts as long as its texts do: whatever depends on it is made anew with them. */
export const latestTranslate = () => translate;

function showTexts(catalogue: Catalogue) {
  if (catalogue === texts) return;
  texts = catalogue;
  translate = t.bind(undefined) as Translate;
  for (const listener of listeners) listener();
}

function takeCatalogue(language: LanguageCode, catalogue: Catalogue) {
  loaded.set(language, catalogue);
  if (language !== locale) return;
  showTexts(catalogue);
  updateComponentText();
}

if (process.env.NODE_ENV === 'development')
  editing.onTextsEdited = async fetch => takeCatalogue(locale, await fetch(locale));

/** Await this before a language is shown for the first time; until then its texts are English. */
export function loadLanguage(language: LanguageCode): Promise<void> {
  if (loaded.has(language)) return Promise.resolve();
  const running = loading.get(language);
  if (running !== undefined) return running;
  const started = fetchCatalogue(language)
    .then(catalogue => takeCatalogue(language, catalogue))
    // Without a connection the browser cannot fetch a language; English stays, the next choice tries again.
    .catch(() => undefined)
    .finally(() => loading.delete(language));
  loading.set(language, started);
  return started;
}

/** Whether a key that was put together at run time has a text. */
export const isTextKey = (key: string): key is TextKey => englishCatalogue.has(key);

/** The text of a built-in choice, or the words themselves when a person typed their own. */
export function familyText(family: TextFamily, name: string): string {
  const key = `${family}.${name}`;
  return isTextKey(key) ? t(key) : name;
}

const i18n = {
  t,
  tWithComponent,
  currentLocale: () => locale,
  prevLocale: null as LanguageCode | null,
  get locale(): LanguageCode {
    return locale;
  },
  set locale(language: LanguageCode) {
    locale = language;
    showTexts(loaded.get(language) ?? englishCatalogue);
    void loadLanguage(language);
  },
};

i18n.locale = bestLanguage(preferredLanguages());

export default i18n;
