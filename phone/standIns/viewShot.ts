import { createElement, type Ref, useImperativeHandle } from 'react';
import { Platform, View, type ViewProps } from 'react-native';
import type { CaptureOptions } from 'react-native-view-shot';
import { pathOf } from './device';
import { Directory, File, Paths } from './fileSystem';
import { newPicture } from './newPicture';

const isIOS = Platform.OS === 'ios';
const folder = isIOS ? new Directory(Paths.cache, 'tmp', 'ReactNative') : Paths.cache;

/** The first capture of a process deletes those of the one before. */
let isEmptied = !isIOS;
function emptyOnce() {
  if (!isEmptied && folder.exists) folder.delete();
  isEmptied = true;
}

export async function captureRef(view: object | null, options: CaptureOptions = {}) {
  if (!view || ('current' in view && !view.current)) throw new Error('There is no view to capture');
  const { width = 390, height = 390, format = 'png', result = 'tmpfile' } = options;
  emptyOnce();
  const uri = await newPicture(width, height, { format: format === 'png' ? 'png' : 'jpg', folder });
  // iOS names the file by its path, Android by its URL.
  if (result === 'tmpfile') return isIOS ? pathOf(uri) : uri;
  const base64 = await new File(uri).base64();
  return result === 'data-uri' ? `data:image/${format === 'png' ? 'png' : 'jpeg'};base64,${base64}` : base64;
}

export function releaseCapture() {}

interface Props extends ViewProps {
  ref?: Ref<{ capture(): Promise<string> }>;
  options?: CaptureOptions;
}

export default function ViewShot({ ref, options, ...props }: Props) {
  useImperativeHandle(ref, () => ({ capture: () => captureRef({}, options) }));
  return createElement(View, props);
}
