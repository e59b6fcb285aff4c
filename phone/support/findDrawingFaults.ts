import { Platform, StyleSheet } from 'react-native';
import { GestureDetector, type GestureType } from 'react-native-gesture-handler';
import type { Element } from './element';

// A restart of the application loads this module again; looking imports up for every view takes longer than all checks.
const { flatten } = StyleSheet;
const isIOS = Platform.OS === 'ios';
const Detector = GestureDetector;

const knownStyles: object = jest.requireActual(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
).default;

const BROWSER_VALUE = /^(clip|fixed|sticky|grid|block|inline.*|calc\(.*|-?[\d.]+(px|vh|vw|r?em))$/;
/** Reanimated takes these out of a style before it reaches a view. */
const ANIMATED_STYLE = /^(animation|transition)/;

const isHost = ({ type }: Element) => typeof type === 'string';

/** The nearest components around an element, so that a fault can be found in the source. */
function placeOf(element: Element): string {
  const names: string[] = [];
  for (let around = element.parent; around && names.length < 4; around = around.parent) {
    if (typeof around.type === 'function' && around.type.name) names.push(around.type.name);
  }
  return names.join(' < ');
}

function styleFaults({ type, props }: Element): string[] {
  // Drawings have attributes of their own.
  if (String(type).startsWith('RNSVG')) return [];
  return Object.entries(flatten(props.style) ?? {})
    .filter(([name, value]) => value !== undefined && !ANIMATED_STYLE.test(name))
    .filter(
      ([name, value]) =>
        !(name in knownStyles) ||
        Number.isNaN(value) ||
        BROWSER_VALUE.test(String(value)) ||
        (name === 'fontSize' && !(Number(value) > 0)),
    )
    .map(([name, value]) => `Phones do not know the style ${name}: ${value}`);
}

/** Our fonts are loaded for plain text only; for bold one Android looks elsewhere and finds the phone's own. */
function fontFaults({ type, props }: Element): string[] {
  const { fontFamily, fontWeight } = flatten(props.style) ?? {};
  const isBold = fontWeight === 'bold' || Number(fontWeight) >= 700;
  return String(type) === 'Text' && fontFamily && isBold
    ? [`Android shows bold ${fontFamily} in another font`]
    : [];
}

function isInText(element: Element | null): boolean {
  if (!element) return false;
  return isHost(element) ? /Text|TSpan/.test(String(element.type)) : isInText(element.parent);
}

const textFaults = (element: Element) =>
  element.children
    .filter(child => typeof child === 'string' && child !== '' && !isInText(element))
    .map(text => `Raw text outside Text: "${text}"`);

function gestureFaults({ props }: Element): string[] {
  const gestures: GestureType[] = props.gesture.toGestureArray();
  return gestures
    .filter(({ config, handlers }) => !config.runOnJS && handlers.isWorklet.includes(false))
    .map(
      ({ handlerName }) => `A callback of ${handlerName} is no worklet and not marked to run in JavaScript`,
    );
}

/** Since version 26 iOS lays glass behind whatever stands at the sides of a header. */
const headerFaults = ({ type, props }: Element) =>
  String(type) === 'RNSScreenStackHeaderSubview' &&
  /left|right/.test(props.type) &&
  !props.hidesSharedBackground
    ? [`iOS draws glass behind the ${props.type} of this header`]
    : [];

const SMALL_PICTURE = 100;

/** The picture view decodes and keeps a photo of the camera roll like one that it has downloaded. */
function pictureFaults({ type, props }: Element): string[] {
  const isLocal = props.source?.some?.(({ uri }: { uri?: string }) => uri?.startsWith('file:'));
  if (!String(type).endsWith('ExpoImage') || !isLocal) return [];
  const isSmall = Number(flatten(props.style)?.width) < SMALL_PICTURE;
  return [
    ...(props.cachePolicy === 'none' ? [] : ['A file of the phone is copied into the picture cache']),
    ...(isSmall && !props.enforceEarlyResizing ? ['A whole photo is decoded for a small view'] : []),
  ];
}

/** Android takes these words for the sensor's: they hold against a locked rotation, and upside down, too. */
const turningFaults = ({ type, props }: Element) =>
  String(type) === 'RNSScreen' && /^(all|portrait|landscape)$/.test(props.screenOrientation)
    ? [`With "${props.screenOrientation}" this screen turns against the user's will`]
    : [];

/** Before version 10 Android draws no shadow within a view; what it alone outlines is not to be seen there. */
const shadowFaults = ({ props }: Element) =>
  /\binset\b/.test(String(flatten(props.style)?.boxShadow))
    ? ['Older versions of Android leave this outline out']
    : [];

/** Android's video view reports how a touch begins, but not that a gesture took it over: the next press is lost. */
function videoFaults({ type, parent }: Element): string[] {
  if (String(type) !== 'VideoView') return [];
  for (let around = parent; around; around = around.parent) {
    if (/^(none|box-only)$/.test(flatten(around.props.style)?.pointerEvents)) return [];
    if (around.type === Detector) return ['A video within a gesture takes touches'];
  }
  return [];
}

function viewsAround({ parent }: Element): Element[] {
  return parent ? [parent, ...viewsAround(parent)] : [];
}

/** While a field has the keyboard, the first press within such a list would only close it. */
function keyboardFaults(elements: Element[]): string[] {
  const lists = elements.filter(
    ({ type, props }) => String(type) === 'RCTScrollView' && !props.keyboardShouldPersistTaps,
  );
  if (lists.length === 0) return [];
  const aroundFields = elements.filter(({ type }) => String(type) === 'TextInput').map(viewsAround);
  const isWindow = ({ type }: Element) => /^(Modal|RNSScreen)$/.test(String(type));
  const windows = new Set(aroundFields.map(views => views.find(isWindow)));
  // A list also decides about the windows that its rows open.
  const holders = new Set(aroundFields.flat());
  return lists
    .filter(list => holders.has(list) || viewsAround(list).some(view => windows.has(view)))
    .map(list => `A list beside a text field takes the first press (in ${placeOf(list)})`);
}

function faultsOf(element: Element): string[] {
  if (element.type === Detector) return gestureFaults(element);
  if (!isHost(element)) return textFaults(element);
  if (/^[a-z]/.test(String(element.type))) return [`DOM element <${element.type}>`];
  const systemFaults = isIOS
    ? [...headerFaults(element), ...pictureFaults(element)]
    : [...turningFaults(element), ...fontFaults(element), ...shadowFaults(element), ...videoFaults(element)];
  return [...textFaults(element), ...styleFaults(element), ...systemFaults];
}

/** What the test renderer puts up with and a phone does not. */
export const findDrawingFaults = (elements: Element[]): string[] => [
  ...elements.flatMap(element => faultsOf(element).map(fault => `${fault} (in ${placeOf(element)})`)),
  ...keyboardFaults(elements.filter(isHost)),
];
