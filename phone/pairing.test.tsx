import { act, screen } from '@testing-library/react-native/pure';
import { Alert, Platform } from 'react-native';
import { store } from '@/app/store';
import { newFrames } from '../service/desk/desk';
import { callsOf, device } from './standIns/device';
import { SERVICE_ORIGIN, send } from './standIns/network';
import { arriveAt, eventually, press, runApplication, signIn, startAnew, type } from './support/application';
import type { Element } from './support/element';

const service = runApplication();

/** What the pairing page does with a serial number once its user presses Connect. */
async function connectOnPage(serial: string) {
  await arriveAt('FramePairingWebView');
  const page = await eventually(() => {
    const [view]: Element[] = screen.UNSAFE_root.findAll(
      ({ type }: Element) => String(type) === 'RNCWebView',
    );
    if (!view) throw new Error('There is no pairing page');
    return view.props;
  });
  const [, token] = /\/input\/([^/]+)\//.exec(page.source.uri) ?? [];
  const { status } = await send(`${SERVICE_ORIGIN}/pairing/frames`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: `Bearer ${token}` },
    body: Buffer.from(JSON.stringify({ serial })),
  });
  expect(status).toBe(200);
  const url = `${SERVICE_ORIGIN}/pairing/app/v2/mobile/close.html#success||${serial}`;
  act(() => page.onNavigationStateChange({ url, canGoBack: false }));
}

async function search() {
  await press('tabFrames');
  await press('Add Frame');
  await press('OwnFrame');
}

const steps = [
  search,
  async () => {
    await press('btnPairThisFrame');
    await arriveAt('FramePairingWebView');
  },
  connectOnPage,
  async () => {
    await arriveAt('PersonalizeFrame');
    await type('tiFrameName', 'Attic');
  },
  async () => {
    await press('btnContinue');
    await arriveAt('PersonalizeFrameWizard');
  },
];

/** The service has the frame once, and the Frames tab learns of it. */
async function findFrame(serial: string) {
  const isWanted = (frame: { serial?: string | undefined }) => frame.serial === serial;
  await eventually(() => expect(service().world.frames.filter(isWanted)).toHaveLength(1));
  await press('tabFrames');
  const known = () => Object.values(store.getState().frames.frame).filter(frame => frame && isWanted(frame));
  await eventually(() => expect(known()).toHaveLength(1));
}

test('the first search finds a frame, although the phone asks its user something meanwhile', async () => {
  await press('Skip');
  await signIn('katrin');
  device.nearby = newFrames.slice(0, 1);
  const seen: string[] = [];
  const stopWatching = store.subscribe(() => {
    const { frames, meta } = store.getState().framePairing;
    const now = meta.loading ? 'searching' : `${frames.length} found`;
    if (now !== seen.at(-1)) seen.push(now);
  });
  await search();
  await eventually(() => screen.getByTestId('btnPairThisFrame'));
  stopWatching();
  expect(seen.slice(seen.indexOf('searching'))).toEqual(['searching', '1 found']);
  expect(callsOf('system.asks')).toContainEqual(['location']);
  expect(store.getState().app.ssid).toBe('Maple Street');
  await startAnew();
});

test('who has not told where the phone is learns on Android why the next search asks again', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  alert.mockImplementation((_title, _message, buttons) => buttons?.[0]?.onPress?.());
  device.nearby = [];
  device.access.clear();
  device.answers.location = 'refuse';
  await search();
  await eventually(() => expect(device.refusals.get('location')).toBe(1));
  expect(alert).not.toHaveBeenCalled();
  device.answers.location = 'allow';
  await press('btnSearch');
  // An iPhone asks once.
  const reason = ['Wi-Fi network', 'We need your permission in order to find Wi-Fi networks'];
  const isTold = Platform.OS === 'android';
  await eventually(() => expect(store.getState().app.ssid).toBe(isTold ? 'Maple Street' : ''));
  expect(alert.mock.calls.map(([title, message]) => [title, message])).toEqual(isTold ? [reason] : []);
  alert.mockRestore();
  await startAnew();
});

test('a frame is paired once, wherever the application has ended', async () => {
  for (let count = 1; count <= steps.length; count += 1) {
    // From the third step on there is a new frame each time.
    const frame = newFrames[Math.max(0, count - 3)];
    const serial = frame?.txt.serialNumber ?? '';
    device.nearby = frame ? [frame] : [];
    for (const step of steps.slice(0, count)) await step(serial);
    await startAnew();
    if (count >= 3) await findFrame(serial);
  }
});

test('a frame that is not found is paired by its serial number, once', async () => {
  device.nearby = [];
  async function enterSerial() {
    await search();
    await press('btnEnterSerialNumber');
  }
  await enterSerial();
  await arriveAt('FramePairingWebView');
  await startAnew();
  await enterSerial();
  await connectOnPage('LM15ABCDEF');
  await startAnew();
  await findFrame('LM15ABCDEF');
});
