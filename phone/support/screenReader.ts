import { screen } from '@testing-library/react-native/pure';
import { AccessibilityInfo, Platform, StyleSheet } from 'react-native';
import type { Element } from './element';

export interface Stop {
  name: string;
  role: string | undefined;
  /** What is said of its state and value. */
  state: string;
  /** What can be done besides a double tap, in the words of the phone's menu. */
  actions: string[];
  element: Element;
}

const isIOS = Platform.OS === 'ios';
const states = ['busy', 'checked', 'disabled', 'expanded', 'selected'] as const;
const values = ['min', 'max', 'now', 'text'] as const;

/** Which `aria-` properties a component translates for its native view; all others, scroll views among them, none. */
const translated: Record<string, readonly string[]> = {
  View: ['label', 'hidden', 'live', ...states, ...values.map(name => `value${name}`)],
  Text: ['label', 'hidden', ...states],
  TextInput: ['label', 'hidden', ...states],
  Image: ['label', 'hidden', ...states],
};

/** The phones know different roles; these have another name there, or none. */
const roles: Record<string, string | undefined> = {
  heading: 'header',
  img: 'image',
  searchbox: isIOS ? undefined : 'search',
  slider: isIOS ? undefined : 'adjustable',
  dialog: undefined,
  status: undefined,
  presentation: undefined,
  none: undefined,
};

const isHost = ({ type }: Element) => typeof type === 'string';
const isA = ({ type }: Element, kind: RegExp) => kind.test(String(type));

/** What the native view is told; the tests' stand-ins for the framework's components hand everything on as it is. */
function readNative(element: Element) {
  const { type, props } = element;
  const aria = (name: string) =>
    translated[String(type)]?.includes(name) ? (props[`aria-${name}`] ?? undefined) : undefined;
  const pick = <Name extends string>(names: readonly Name[], given: object | undefined, prefix = '') =>
    Object.fromEntries(
      names.map(name => [name, aria(prefix + name) ?? given?.[name as keyof typeof given]]),
    ) as Record<Name, unknown>;
  const role = props.role ?? props.accessibilityRole;
  const isHidden =
    StyleSheet.flatten(props.style)?.display === 'none' ||
    aria('hidden') === true ||
    (isIOS
      ? props.accessibilityElementsHidden === true
      : props.importantForAccessibility === 'no-hide-descendants');
  const isControl = isA(element, /TextInput|Switch|Slider/);
  const isPressedText = isA(element, /^Text$/) && !!(props.onPress || props.onLongPress);
  const byDefault = isControl || (isA(element, /^Text$/) && (isIOS || isPressedText));
  return {
    isHidden,
    isStop: (props.accessible ?? byDefault) && (isIOS || props.importantForAccessibility !== 'no'),
    /** Android only: it is left out, and what is in it is not. */
    isUnimportant: !isIOS && props.importantForAccessibility === 'no',
    label: aria('label') ?? props.accessibilityLabel ?? props.alt,
    role: role in roles ? roles[role] : (role ?? (isA(element, /Switch/) ? 'switch' : undefined)),
    state: { ...pick(states, props.accessibilityState), disabled: readDisabled(element, aria('disabled')) },
    value: pick(values, props.accessibilityValue, 'value'),
    // Android's scroll views have a delegate of their own, which knows none.
    actions: (!isIOS && isA(element, /ScrollView/) ? undefined : props.accessibilityActions) ?? [],
    isLive: !isIOS && /polite|assertive/.test(aria('live') ?? props.accessibilityLiveRegion ?? ''),
  };
}

const readDisabled = ({ props }: Element, aria: unknown) =>
  aria ?? props.accessibilityState?.disabled ?? (props.editable === false || undefined);

/** The icon font lies in an area of Unicode that has no names. */
const withoutGlyphs = (text: string) => text.replace(/[\uE000-\uF8FF]/g, '').trim();

const textOf = (element: Element): string =>
  element.children.map(child => (typeof child === 'string' ? child : textOf(child))).join('');

function hostsIn(element: Element): Element[] {
  const hosts = element.children.flatMap(child => {
    if (typeof child === 'string') return [];
    return isHost(child) ? [child] : hostsIn(child);
  });
  // A page covers those before it, a tab that is away is not there, and an iPhone keeps to a modal view.
  const pages = hosts.filter(host => isA(host, /^RNSScreen$/) && host.props.activityState !== 0);
  if (isA(element, /^RNSScreenStack$/)) return pages.slice(-1);
  const modal = isIOS && hosts.findLast(({ props }) => props.accessibilityViewIsModal === true);
  return modal ? [modal] : hosts.filter(host => !isA(host, /^RNSScreen$/) || pages.includes(host));
}

