/*
 * Checks the built sections against the package version, the order of versions and the features of
 * an account.
 */
import { compareVersions } from 'compare-versions';
import { version as thisVersion } from '../../../../package.json';
import { releaseSections } from './releaseSections';

test('the notes begin with this version and go back in time', () => {
  const versions = releaseSections(undefined).map(({ version }) => version);
  expect(versions[0]).toBe(thisVersion);
  // Sorting is ascending, hence the reverse. The Set drops repeats, so a version listed twice
  // makes the lengths differ and the test fail.
  expect(versions).toEqual([...new Set(versions)].sort(compareVersions).reverse());
});

test('the note of a feature comes first, for accounts that have it', () => {
  const notes = (features: string[]) =>
    releaseSections({ features }).find(({ version }) => version === '3.16.0')?.data ?? [];
  expect(notes(['email_playlist'])).toEqual([expect.stringContaining('emailed'), ...notes([])]);
});
