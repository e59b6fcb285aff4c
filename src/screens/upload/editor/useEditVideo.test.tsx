/*
 * Renders useEditVideo inside a small screen with a real store and a mocked editor, then checks
 * when editing is offered and what a result or a rejection does to the picked assets. Each test
 * calls preview first, which sets the platform, the editor and the stored assets, and then runs
 * edit. The outcome is read from the store, the sent actions and the analytics spy.
 */
import { act } from '@testing-library/react-native';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PickedAsset } from '@/core/records/assetRecords';
import { analytics } from '@/platform/analytics';
import * as os from '@/platform/os';
import { videoEditing } from '@/platform/videoEditing';
import type { VideoEditor } from '@/platform/videoEditing/types';
import { renderScreen } from '@/screens/testing/renderScreen';
import { useEditVideo } from './useEditVideo';

const clip = { uri: 'ph://clip', videoFullFilePath: 'file:///clip.mov', type: 'video' };
/**
 * Shared by the tests, so each one has to set its result before it calls edit.
 */
const open = jest.fn<ReturnType<VideoEditor['open']>, Parameters<VideoEditor['open']>>();

/**
 * Screen writes the hook's latest return value here on each render, which lets a test call it from
 * outside React.
 */
const hook: { edit?: ReturnType<typeof useEditVideo> } = {};
function Screen() {
  hook.edit = useEditVideo(() => {}, 15);
  return null;
}

/**
 * The platform and the editor must be set before renderScreen, because the hook looks for the
 * editor while it renders.
 */
function preview({ isIOS = false, hasEditor = true, tier = 0 } = {}) {
  jest.replaceProperty(os, 'isIOS', isIOS);
  videoEditing.editor = hasEditor ? { open, setLanguage() {} } : undefined;
  const logEvent = jest.spyOn(analytics, 'logEvent').mockImplementation();
  const given: Action[] = [
    {
      type: types.GET_ALL_USER_FEATURES_SUCCESS,
      payload: { allFeatures: { features: [{ name: 'mobile_video_sdk', tier }] } },
    },
    { type: types.GET_ASSETS_SUCCESS, payload: { assets: [{ uri: 'ph://other' }, clip] } },
  ];
  const { store, sent } = renderScreen('UploadPreview', Screen, { given });
  const assets = () => store.getState().assets.assets;
  // The stored asset is spread over the clip, so what the store added to it is passed on too;
  // `more` comes last and wins.
  const edit = (more?: Partial<PickedAsset>) =>
    act(async () => hook.edit?.({ ...clip, ...assets()[1], ...more }));
  return { isOffered: !!hook.edit, edit, assets, sent, logEvent };
}

// mockReset also drops the resolved or rejected value, so no test inherits the calls or the
// outcome of another.
afterEach(() => {
  open.mockReset();
  jest.restoreAllMocks();
});

test.each([
  [{}, true],
  [{ hasEditor: false }, false],
  [{ tier: 1 }, false],
])('with %j Edit is offered: %s', (surroundings, isOffered) => {
  expect(preview(surroundings).isOffered).toBe(isOffered);
});

// Each platform returns its own shape of result: a NEW_OUT list, or a phasset with a video path.
test.each([
  {
    isIOS: false,
    file: clip.uri,
    ratios: 5,
    result: { NEW_OUT: [{ uri: 'file:///new.mp4' }] },
    edited: { uri: 'file:///new.mp4' },
  },
  {
    isIOS: true,
    file: clip.videoFullFilePath,
    ratios: 7,
    result: { phasset: 'ph://new', video: 'file:///new.mov' },
    edited: { uri: 'ph://new', videoFullFilePath: 'file:///new.mov' },
  },
])(
  'the result replaces the video in its place (iOS: $isIOS)',
  async ({ isIOS, file, ratios, result, edited }) => {
    open.mockResolvedValue(result);
    const { edit, assets, logEvent } = preview({ isIOS });
    await edit();

    expect(open.mock.calls[0]?.[0]).toBe(file);
    expect(open.mock.calls[0]?.[1].transform.items).toHaveLength(ratios);
    // The other asset stays first, which shows that the edited one kept its position.
    expect(assets()).toMatchObject([{ uri: 'ph://other' }, edited]);
    expect(logEvent).toHaveBeenCalledWith('imgly_success_edit_video');
  },
);

test.each([
  { isIOS: true, opened: 0, toasts: ['Format not supported (no audio)'] },
  { isIOS: false, opened: 1, toasts: [] },
])(
  'a silent video is refused on iOS only, and leaving the editor changes nothing (iOS: $isIOS)',
  async ({ isIOS, opened, toasts }) => {
    open.mockRejectedValue(new Error('cancel'));
    const { edit, assets, sent, logEvent } = preview({ isIOS });
    const before = assets();
    await edit({ hasAudio: 0 });

    expect(open).toHaveBeenCalledTimes(opened);
    expect(sent(types.SHOW_TOAST_ERROR).map(({ payload }) => payload)).toEqual(
      toasts.map(text => ({ text })),
    );
    // toBe compares identity: the store still holds the very same array.
    expect(assets()).toBe(before);
    expect(logEvent).not.toHaveBeenCalled();
  },
);
