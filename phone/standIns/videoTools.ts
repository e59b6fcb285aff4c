import { existsSync } from 'node:fs';
import { copyFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Platform } from 'react-native';
import appState from './appState';
import { builtSource } from './builtConfig';
import { device, pathOf, subscribe, toScript } from './device';
import { Directory, Paths } from './fileSystem';
import { newPicture } from './newPicture';

/** Where it leaves its results; they are named by the second in which it began. */
const outputPath = () => join(device.folder, `trimmedVideo_${Math.floor(Date.now() / 1000)}.mp4`);
const asReported = (path: string) => (Platform.OS === 'ios' ? `file://${path}` : path);

interface EditorConfig {
  cancelDialogConfirmText: string;
  enableEditTools: boolean;
}

let editor: EditorConfig | undefined;

const emitter = (event: string) => (listener: (value: unknown) => void) =>
  subscribe(`videoEditor.${event}`, listener);

/** Whether the script hears of what happens. On an iPhone the first of these calls decides, for the whole process. */
let isHeard: boolean | undefined = Platform.OS === 'android' ? true : undefined;

function begin(method: 'showEditor' | 'trim') {
  if (isHeard !== undefined) return;
  const [, rest = ''] = builtSource('react-native-video-trim', 'ios/VideoTrim.mm').split(
    `- (void)${method}:`,
  );
  isHeard = rest.slice(0, rest.indexOf('\n}')).includes('delegate = self');
}

function tell(event: string, value?: object) {
  if (isHeard) device.events.emit(`videoEditor.${event}`, value);
}

function hide() {
  if (!editor) return;
  editor = undefined;
  tell('onHide');
}

/** What the user does in the editor. */
export const videoEditor = {
  config: () => editor,
  /** The edited file, which only the test knows; the reported length is that of the original. */
  async save({ uri }: { uri: string }) {
    const path = outputPath();
    await copyFile(pathOf(uri), path);
    tell('onFinishTrimming', { outputPath: asReported(path), startTime: 0, endTime: 0, duration: 0 });
    hide();
  },
  /** iOS closes the editor after that, Android leaves its progress bar over it. */
  failToSave() {
    tell('onError', { message: 'Command failed', errorCode: 'TRIMMING_FAILED' });
    if (Platform.OS === 'ios') hide();
  },
  leave() {
    tell('onCancel');
    hide();
  },
};

export const trimmer = {
  __esModule: true,
  default: {
    onFinishTrimming: emitter('onFinishTrimming'),
    onError: emitter('onError'),
    onHide: emitter('onHide'),
  },
  showEditor(file: string, config: EditorConfig) {
    if (!existsSync(pathOf(file))) throw new Error(`There is no file ${file}`);
    begin('showEditor');
    // A second one is not opened.
    editor ??= config;
  },
  closeEditor: hide,
  /** Writes over what has the same name. It cuts nothing here. */
  async trim(uri: string) {
    begin('trim');
    const path = outputPath();
    // An iPhone takes the encoder from an application that is out of sight.
    let hasEncoder = Platform.OS === 'android' || appState.currentState !== 'background';
    const absence = subscribe('appState.change', status => {
      if (Platform.OS === 'ios' && status === 'background') hasEncoder = false;
    });
    // On Android the tool beneath takes "file:" away and reads no escapes.
    await toScript(copyFile(Platform.OS === 'ios' ? pathOf(uri) : uri.replace(/^file:/, ''), path));
    absence.remove();
    if (!hasEncoder) throw new Error('Command failed with rc 1');
    return { success: true, outputPath: asReported(path) };
  },
};

/** The first picture of most videos comes a moment after their start. In ms. */
const FIRST_PICTURE = 33;

export const thumbnails = {
  /** As large as the video itself. An iPhone takes the picture of exactly that moment or none, Android the nearest. */
  async getThumbnailAsync(_video: string, { time = 0 }: { time?: number } = {}) {
    if (Platform.OS === 'ios' && time < FIRST_PICTURE) throw new Error('Cannot Open');
    const folder = new Directory(Paths.cache, 'VideoThumbnails');
    return { uri: await newPicture(1920, 1080, { folder }), width: 1920, height: 1080 };
  },
};
