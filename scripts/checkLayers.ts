import { readdirSync } from 'node:fs';
import path from 'node:path';
import { source, sourceImports } from './sourceImports';

/** From the lowest to the highest; a layer sees only those before it. */
const LAYERS = [
  'core',
  'platform',
  'i18n',
  'navigation',
  'api',
  'state',
  'workflows',
  'kit',
  'components',
  'listeners',
  'screens',
  'app',
];

/** Pictures, fonts and animations, open to all. */
const ASSETS = 'assets';

/** What a layer leaves alone although it lies below. */
const FORBIDDEN: Readonly<Record<string, readonly string[]>> = {
  kit: ['api', 'workflows', 'state'],
  components: ['api', 'workflows'],
  screens: ['api', 'workflows'],
};

function problemOf(file: string, target: string): string | undefined {
  const [from = '', fromDomain] = file.split(path.sep);
  const [to = '', toDomain, toFolder] = target.split(path.sep);
  if (from === to) {
    const isForeignScreen = from === 'screens' && fromDomain !== toDomain && toFolder !== 'shared';
    return isForeignScreen ? `${toDomain} lends only what lies in its folder "shared"` : undefined;
  }
  if ([from, to].includes(ASSETS) || to === '..') return undefined;
  if (LAYERS.indexOf(to) > LAYERS.indexOf(from)) return `${from} lies below ${to}`;
  return FORBIDDEN[from]?.includes(to) ? `${from} does not use ${to}` : undefined;
}

const withoutEnding = (file: string) => file.replace(/(\.web)?\.tsx?$/, '');
const domainOf = (file: string) => file.split(path.sep, 2).join(path.sep);

function isShared(file: string): boolean {
  const [layer, , folder] = file.split(path.sep);
  return layer === 'screens' && folder === 'shared';
}

/** The modules in folders "shared" that other domains use, and what those are made of, without their endings. */
function findLentModules(files: ReturnType<typeof sourceImports>): Set<string> {
  const lent = new Set<string>();
  let before: number;
  do {
    before = lent.size;
    for (const [file, imports] of files) {
      const isLent = lent.has(withoutEnding(file));
      for (const { target } of imports) {
        if (target && isShared(target) && (isLent || domainOf(file) !== domainOf(target))) lent.add(target);
      }
    }
  } while (lent.size > before);
  return lent;
}

const files = sourceImports();
const problems: string[] = [];
for (const folder of readdirSync(source, { withFileTypes: true })) {
  const isKnown = !folder.isDirectory() || folder.name === ASSETS || LAYERS.includes(folder.name);
  if (!isKnown) problems.push(`${folder.name} is no layer: give it a place in the order`);
}
for (const [file, imports] of files) {
  for (const { specifier, target } of imports) {
    if (file.startsWith('workflows') && /^react(-native)?$/.test(specifier)) {
      problems.push(`${file}: workflows know no ${specifier}`);
    }
    const problem = target && problemOf(file, target);
    if (problem) problems.push(`${file} imports ${specifier}: ${problem}`);
  }
}
const lent = findLentModules(files);
for (const file of files.keys()) {
  if (isShared(file) && !lent.has(withoutEnding(file))) {
    problems.push(`${file} is lent to nobody: it belongs outside "shared"`);
  }
}

for (const problem of problems) console.error(problem);
if (problems.length > 0) process.exit(1);
console.log(`Layers hold in ${files.size} files`);
