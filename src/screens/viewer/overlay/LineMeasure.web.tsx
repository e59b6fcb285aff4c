/*
 * Finds the first lines of a text in a browser by laying it out unseen and comparing the boxes of
 * its characters. The effect measures after each change of text or window width and reports
 * through the latest onLines, which is not a dependency itself.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { Text } from '@/kit/text/Text';
import { type LineMeasureProps, MEASURED_LINES, unseen } from './lineMeasureProps';

/** A browser reports no lines; a line ends where a character lies below the line's first. */
function firstLines(node: Node, text: string): string[] {
  const range = document.createRange();
  const boxAt = (index: number) => {
    range.setStart(node, index);
    range.setEnd(node, index + 1);
    return range.getClientRects()[0];
  };
  const lines: string[] = [];
  for (let start = 0; start < text.length && lines.length < MEASURED_LINES; ) {
    const first = boxAt(start);
    // Half a line of tolerance keeps characters of uneven height together: with a top of 100 and a
    // height of 20, one at 104 stays and one at 120 starts the next line.
    const below = first ? first.top + first.height / 2 : Number.POSITIVE_INFINITY;
    let end = start + 1;
    while (end < text.length && (boxAt(end)?.top ?? 0) < below) end += 1;
    lines.push(text.slice(start, end));
    start = end;
  }
  return lines;
}

export function LineMeasure({ text, style, onLines }: LineMeasureProps) {
  const view = useRef<Text>(null);
  const { width } = useSafeAreaFrame();
  const report = useEffectEvent(onLines);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the lines change with the width
  useEffect(() => {
    // Without a text node an empty list is reported, so the caller still learns that measuring is
    // done.
    const node = view.current instanceof HTMLElement ? view.current.firstChild : null;
    report({ text, lines: node ? firstLines(node, text) : [] });
  }, [text, width]);
  return (
    <Text ref={view} aria-hidden style={[style, unseen]}>
      {text}
    </Text>
  );
}
