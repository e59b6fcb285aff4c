import { execFile } from 'node:child_process';
import fs from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';

const root = join(__dirname, '../..');

export interface NativeProjects {
  read(path: string): string;
  has(path: string): boolean;
  /** The packages whose native code React Native would compile into the application. */
  linkedPackages(platform: 'android' | 'ios'): Promise<string[]>;
  remove(): void;
}

/** Generates both native projects in a folder of their own; `files` are laid beside the configuration. */
export async function generateProjects(
  values: Record<string, string>,
  files: Record<string, string> = {},
): Promise<NativeProjects> {
  const folder = fs.mkdtempSync(join(tmpdir(), 'lumora-projects-'));
  for (const entry of fs.readdirSync(root, { withFileTypes: true })) {
    const [from, to] = [join(root, entry.name), join(folder, entry.name)];
    // Generating rewrites package.json, so files are copied.
    if (entry.isFile() && /\.(js|json|ts)$/.test(entry.name)) fs.copyFileSync(from, to);
    else if (entry.isDirectory() && !/^(\.|android$|ios$)/.test(entry.name)) fs.symlinkSync(from, to);
  }
  for (const [name, content] of Object.entries(files)) fs.writeFileSync(join(folder, name), content);

  const { PATH, HOME } = process.env;
  const env = { PATH, HOME, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', ...values };
  const npx = (...args: string[]) =>
    promisify(execFile)('npx', args, { cwd: folder, env: { ...env, NODE_ENV: 'production' } });
  await npx('expo', 'prebuild', '--no-install');

  return {
    read: path => fs.readFileSync(join(folder, path), 'utf8'),
    has: path => fs.existsSync(join(folder, path)),
    async linkedPackages(platform) {
      const { stdout } = await npx(
        'expo-modules-autolinking',
        'react-native-config',
        '--json',
        '-p',
        platform,
      );
      return Object.keys(JSON.parse(stdout).dependencies);
    },
    remove: () => fs.rmSync(folder, { recursive: true }),
  };
}
