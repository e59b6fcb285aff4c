import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { API, type Checker, SymbolFlags, type Type, TypeFlags } from 'typescript/sync';
import { SAVED_STATE_VERSION } from '../src/app/savedState/migrations';

// Holds the shape of the saved state, since phones come to a new version with what an old one has written.
// With "--write" it takes the present shape down.

interface Shape {
  version: number;
  /** A digest of what each slice holds. */
  slices: Record<string, string>;
}

/** After a start the service gives these again, so a migration may leave them out. */
const FETCHED_AGAIN = [
  'abtesting',
  'activityFeed',
  'albums',
  'badges',
  'braze',
  'digitalSuccession',
  'emailShield',
  'framePairing',
  'frames',
  'friendActivities',
  'friends',
  'playlists',
  'sharedPlaylists',
  'socialData',
  'systemMessage',
  'userActivities',
];

const root = path.resolve(__dirname, '..');
const savedState = path.join(root, 'src/app/savedState/savedState.ts');
const taken = path.join(root, 'src/app/savedState/savedShape.json');

const digest = (text: string) => createHash('sha256').update(text).digest('hex').slice(0, 12);

/** Reads a type as what it holds, whatever its parts are called and in which order they stand. */
function createReader(checker: Checker) {
  const known = new Map<number, string>();

  function readRecord(type: Type): string {
    const fields = checker.getPropertiesOfType(type).map(field => {
      const mark = field.flags & SymbolFlags.Optional ? '?' : '';
      return `${field.name}${mark}: ${read(checker.getTypeOfSymbol(field))}`;
    });
    const maps = type
      .getIndexInfos()
      .map(({ keyType, valueType }) => `[${read(keyType)}]: ${read(valueType)}`);
    return `{ ${[...fields, ...maps].sort().join('; ')} }`;
  }

  function readWhole(type: Type): string {
    if (type.isUnionType()) {
      const parts = type.getTypes().filter(({ flags }) => !(flags & TypeFlags.Undefined));
      return [...new Set(parts.map(read))].sort().join(' | ');
    }
    if (checker.isArrayLikeType(type) && type.isTypeReference()) {
      return `[${checker.getTypeArguments(type).map(read).join(', ')}]`;
    }
    const isRecord = type.flags & (TypeFlags.Object | TypeFlags.Intersection);
    return isRecord ? readRecord(type) : checker.typeToString(type);
  }

  function read(type: Type): string {
    const held = known.get(type.id);
    if (held) return held;
    known.set(type.id, 'itself');
    const text = readWhole(type);
    known.set(type.id, text);
    return text;
  }
  return read;
}

function presentShape(): Shape {
  const api = new API({ cwd: root });
  try {
    const snapshot = api.createSnapshot({ openProjects: [path.join(root, 'tsconfig.json')] });
    const checker = snapshot.getProjects()[0]?.checker;
    const file = checker?.getSymbolOfSourceFile(savedState);
    const saved = file && checker?.getExportsOfModule(file).find(({ name }) => name === 'SavedState');
    if (!checker || !saved) throw new Error(`${savedState} does not say what is saved`);
    const read = createReader(checker);
    const slices = checker.getPropertiesOfType(checker.getDeclaredTypeOfSymbol(saved));
    const digests = slices.map(slice => [slice.name, digest(read(checker.getTypeOfSymbol(slice)))]);
    return { version: SAVED_STATE_VERSION, slices: Object.fromEntries(digests.sort()) };
  } finally {
    api.close();
  }
}

const present = presentShape();
if (process.argv.includes('--write')) {
  writeFileSync(taken, `${JSON.stringify(present, null, 2)}\n`);
  process.exit();
}
const last: Shape = JSON.parse(readFileSync(taken, 'utf8'));
const names = Object.keys({ ...last.slices, ...present.slices });
const changed = names.filter(name => last.slices[name] !== present.slices[name]);
if (changed.length === 0 && last.version === present.version) {
  console.log(`The saved state has the shape of version ${present.version}`);
  process.exit();
}

const refetched = changed.filter(name => FETCHED_AGAIN.includes(name));
const migration = `
Phones hold what an earlier version has saved. Does each stored copy still fit, as after a new optional field?
If not, raise SAVED_STATE_VERSION in src/app/savedState/migrations.ts and add a migration to the new number.
What is fetched again after the start may be left out there: ${refetched.join(', ') || 'none of these'}.`;
console.error(`The saved state has another shape than when it was last taken down: ${changed.join(', ') || 'its version'}.
${last.version === present.version ? migration : ''}
Then take the new one down: npx tsx scripts/checkSavedShape.ts --write`);
process.exit(1);