/** A view without a name of its own is called by what it holds. */
function nameOf(element: Element): string {
  const { label } = readNative(element);
  if (label) return label;
  if (isA(element, /^Text$/)) return withoutGlyphs(textOf(element));
  if (isA(element, /TextInput/)) return element.props.placeholder ?? '';
  return (
    hostsIn(element)
      .map(part => ({ part, native: readNative(part) }))
      // On Android a part that is a stop itself is left out.
      .filter(({ native }) => !native.isHidden && !native.isUnimportant && (isIOS || !native.isStop))
      .map(({ part }) => nameOf(part))
      .filter(Boolean)
      .join(', ')
  );
}

function stateOf(element: Element): string {
  const { state, value } = readNative(element);
  const { props } = element;
  const said = Object.entries(state)
    .filter(([name, is]) => is || (is === false && !/busy|disabled/.test(name)))
    .map(([name, is]) => (is ? name : `not ${name}`));
  const position = props.on ?? props.value;
  const isOn = typeof position === 'boolean' ? [position ? 'on' : 'off'] : [];
  const { text, now = isA(element, /Slider/) ? position : undefined } = value;
  return [...said, ...isOn, text ?? now ?? ''].filter(part => part !== '').join(', ');
}

function stopsIn(element: Element, isInStop = false): Stop[] {
  const { isHidden, isStop, isUnimportant, label, role, actions } = readNative(element);
  if (isHidden) return [];
  const stop = () => ({
    name: nameOf(element),
    role,
    state: stateOf(element),
    actions: actions.map(({ name, label: words }: { name: string; label?: string }) => words ?? name),
    element,
  });
  // An iPhone finds nothing inside an element.
  if (isIOS) return isStop ? [stop()] : hostsIn(element).flatMap(part => stopsIn(part));
  // Android also stops at a text or a named view that belongs to no element.
  const isLoose = !isInStop && !isUnimportant && !!(label || (isA(element, /^Text$/) && nameOf(element)));
  const inner = isA(element, /^Text$/)
    ? []
    : hostsIn(element).flatMap(part => stopsIn(part, isInStop || isStop));
  return isStop || isLoose ? [stop(), ...inner] : inner;
}

/** The window in front: an open modal lies over the whole application. */
function frontWindow(): Element {
  const modals: Element[] = screen.UNSAFE_root.findAll(
    (element: Element) => isHost(element) && isA(element, /^(Modal|RCTModalHostView)$/),
  );
  return modals.at(-1) ?? screen.UNSAFE_root;
}

/** The stops of VoiceOver or TalkBack on the screen in front, in their order. */
export const screenReaderStops = (): Stop[] => hostsIn(frontWindow()).flatMap(part => stopsIn(part));

/** The foremost stop with this name. */
export function stopNamed(name: string | RegExp): Stop {
  const stops = screenReaderStops();
  const found = stops.findLast(stop => (name instanceof RegExp ? name.test(stop.name) : stop.name === name));
  if (!found) throw new Error(`No stop "${name}" among: ${stops.map(stop => stop.name).join(' | ')}`);
  return found;
}

function placeOf({ parent }: Element): string {
  const names: string[] = [];
  for (let around = parent; around && names.length < 6; around = around.parent) {
    if (typeof around.type === 'function' && around.type.name) names.push(around.type.name);
  }
  return names.join(' < ');
}

function faultOf({ name, role = '', state, actions, element }: Stop) {
  if (!name) return `has no name (${role})`;
  if (/^(checkbox|radio|switch)$/.test(role) && !/checked|on|off/.test(state))
    return 'does not say its state';
  if (role === 'tab' && !state.includes('selected')) return 'does not say whether it is selected';
  if (/^(adjustable|progressbar)$/.test(role) && !state) return 'does not say its value';
  if (!isIOS && role === 'adjustable' && !isA(element, /Slider/) && !actions.includes('increment'))
    return 'cannot be adjusted';
  const isTurned = !!element.props.onAccessibilityAction && actions.length === 0;
  if (isIOS && isTurned && role !== 'adjustable') return 'is not turned by a swipe';
  if (isIOS && actions.includes('increment')) return 'has an action that is called in English only';
  return undefined;
}

/** Pictures that load side by side say so each. */
const repeats = ({ name, element }: Stop, before: Stop | undefined) =>
  name === before?.name && !isA(element, /ActivityIndicator/);

/** What a user who does not see the screen would stumble over. */
export const spokenFaults = () =>
  screenReaderStops().flatMap((stop, index, stops) => {
    const fault = faultOf(stop) ?? (repeats(stop, stops[index - 1]) ? 'is said twice' : undefined);
    return fault ? [`"${stop.name}" ${fault}: ${placeOf(stop.element)}`] : [];
  });

/** What the phone says of itself, the last one last: what it was told to, and on Android what stands in a live region. */
export function announcements(): string[] {
  const told = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls;
  const regions: Element[] = screen.UNSAFE_root.findAll(
    (element: Element) => isHost(element) && readNative(element).isLive,
  );
  return [...told.map(([text]) => text), ...regions.map(nameOf).filter(Boolean)];
}
