/*
 * Drives the editor's hooks together, without any views, and checks the edits and undo steps they
 * produce. openEditor joins useEditSteps and useEditing as one object, and each test acts through
 * touch or key. The difference matters: touch ends the current undo step first, while key leaves
 * that to a pause or a new stroke.
 */
import { act, renderHook } from '@testing-library/react-native';
import { isPainted } from './photoEdits';
import { useEditing } from './useEditing';
import { useEditSteps } from './useEditSteps';

const file = { uri: 'photo.jpg', width: 1600, height: 1200, fileSize: 1 };

function openEditor() {
  const { result } = renderHook(() => {
    const steps = useEditSteps();
    return { ...steps, ...useEditing({ ...steps, photo: file, thumbnail: file, soft: file }) };
  });
  return {
    // A function, because every render brings a new result; a stored copy would keep calling
    // closures over old edits.
    editor: () => result.current,
    /** As a finger does it, or a key when nothing is touched. */
    touch: (change: () => void) =>
      act(() => {
        result.current.noticeTouch();
        change();
      }),
    key: (change: () => void) => act(change),
  };
}

/**
 * Longer than the 1000 ms after which useEditSteps begins a new step.
 */
const pause = () => jest.advanceTimersByTime(1500);

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

// The blank text keeps its position and angle while it stays selected, yet does not count as
// painted.
test('a text that was emptied keeps its place until something else is chosen', () => {
  const { editor, touch, key } = openEditor();
  touch(() => editor().choose('text'));
  key(() => editor().texts.write('A'));
  touch(() => editor().items.change(() => ({ at: { x: 0.2, y: 0.9 }, angle: 30 })));
  key(() => editor().texts.write(''));
  expect(isPainted(editor().edits)).toBe(false);
  key(() => editor().texts.write('B'));
  expect(editor().edits.items).toMatchObject([{ text: 'B', at: { x: 0.2, y: 0.9 }, angle: 30 }]);

  key(() => editor().texts.write(''));
  // Going to stickers and back makes choose look for the last text that is not blank; there is
  // none, so nothing is selected.
  touch(() => editor().choose('sticker'));
  touch(() => editor().choose('text'));
  expect(editor().items.selected).toBeUndefined();
});

test('a line that was too long grows back to its chosen size, and the next text begins with that', () => {
  const { editor, touch, key } = openEditor();
  touch(() => editor().choose('text'));
  key(() => editor().texts.write('Our summer by the sea and in the mountains'));
  expect(editor().texts.current.size).toBeLessThan(5);
  // The pen is given the shrunken size, as when only the ink is changed. That must not replace the
  // chosen size of 9.
  touch(() => editor().texts.setPen({ ink: 'red', size: editor().texts.current.size }));
  key(() => editor().texts.write('Our summer'));
  expect(editor().texts.current.size).toBe(9);
  touch(() => editor().texts.add());
  expect(editor().texts.current).toMatchObject({ ink: 'red', size: 9, text: '' });
});

test('without a finger, a pause ends what one Undo takes back', () => {
  const { editor, key } = openEditor();
  const brighten = (brightness: number) =>
    key(() => editor().change({ adjusted: { ...editor().edits.adjusted, brightness } }));
  // 1 and 2 follow without a pause and share a step; 3 gets its own. The first undo therefore
  // returns to 2, the second to the unedited photo.
  brighten(1);
  brighten(2);
  pause();
  brighten(3);
  key(() => editor().undo());
  expect(editor().edits.adjusted.brightness).toBe(2);
  key(() => editor().undo());
  expect(editor().canUndo).toBe(false);
});

test('a second finger takes back the dot of the first, but no stroke', () => {
  const { editor, touch, key } = openEditor();
  const draw = (points: number) => {
    touch(() => editor().brush.begin({ x: 0, y: 0 }));
    for (let x = 1; x < points; x++) key(() => editor().brush.extend({ x: x / 100, y: 0 }));
    touch(() => editor().brush.interrupt());
    // After interrupt there is no current stroke, so this late point must be ignored.
    key(() => editor().brush.extend({ x: 1, y: 1 }));
  };
  // Two points are fewer than the 8 that make a stroke count, so the edits from before it return
  // and its step goes too.
  draw(2);
  expect(editor()).toMatchObject({ canUndo: false, edits: { strokes: [] } });
  draw(30);
  expect(editor().edits.strokes.map(({ points }) => points.length)).toEqual([30]);
});

test('a stroke is one step, however long the finger rests on it', () => {
  const { editor, touch, key } = openEditor();
  touch(() => editor().brush.begin({ x: 0, y: 0 }));
  key(() => editor().brush.extend({ x: 0.1, y: 0 }));
  // The pause would end a step, but the next point continues a stroke with the same first point.
  pause();
  key(() => editor().brush.extend({ x: 0.2, y: 0 }));
  key(() => editor().undo());
  expect(editor().edits.strokes).toEqual([]);
});

test('the next stroke is a step of its own, although its first point comes before its touch is noticed', () => {
  const { editor, touch, key } = openEditor();
  touch(() => editor().brush.begin({ x: 0, y: 0 }));
  // begin without a noticed touch: the longer list of strokes alone has to start the new step.
  key(() => editor().brush.begin({ x: 0, y: 0.5 }));
  // This touch comes late and must not split the second stroke, so one undo removes it whole and
  // leaves the first with its single point.
  touch(() => editor().brush.extend({ x: 0.2, y: 0.5 }));
  key(() => editor().undo());
  expect(editor().edits.strokes.map(({ points }) => points.length)).toEqual([1]);
});
