/*
 * Tests the way of a photo or video from the file chooser through the preview and the editor to
 * the service. Most tests begin with pick, which signs in and chooses files, and end with arrival,
 * which sends them and reads the stored record and its bytes from the service's world. In between
 * they work the tools with drags, keys and fingers. Results are judged by pixels: drawn test
 * pictures have known colours, so the screen and the sent file can be compared with fixed values
 * or with each other.
 */
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import type { Service } from '../service/startService';
import { expect, openLogin, signIn, test } from './lumoraTest';
import { faultsOfScreen, watchPage } from './routes/pageWatch';

type Files = Parameters<Page['setInputFiles']>[1];

/**
 * The drawing is turned into a PNG in memory. Where the shapes leave the ground bare it stays
 * transparent, on which the test with the red dot relies.
 */
async function picture(name: string, shapes: string) {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="1600" height="1200">${shapes}</svg>`;
  return { name, mimeType: 'image/png', buffer: await sharp(Buffer.from(drawing)).png().toBuffer() };
}

/** Black on the left, white on the right. */
const halves = () =>
  picture('halves.png', '<rect width="1600" height="1200" fill="#fff"/><rect width="800" height="1200"/>');

/**
 * A look is a query that is added to the address of the app, so the page must already stand on the
 * service. The function ends when the files are handed over, not when the preview has drawn them.
 */
async function pick(page: Page, files: Files, look = '') {
  if (look) await page.goto(new URL(`/app/${look}`, page.url()).href);
  await openLogin(page);
  await signIn(page, 'hannah');
  await page.getByTestId('tabPhotos').click();
  await page.getByTestId('plusButton').click();
  // The promise is kept without awaiting it: the chooser opens only through the click below, so
  // awaiting here would never end.
  const dialogue = page.waitForEvent('filechooser');
  await page.getByTestId('Photos').click();
  await (await dialogue).setFiles(files);
}

/**
 * Expects the page on which the album is chosen, so PhotoSend has to be pressed first. The picture
 * is found by its file name, which therefore must not occur twice in the world.
 */
async function arrival(page: Page, { world }: Service, name: string) {
  await page.getByRole('checkbox', { name: 'Living Room' }).click();
  await page.getByTestId('Send').click();
  const find = () => [...world.pictures.values()].find(({ filename }) => filename === name);
  await expect.poll(find).toBeDefined();
  // Found again after the poll, which only waits and hands nothing back. The record and its bytes
  // are joined, so callers can check either.
  return { ...find(), file: world.files.get(find()?.key ?? '') };
}

async function pixelsOf(file: Buffer | undefined) {
  const { data, info } = await sharp(file).raw().toBuffer({ resolveWithObject: true });
  // Takes fractions from 0 to below 1, so one spot can be read from pictures of different sizes.
  // With 1200 x 1200 pixels and three channels, the middle starts at (600 * 1200 + 600) * 3 =
  // 2,161,800. Alpha is left out.
  function at(x: number, y: number) {
    const start = (Math.floor(y * info.height) * info.width + Math.floor(x * info.width)) * info.channels;
    return [...data.subarray(start, start + 3)];
  }
  return { size: [info.width, info.height], at };
}

/**
 * Each channel may be off by up to 11, which leaves room for the losses of scaling and
 * compression.
 */
const isNear = (pixel: number[], wanted: number[]) =>
  pixel.every((value, index) => Math.abs(value - (wanted[index] ?? 0)) < 12);

/** From and to are fractions of the element. */
async function drag(page: Page, testId: string, from: [number, number], to: [number, number]) {
  const box = await page.getByTestId(testId).boundingBox();
  if (!box) throw new Error(`${testId} is not shown`);
  await page.mouse.move(box.x + from[0] * box.width, box.y + from[1] * box.height);
  await page.mouse.down();
  await page.mouse.move(box.x + to[0] * box.width, box.y + to[1] * box.height, { steps: 12 });
  await page.mouse.up();
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const openTool = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

/** How the photo is changed with each tool. */
const changes: [tool: string, change: (page: Page) => Promise<void>][] = [
  [
    'Transform',
    async page => {
      await button(page, 'Rotate').click();
      await button(page, 'Mirror').click();
      await button(page, 'Square').click();
    },
  ],
  ['Filter', page => button(page, 'Plum').click()],
  ['Adjustment', page => page.getByRole('slider', { name: 'Saturation' }).fill('-100')],
  [
    'Focus',
    async page => {
      await button(page, 'Band').click();
      await drag(page, 'grip', [0.5, 0.5], [-1.5, 0.5]);
      await drag(page, 'editedPhoto', [0.5, 0.5], [0.3, 0.6]);
    },
  ],
  [
    'Sticker',
    async page => {
      await button(page, 'Balloons').click();
      await drag(page, 'editedPhoto', [0.5, 0.5], [0.8, 0.3]);
      await drag(page, 'grip', [0.5, 0.5], [0.5, 1.5]);
    },
  ],
  ['Text', page => page.getByTestId('labelText').fill('Our summer')],
  [
    'Text Design',
    async page => {
      await page.getByTestId('labelText').fill('By the sea');
      await button(page, 'Ribbon').click();
      await button(page, 'Blue').click();
    },
  ],
  ['Overlay', page => button(page, 'Sunlight').click()],
  ['Frame', page => button(page, 'Gallery').click()],
  ['Brush', page => drag(page, 'editedPhoto', [0.2, 0.3], [0.8, 0.7])],
];

/** Colours that differ everywhere, so that nothing can be moved unnoticed. */
const meadow = (name: string) =>
  picture(
    name,
    `<defs><linearGradient id="sky" x2="1" y2="1"><stop stop-color="#58a"/><stop offset="1" stop-color="#fc8"/></linearGradient></defs>
    <rect width="1600" height="1200" fill="url(#sky)"/><circle cx="400" cy="300" r="160" fill="#fff"/>
    <rect y="800" width="1100" height="400" fill="#374"/><circle cx="1200" cy="800" r="220" fill="#c33"/>`,
  );

/** The mean difference of two pictures on a scale to 255, and that of their most different hundredth. */
async function difference(one: Buffer | undefined, other: Buffer) {
  // Both pictures are brought to the size of the second one and lose their alpha, so that equal
  // places in the two buffers mean the same spot and channel. The slight blur evens out
  // differences in how edges were scaled.
  const { width = 0, height = 0 } = await sharp(other).metadata();
  const [a, b] = await Promise.all(
    [one, other].map(file =>
      sharp(file).removeAlpha().resize(width, height, { fit: 'fill' }).blur(1).raw().toBuffer(),
    ),
  );
  const differences = Array.from(a ?? [], (value, index) => Math.abs(value - (b?.[index] ?? 0))).sort(
    (x, y) => x - y,
  );
  const mean = differences.reduce((sum, value) => sum + value, 0) / differences.length;
  // Of 1000 sorted differences this takes the one at index 990, so a few stray pixels at edges do
  // not decide. The mean alone would hide a small area that is quite wrong.
  return { mean, most: differences[Math.floor(differences.length * 0.99)] ?? 0 };
}

for (const look of ['', '?platform=ios']) {
  test(`what every tool did is in the preview and in the pixels at the service ${look}`, async ({
    page,
    service,
  }) => {
    await pick(page, await halves(), look);
    await page.getByTestId('Edit').click();
    // Mirror and 16:10 are there only to be undone by Reset. If the mirroring survived, black and
    // white would change places in the colours checked below.
    await button(page, 'Mirror').click();
    await button(page, '16:10').click();
    await button(page, 'Reset').click();
    // A quarter turn makes 1200 x 1600 out of 1600 x 1200 and puts black at the top; the square
    // then leaves 1200 x 1200.
    await button(page, 'Rotate').click();
    await button(page, 'Square').click();
    await openTool(page, 'Filter');
    await button(page, 'Deep Blue').click();
    await openTool(page, 'Adjustment');
    await page.getByRole('slider', { name: 'Brightness' }).fill('-100');
    await expect(page.getByTestId('adjust-brightness-value')).toHaveText('-100');
    await openTool(page, 'Text');
    // These signs have a meaning in markup and would spoil a drawing into which the text went
    // unescaped.
    await page.getByTestId('labelText').fill('<Hi & bye>');
    await button(page, 'Yellow').click();
    await drag(page, 'editedPhoto', [0.5, 0.5], [0.5, 0.2]);
    await openTool(page, 'Brush');
    await drag(page, 'editedPhoto', [0.2, 0.7], [0.8, 0.7]);
    // The second stroke exists to be taken back, so its place must show the plain ground again.
    await drag(page, 'editedPhoto', [0.2, 0.85], [0.8, 0.85]);
    await button(page, 'Undo').click();
    // Taken before the check closes the editor; it is the only record of what the person saw
    // there.
    const onStage = await page.getByTestId('editedPhoto').screenshot();
    // Two quick presses must end like one: the editor gone, and the finished picture in the
    // preview.
    await page.getByTestId('check').dblclick();
    await expect(page.getByTestId('photoEditor')).toHaveCount(0);
    await expect(page.getByTestId('galleryPage0').locator('img').last()).toHaveJSProperty(
      'naturalWidth',
      1200,
    );

    await page.getByTestId('PhotoSend').click();
    const sent = await pixelsOf((await arrival(page, service, 'halves.png')).file);
    expect(sent.size).toEqual([1200, 1200]);
    // The stage and the sent file pass the same checks, so the preview cannot promise something
    // that the service does not get.
    for (const { at } of [await pixelsOf(onStage), sent]) {
      const spots = {
        shadow: at(0.05, 0.05),
        dimmedLight: at(0.05, 0.95),
        stroke: at(0.5, 0.7),
        undone: at(0.5, 0.85),
      };
      // In the order of the spots above, as the two are matched by index. The fourth equals the
      // second, because the undone stroke must leave no trace.
      const wanted = [
        [4, 13, 69],
        [56, 104, 162],
        [237, 71, 64],
        [56, 104, 162],
      ];
      // The misses are compared with an empty list, so a failure prints the name and colour of
      // each wrong spot.
      expect(Object.entries(spots).filter(([, pixel], index) => !isNear(pixel, wanted[index] ?? []))).toEqual(
        [],
      );
      // Where the letters fall depends on the font, so 300 places along the row are tried, and
      // more than ten must have the yellow of the text.
      const rowOfText = Array.from({ length: 300 }, (_, step) => at(step / 300, 0.2));
      expect(rowOfText.filter(pixel => isNear(pixel, [255, 221, 51])).length).toBeGreaterThan(10);
    }
  });

  test(`every tool leaves on the album what the screen showed ${look}`, async ({ page, service }) => {
    test.slow();
    // The photo is then a whole number of points high.
    await page.setViewportSize({ width: 404, height: 844 });
    const name = (tool: string) => `${tool}.png`;
    const originals = await Promise.all(changes.map(([tool]) => meadow(name(tool))));
    await pick(page, originals, look);
    await watchPage(page);
    const seen = new Map<string, Buffer>();
    for (const [index, [tool, change]] of changes.entries()) {
      await page.getByTestId(`thumb${index}`).click();
      await page.getByTestId('Edit').click();
      await expect(page.getByTestId('photoEditor').getByRole('tab'), 'a tool is not tried').toHaveCount(
        changes.length,
      );
      await openTool(page, tool);
      await change(page);
      expect(await faultsOfScreen(page)).toEqual([]);
      // With this tool nothing lies over the photo.
      await openTool(page, 'Filter');
      const { x, y, width, height } = (await page.getByTestId('editedPhoto').boundingBox()) ?? {
        x: 0,
        y: 0,
        width: 1,
        height: 1,
      };
      // The picture is later compared value by value, so the clip starts on a whole point; half a
      // point of shift would count as a difference at every edge.
      seen.set(tool, await page.screenshot({ clip: { x: Math.round(x), y: Math.round(y), width, height } }));
      await page.getByTestId('check').click();
      await expect(page.getByTestId('photoEditor')).toHaveCount(0);
    }
    await page.getByTestId('PhotoSend').click();
    await page.getByRole('checkbox', { name: 'Living Room' }).click();
    await page.getByTestId('Send').click();
    for (const [index, [tool]] of changes.entries()) {
      // All photos were sent together, and each is looked up by its name, so the order in which
      // they arrive does not matter.
      const find = () => [...service.world.pictures.values()].find(({ filename }) => filename === name(tool));
      await expect.poll(find).toBeDefined();
      const sent = service.world.files.get(find()?.key ?? '');
      const onScreen = seen.get(tool) ?? Buffer.alloc(0);
      const toScreen = await difference(sent, onScreen);
      const toOriginal = await difference(originals[index]?.buffer, onScreen);
      // Two checks that need each other: 99 of 100 values must lie within 12 of the screen, and
      // the screen must differ from the original. A tool that does nothing would pass the first
      // one alone.
      expect(toScreen.most, `${tool} looks different on the album`).toBeLessThan(12);
      expect(toOriginal.mean, `${tool} changes nothing`).toBeGreaterThan(1);
    }
  });

  test(`leaving the editor asks only after a change, and drops it ${look}`, async ({ page, service }) => {
    await pick(page, await halves(), look);
    const question = page.getByText('If you go back now, your edits will be discarded.');
    await page.getByTestId('Edit').click();
    await expect(page.getByTestId('editedPhoto')).toBeVisible();
    // Round the whole editor, and never to the preview beneath it.
    const stops = new Set<string>();
    // Forty presses are meant to go right round; the set drops what comes up twice. Fewer presses
    // than there are stops would prove nothing about the preview.
    for (let press = 0; press < 40; press++) {
      await page.keyboard.press('Tab');
      // evaluateAll also runs when nothing has the focus and then gives an empty string, while
      // evaluate would wait for an element until it timed out.
      stops.add(
        await page.locator(':focus').evaluateAll(([stop]) => stop?.getAttribute('data-testid') ?? ''),
      );
    }
    expect(stops).toContain('tool-brush');
    expect(stops).not.toContain('headerBack');
    expect(stops).not.toContain('PhotoSend');
    // Nothing has been changed yet, so the editor must close without asking.
    await page.getByTestId('close').click();
    await expect(page.getByTestId('photoEditor')).toHaveCount(0);

    // The tools of the preview take one press in 800 ms.
    await page.waitForTimeout(800);
    await page.getByTestId('Edit').click();
    // Pulling the corner far inwards is the change that makes the editor ask.
    await drag(page, 'bottomRight', [0.5, 0.5], [-2, -2]);
    await page.keyboard.press('Escape');
    await expect(question).toBeVisible();
    // The first Escape brings up the question, the second only takes it back; the editor stays
    // open with the change in it, so close is pressed next.
    await page.keyboard.press('Escape');
    await expect(question).toHaveCount(0);
    await page.getByTestId('close').click();
    await page.getByTestId('Discard').click();
    await expect(page.getByTestId('photoEditor')).toHaveCount(0);
    await page.getByTestId('PhotoSend').click();
    // The full size shows that the crop was dropped and not merely hidden.
    expect(await arrival(page, service, 'halves.png')).toMatchObject({ width: 1600, height: 1200 });
  });

  test(`a long video is trimmed, and its cut shows how far it is ${look}`, async ({ page, service }) => {
    // Set before pick signs in, so the features fetched from then on carry a limit of 15 seconds;
    // everything else in the real answer is kept.
    await page.route('**/api/v1/features*', async route => {
      const response = await route.fetch();
      const json = await response.json();
      await route.fulfill({ response, json: { ...json, config: { ...json.config, max_video_length: 15 } } });
    });
    await pick(page, join(__dirname, '../service/fixtures/clip-90s.mp4'), look);
    await page.getByRole('alertdialog', { name: 'Long Video' }).getByRole('button').click();
    await expect(page.getByTestId('previewTitle')).toHaveText('0:15 / 01:30');
    await expect(page.getByTestId('thumb0')).toContainText('15s');
    await expect(page.getByTestId('Edit')).toHaveCount(0);
    await page.getByTestId('Trim').click();
    // Ten presses at one second each move the end from 15 down to 5.
    for (let second = 15; second > 5; second--) await page.getByTestId('trim-end').press('ArrowLeft');
    await page.getByTestId('check').click();
    await expect(page.getByTestId('previewTitle')).toContainText('0:05');
    await page.getByTestId('PhotoSend').click();
    // Only 10 to 99 percent match, so a display that jumps from nothing to finished does not pass.
    await expect(page.getByText(/^Cutting video: [1-9]\d%$/)).toBeVisible();
    expect(await arrival(page, service, 'clip-90s.mp4')).toMatchObject({ duration: 5 });
  });
}

/** Fractions of the photo, from which and to which each finger goes. */
async function slideFingers(page: Page, ways: [from: [number, number], to: [number, number]][]) {
  const box = await page.getByTestId('editedPhoto').boundingBox();
  if (!box) throw new Error('The photo is not shown');
  const session = await page.context().newCDPSession(page);
  // All fingers have gone the same part of their ways at the same time, and each keeps its id, by
  // which the browser tells them apart. Half way from 0.4 to 0.05 a finger is at 0.225.
  const pointsAt = (part: number) =>
    ways.map(([from, to], id) => ({
      id,
      x: box.x + (from[0] + (to[0] - from[0]) * part) * box.width,
      y: box.y + (from[1] + (to[1] - from[1]) * part) * box.height,
    }));
  await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: pointsAt(0) });
  for (let step = 1; step <= 10; step++) {
    await session.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: pointsAt(step / 10) });
  }
  // An empty list lifts all fingers at once.
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('two fingers scale a sticker, a tap takes up the text beside it, and Undo brings back what was deleted', async ({
  page,
}) => {
  await pick(page, await halves());
  await page.getByTestId('Edit').click();
  await openTool(page, 'Text');
  await page.getByTestId('labelText').fill('Summer');
  await drag(page, 'editedPhoto', [0.5, 0.5], [0.5, 0.85]);
  await openTool(page, 'Sticker');
  await button(page, 'Star').click();
  await expect(page.getByTestId('stickerSize-value')).toHaveText('30');
  // The fingers start 0.2 of the width apart and end 0.9 apart, 4.5 times as far. The size is
  // expected to read 60 all the same, not 135.
  await slideFingers(page, [
    [
      [0.4, 0.5],
      [0.05, 0.5],
    ],
    [
      [0.6, 0.5],
      [0.95, 0.5],
    ],
  ]);
  await expect(page.getByTestId('stickerSize-value')).toHaveText('60');

  // The position is in pixels from the corner of the photo. On a photo of 346 x 260 it is the
  // middle across and 0.85 down, where the text was dragged. The sticker tool is still open, so
  // the tap alone has to take the text up.
  await page.getByTestId('editedPhoto').click({ position: { x: 173, y: 221 } });
  await expect(page.getByTestId('labelText')).toHaveValue('Summer');
  await button(page, 'Delete').click();
  await expect(page.getByTestId('labelText')).toHaveValue('');
  await button(page, 'Undo').click();
  await page.getByTestId('editedPhoto').click({ position: { x: 173, y: 221 } });
  await expect(page.getByTestId('labelText')).toHaveValue('Summer');
});

test('two fingers leave nothing of the brush, and one leaves a stroke', async ({ page }) => {
  await pick(page, await halves());
  await page.getByTestId('Edit').click();
  await openTool(page, 'Brush');
  // The same way is used twice: with a second finger it must leave no stroke, and alone it must
  // leave one. So the first result cannot come from a movement that would never draw.
  const left: Parameters<typeof slideFingers>[1][number] = [
    [0.4, 0.5],
    [0.1, 0.5],
  ];
  await slideFingers(page, [
    left,
    [
      [0.6, 0.5],
      [0.9, 0.5],
    ],
  ]);
  await expect(button(page, 'Undo')).toBeDisabled();
  await slideFingers(page, [left]);
  await expect(button(page, 'Undo')).toBeEnabled();
});

test('a transparent picture is previewed on the ground on which it arrives', async ({ page, service }) => {
  await pick(page, await picture('dot.png', '<circle cx="800" cy="600" r="200" fill="#f00"/>'));
  const shown = async (x: number) => (await pixelsOf(await page.screenshot())).at(x, 0.5);
  // The red centre tells that the preview is drawn; read earlier, the ground could belong to a
  // page that is still loading. Fractions refer to the whole screen here and to the picture itself
  // below.
  await expect.poll(() => shown(0.5)).toEqual([255, 0, 0]);
  const ground = await shown(0.1);
  await page.getByTestId('PhotoSend').click();
  const sent = await pixelsOf((await arrival(page, service, 'dot.png')).file);
  expect([ground, sent.at(0.1, 0.5)]).toEqual([
    [255, 255, 255],
    [255, 255, 255],
  ]);
});

test('a file that cannot be prepared is named, marked and shown', async ({ page }) => {
  // A page shows a drawing, but makes no bitmap of its file.
  const buffer = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="40" height="30"/>');
  // The good file comes first, so the broken one has index 1, and the preview must move to it from
  // the first.
  await pick(page, [await halves(), { name: 'logo.svg', mimeType: 'image/svg+xml', buffer }]);
  await page.getByTestId('PhotoSend').click();
  await expect(page.getByText('Format not supported (logo.svg)')).toBeVisible();
  await expect(page.getByTestId('broken1')).toBeVisible();
  await expect(page.getByTestId('thumb1')).toHaveAttribute('aria-current', 'true');
});
