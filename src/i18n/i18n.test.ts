/*
 * Exercises text lookup, plural choice, tag splitting, language loading and the pick of a start
 * language. All tests share the single state of the `i18n` module: current language, loaded
 * catalogues, listeners and text service. Expected texts are English unless a test switches
 * language, so the language is reset after each one. A loaded catalogue stays loaded despite that
 * reset, which means a test about a language that has not arrived yet must be the first here to
 * ask for it.
 */
import i18n, { familyText, loadLanguage, onTextsChanged, setTextService, type TextKey } from './i18n';
import { bestLanguage } from './languages';

// The language lives in the module and not in a test, so without this reset the French test would
// leave French texts to those after it.
afterEach(() => {
  // The setter switches at once, because the English catalogue is loaded from the start. It also
  // calls any listener still registered if the texts change.
  i18n.locale = 'en';
});

// Each row wraps its lookup in a function so that it runs inside its own test, not while the table
// is built. For count 0 the `zero` form wins if there is one ("Share"); otherwise `other` is
// filled with 0 ("0 items"). The value "$& $1 {{user}}" must come out untouched: the replacement
// is a function, so dollar signs have no special meaning, and inserted text is not scanned again.
// In the settings row, JavaScript lists the whole-number keys in ascending order first, and "-1",
// which is no array index, follows them.
test.each<[string, () => unknown, unknown]>([
  ['no item', () => i18n.t('common.Share', { count: 0 }), 'Share'],
  ['no item in a group without its own text', () => i18n.t('contents.nItems', { count: 0 }), '0 items'],
  ['one item', () => i18n.t('contents.nItems', { count: 1 }), '1 item'],
  ['several items', () => i18n.t('common.Share', { count: 5 }), 'Share (5)'],
  [
    'a member that the caller names',
    () => i18n.t('emailShield.newRequestCount.many', { count: 3 }),
    '3 New Requests',
  ],
  [
    'a value with signs of its own',
    () => i18n.t('common.hiUser', { user: '$& $1 {{user}}' }),
    'Hi, $& $1 {{user}}',
  ],
  ['a list', () => i18n.t('users.deleteAccount.onceProceedScope').length, 3],
  [
    'the choices of a setting, in their order',
    () => Object.keys(i18n.t('frameSettings.alwaysShowRecent')),
    ['100', '200', '500', '1000', '-1'],
  ],
  ['a built-in choice', () => familyText('gifting.occasion', 'MothersDay'), "Mother's Day"],
  ['a choice in the words of a person', () => familyText('gifting.occasion', 'Mr. Bean day'), 'Mr. Bean day'],
])('%s', (_, read, expected) => {
  // `toEqual` compares by content, which the rows that return an array need.
  expect(read()).toEqual(expected);
});

// The result is the list of children for one text element, with plain pieces and component results
// taking turns.
describe('texts with components', () => {
  // Returns an object instead of a string, so the expected lists show which pieces went through a
  // component.
  const bold = (inner: string) => ({ bold: inner });

  // A text that starts or ends with a tag still yields an empty string on that side, as with
  // `likeBy` and `useOfProduct`. A text without tags comes back as a list of one piece, even
  // though a component was given. An unknown key gives a plain string instead of a list, naming
  // the current language; the cast is needed because the key type does not admit such a name.
  test.each<[TextKey, number, unknown]>([
    [
      'frames.areYouSureYouWantToUnpairThisFrame',
      1,
      ['Are you sure you want to remove this frame ', { bold: 'Oak' }, '?'],
    ],
    ['common.likeBy', 1, ['', { bold: 'heart' }, ' by Ann']],
    [
      'users.useOfProduct',
      2,
      [
        'The use of this product is subject to ',
        { bold: 'Terms of Service' },
        ' and ',
        { bold: 'Privacy Policy' },
        '',
      ],
    ],
    ['common.ok', 1, ['OK']],
    ['nowhere.atAll' as TextKey, 1, 'translation not supported: en'],
  ])('%s', (key, count, expected) => {
    // The same function can fill every slot, since its position in the array, not the function,
    // decides which numbered tag it handles. `useOfProduct` needs two, or its second tag would
    // stay in the text.
    const components = Array(count).fill(bold);
    // Both options go to every key; `fill` ignores those that a text has no placeholder for.
    expect(i18n.tWithComponent(key, { frameName: 'Oak', likers: 'Ann' }, components)).toEqual(expected);
  });

  // `wrapText` applies to the plain pieces only, including the empty one before the first tag;
  // what a component returns is left as it is.
  it('wraps the pieces between the components', () => {
    const wrapped = i18n.tWithComponent('common.likeBy', { likers: 'Ann' }, [bold], text => ({ text }));
    expect(wrapped).toEqual([{ text: '' }, { bold: 'heart' }, { text: ' by Ann' }]);
  });
});

// Covers the whole path of a language change: English in the meantime, then the new catalogue,
// then one call to the screens and one to the UI kit.
it('shows English until a language is there, then tells the screens and the kit', async () => {
  const screen = jest.fn();
  const setText = jest.fn();
  // Registered before the switch, so that a call made too early, while the texts are still
  // English, would be counted too.
  const stop = onTextsChanged(screen);
  // This already calls `setText` once with the English texts. `setLocale` is optional in the
  // service and can be left out.
  setTextService({ setText });

  // Starts the fetch by itself. The texts shown are still the English catalogue, so the listeners
  // are not called yet.
  i18n.locale = 'fr';
  // Must be checked before the first `await`, while the fetch cannot have finished.
  expect(i18n.t('common.loading')).toBe('Loading...');
  // Joins the fetch that the setter began, because `loadLanguage` hands out the running promise.
  // It resolves only after the catalogue is taken over and everyone has been told.
  await loadLanguage('fr');

  // One call, from the arrival of the French catalogue; the switch itself left the same English
  // texts in place and told nobody.
  expect(screen).toHaveBeenCalledTimes(1);
  // Looks at the last call because the first was made with English texts when the service was
  // registered.
  expect(setText).toHaveBeenLastCalledWith(expect.objectContaining({ loading: 'Chargement...' }));
  // An English text under a French locale: `t` searches only the current catalogue and would
  // otherwise return the bare "acceptAll", so the loaded French catalogue has to carry the English
  // wording for this key.
  expect(i18n.t('events.acceptAll')).toBe('Accept all');
  // Without this, the reset to English after the test would call `screen` again, and the listener
  // would stay registered for the later tests.
  stop();
});

// Guards the check in `takeCatalogue`: a catalogue that arrives is always kept, but shown only if
// its language is still the current one.
it('does not let a language that arrives late replace a newer choice', async () => {
  i18n.locale = 'ja';
  // Returns the promise of the fetch already begun by the line above, giving the test something to
  // wait for.
  const late = loadLanguage('ja');
  // Changes the choice while Japanese is still on its way.
  i18n.locale = 'en';
  // The assertion means something only after the late catalogue has had its chance to replace the
  // texts.
  await late;
  expect(i18n.t('common.cancel')).toBe('Cancel');
});

// The order of preference decides, and a regional code can match its base language: "pt-BR" finds
// nothing, "it-CH" leads to "it", and "de" is no longer considered. If no preference matches, the
// result is "en". Each row is spread into the two parameters, so the list of preferences needs its
// own inner array.
it.each([
  [['pt-BR', 'it-CH', 'de'], 'it'],
  [['pt-BR'], 'en'],
])('starts, for a device that prefers %j, in %s', (preferred, language) => {
  expect(bestLanguage(preferred)).toBe(language);
});
