import { type ReactNode, type Ref, useEffect, useLayoutEffect, useRef } from 'react';
import { Text as NativeText, type TextProps, type TextStyle } from 'react-native';
import { isCentred } from './isCentred';
import { scaledInBrowser } from './scaledInBrowser';

export type Text = NativeText;

const STEP_PERCENT = 4;

function shrinkToFit(words: HTMLElement | null, smallestScale: number) {
  const box = words?.parentElement;
  if (!words || !box) return;
  // `scrollWidth` is rounded, but a fraction of a pixel is enough to bring the ellipsis.
  const isOneLine = getComputedStyle(box).whiteSpace === 'nowrap';
  const isBarelyCut = () =>
    isOneLine && words.getBoundingClientRect().width > box.getBoundingClientRect().width + 0.02;
  // Letters may reach a little out of their line; a line too many is far more.
  const overflows = () =>
    box.scrollWidth > box.clientWidth || isBarelyCut() || box.scrollHeight > box.clientHeight * 1.25;
  words.style.fontSize = '';
  for (
    let percent = 100 - STEP_PERCENT;
    percent >= smallestScale * 100 && overflows();
    percent -= STEP_PERCENT
  ) {
    words.style.fontSize = `${percent}%`;
  }
}

function Fitted({ smallestScale, children }: { smallestScale: number; children: ReactNode }) {
  const words = useRef<HTMLSpanElement>(null);
  // With the frame, whose layout is due anyway: measuring during the commit would lay the screen out once more.
  useLayoutEffect(() => {
    const frame = requestAnimationFrame(() => shrinkToFit(words.current, smallestScale));
    return () => cancelAnimationFrame(frame);
  });
  // A page that was hidden had nothing to measure.
  useEffect(() => {
    // In the next frame: an observer must not change the size that it is told of.
    const observer = new ResizeObserver(() =>
      requestAnimationFrame(() => shrinkToFit(words.current, smallestScale)),
    );
    if (words.current?.parentElement) observer.observe(words.current.parentElement);
    return () => observer.disconnect();
  }, [smallestScale]);
  return <span ref={words}>{children}</span>;
}

/** The framework's types know only what phones do. */
const evenLines = { textWrapStyle: 'balance' } as TextStyle;

/** The framework's text, with the `adjustsFontSizeToFit` that it lacks in a browser. */
export function Text(props: TextProps & { ref?: Ref<Text> }) {
  const style = isCentred(props.style) ? [scaledInBrowser(props), evenLines] : scaledInBrowser(props);
  if (!props.adjustsFontSizeToFit) return <NativeText {...props} style={style} />;
  return (
    <NativeText {...props} style={style}>
      <Fitted smallestScale={props.minimumFontScale ?? 0.5}>{props.children}</Fitted>
    </NativeText>
  );
}
