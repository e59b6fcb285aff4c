import path from 'node:path';
import { unusedControls } from '@/screens/catalogue/unusedControls';
import { sourceImports } from './sourceImports';

const withoutEnding = (file: string) => file.replace(/(\.(web|ios|android|native))?(\.tsx?)?$/, '');
const isControl = (file: string) => /^(kit|components)\//.test(file);
const isCatalogue = (file: string) => /^screens\/catalogue\/|CatalogueNavigator/.test(file);

test('the catalogue says which controls no screen uses', () => {
  const imports = new Map<string, string[]>();
  for (const [file, found] of sourceImports()) {
    const targets = found.flatMap(({ target }) => (target ? [withoutEnding(target)] : []));
    if (!isCatalogue(file))
      imports.set(withoutEnding(file), [...(imports.get(withoutEnding(file)) ?? []), ...targets]);
  }
  const used = new Set([...imports.keys()].filter(file => !isControl(file)));
  // Grows while it is walked through.
  for (const file of used) for (const target of imports.get(file) ?? []) used.add(target);

  const unused = [...sourceImports().keys()].filter(
    file => isControl(file) && file.endsWith('.tsx') && !used.has(withoutEnding(file)),
  );
  expect([...unusedControls].sort()).toEqual(unused.map(file => path.basename(withoutEnding(file))).sort());
});
