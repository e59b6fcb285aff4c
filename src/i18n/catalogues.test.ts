/*
 * Holds each language's catalogue against the English one, then checks the wordings that screens
 * depend on. `textsOf` flattens a catalogue first, so that the lines of a list are compared one by
 * one. The faults of a language are gathered before the assertion, so that one run reports them
 * together.
 */
import { type Catalogue, englishCatalogue, fetchCatalogue } from './catalogues';
import { languageCodes } from './languages';

/** Texts whose placeholders differ from the English ones on purpose. */
const otherPlaceholders = new Set([
  'extendedVideo.alertBodyMinute',
  'emailShield.youHaveEmailRequests.one',
  'de contents.uploadProgress',
  'ja playlists.gifting.bodyGreetingsMessage',
  ...['fr', 'ja'].flatMap(language =>
    ['gifting.contentItemBody', 'onboarding.itemUploaded'].flatMap(group =>
      ['p', 'v', 'pv', 'psv', 'pvs'].map(member => `${language} ${group}.${member}`),
    ),
  ),
]);

/**
 * Sorted and without repeats, because a translation may move a placeholder or use it twice.
 */
const placeholders = (text: string) => [...new Set(text.match(/\{\{\w+\}\}/g))].sort();
/**
 * Left in their order, with repeats: a translation has to use the numbered tags in the same
 * sequence as the English text.
 */
const numberedTags = (text: string) => text.match(/<\/?\d+>/g) ?? [];
/**
 * Sorted, so these tags may move, but their number has to match.
 */
const namedTags = (text: string) => (text.match(/<\/?[a-z]\w*>/gi) ?? []).sort();

/** The texts of a catalogue by key, the lines of its lists among them. */
function textsOf(catalogue: Catalogue) {
  const texts = new Map<string, string>();
  for (const [key, node] of catalogue) {
    // Branches are passed over, as the catalogue holds their members under paths of their own. The
    // first line of a list gets its key with "[0]" behind it.
    if (typeof node === 'string') texts.set(key, node);
    if (Array.isArray(node)) for (const [index, line] of node.entries()) texts.set(`${key}[${index}]`, line);
  }
  return texts;
}

it.each(languageCodes)('%s keeps the placeholders, tags and lists of the English texts', async language => {
  const texts = textsOf(await fetchCatalogue(language));
  const englishTexts = textsOf(englishCatalogue);
  // The order counts too. As lines of lists are keys here, a list that is longer or shorter than
  // the English one fails at this point.
  expect([...texts.keys()]).toEqual([...englishTexts.keys()]);
  const faults: string[] = [];
  for (const [key, english] of englishTexts) {
    const text = texts.get(key) ?? '';
    // Page addresses are made for each language and follow none of the rules below.
    if (key.startsWith('urls.')) continue;
    // An exception without a language holds for all of them, "de contents.uploadProgress" for
    // German alone.
    const allowed = otherPlaceholders.has(key) || otherPlaceholders.has(`${language} ${key}`);
    if (!allowed && `${placeholders(text)}` !== `${placeholders(english)}`) faults.push(`${key}: ${text}`);
    if (`${numberedTags(text)}` !== `${numberedTags(english)}`) faults.push(`${key}: ${text}`);
    if (`${namedTags(text)}` !== `${namedTags(english)}`) faults.push(`${key}: ${text}`);
    // A text that is empty in English may stay empty.
    if (english && !text) faults.push(`${key} is empty`);
  }
  expect(faults).toEqual([]);
});

it('opens each numbered tag of an English text once, in order, and closes it before the next', () => {
  const texts = [...englishCatalogue.values()].filter(text => typeof text === 'string');
  // Even places open and odd ones close: places 0 to 3 have to be <0>, </0>, <1>, </1>.
  const wrong = texts.filter(text =>
    numberedTags(text).some((tag, index) => tag !== (index % 2 ? `</${(index - 1) / 2}>` : `<${index / 2}>`)),
  );
  expect(wrong).toEqual([]);
});

it.each(languageCodes)('%s keeps what screens rely on in its texts', async language => {
  const texts = textsOf(await fetchCatalogue(language));
  const under = (branch: string) =>
    [...texts].flatMap(([key, text]) => (key.startsWith(`${branch}.`) ? [text] : []));

  // A name or a link is set right behind these; Japanese has no blanks, the last Italian one ends in a dash.
  const joined = ['contents.sentBy', 'playlists.playlistInvited', 'frames.disconnectedFrameText'];
  const withBlank = language === 'ja' ? [] : joined.slice(0, language === 'it' ? 2 : 3);
  expect(joined.filter(key => texts.get(key)?.endsWith(' '))).toEqual(withBlank);
  expect(texts.get('albums.downloadPreparing')).toContain('{{email}}');

  // Lists find a row by its text.
  const countries = under('countries');
  const rows = [...countries, texts.get('common.noResult')];
  // Two countries of the same name, or one that reads like the text for no result, would make the
  // set smaller than 250.
  expect(new Set(rows).size).toBe(249 + 1);
  // The one match is the offline text itself; a second would be another frame text that reads the
  // same.
  expect(under('frames').filter(text => text === texts.get('frames.offline'))).toHaveLength(1);
  expect(new Set(under('frameSettings.sleepMotionTime')).size).toBe(9);

  // These stand inside another sentence; German writes its nouns large, and the Italian wording is settled.
  const inner = ['common.contents', 'common.activities'].map(key => texts.get(key) ?? '');
  // Lower case throughout, as a capital would show in the middle of a sentence.
  if (language !== 'de' && language !== 'it') expect(inner).toEqual(inner.map(text => text.toLowerCase()));
});
