import { englishCatalogue, fetchCatalogue } from './catalogues';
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

const placeholders = (text: string) => [...new Set(text.match(/\{\{\w+\}\}/g))].sort();
const numberedTags = (text: string) => text.match(/<\/?\d+>/g) ?? [];
const namedTags = (text: string) => (text.match(/<\/?[a-z]\w*>/gi) ?? []).sort();

it.each(languageCodes)('%s keeps the placeholders and tags of the English texts', async language => {
  const catalogue = await fetchCatalogue(language);
  const faults: string[] = [];
  for (const [key, english] of englishCatalogue) {
    const text = catalogue.get(key);
    if (typeof english !== 'string' || typeof text !== 'string' || key.startsWith('urls.')) continue;
    const allowed = otherPlaceholders.has(key) || otherPlaceholders.has(`${language} ${key}`);
    if (!allowed && `${placeholders(text)}` !== `${placeholders(english)}`) faults.push(`${key}: ${text}`);
    if (`${numberedTags(text)}` !== `${numberedTags(english)}`) faults.push(`${key}: ${text}`);
    if (`${namedTags(text)}` !== `${namedTags(english)}`) faults.push(`${key}: ${text}`);
    if (english && !text) faults.push(`${key} is empty`);
  }
  expect(faults).toEqual([]);
});

it('opens each numbered tag of an English text once, in order, and closes it before the next', () => {
  const texts = [...englishCatalogue.values()].filter(text => typeof text === 'string');
  const wrong = texts.filter(text =>
    numberedTags(text).some((tag, index) => tag !== (index % 2 ? `</${(index - 1) / 2}>` : `<${index / 2}>`)),
  );
  expect(wrong).toEqual([]);
});
