/*
 * Turns an id of the frames list into the texts, colours and photo that its row shows. frameRowOf
 * finds the entry in the store and hands it to rowOfFrame or rowOfGift, depending on the list that
 * held it. For frames, the state of sharing, the user's role and the power then choose the
 * description, and playingText supplies it when nothing more pressing applies. The functions only
 * read the state, so they can run inside a selector; they return a new object each time, which
 * callers have to compare by its fields.
 */
import { ALL_PLAYLISTS, FRAME_POWER } from '@/core/frames/frameConstants';
import type { FramesListEntry } from '@/core/records/framesListEntry';
import type { Translate } from '@/i18n/i18n';
import type { ColorName } from '@/kit/theme/colorPalette';
import type { RootState } from '@/state/rootState';
import {
  getUserFrameRole,
  selectFramePlaylistIds,
  selectFrameSpecs,
  selectFrameState,
  selectIsSharedFrameEnabled,
  selectLanguageCode,
  selectPlaylistThumbnail,
} from '@/state/selectors';
import { ownerOf, recipientOf } from '../entryNames';
import { playlistOnFrame, titleOnFrame } from '../playlistOnFrame';
import { modelPhotoOf } from '../shared/modelPhotoOf';

type EntryId = number | string;

/** All that one row of the frames list shows. */
export interface FrameRow {
  kind: 'frame' | 'invitation' | 'removed' | 'gift';
  title: string;
  description?: string | undefined;
  descriptionColor: ColorName;
  /** One where none is given. */
  descriptionLines?: number;
  owner?: string | undefined;
  photo?: string | undefined;
}

/**
 * Says what the frame plays, or undefined where the row should have no such line. An unknown
 * assignment gives undefined, while a known but empty one gives a text of its own. That check
 * precedes the one on the role, so a member does learn that nothing is assigned, but not what is
 * playing.
 */
function playingText(t: Translate, state: RootState, id: EntryId, frame: FramesListEntry) {
  const assigned = selectFramePlaylistIds(state)[Number(id)];
  if (!assigned) return undefined;
  if (assigned.length === 0) return t('playlists.noPlaylistAssigned');
  if (getUserFrameRole(frame) === 'member') return undefined;
  // One assigned playlist with a thumbnail is enough; a playlist whose thumbnails are unknown
  // counts as having none.
  const hasPhotos = assigned.some(playlistId => selectPlaylistThumbnail(state)[playlistId]?.length);
  if (!hasPhotos) return t('contents.noPhotosAvailable');
  const playing = selectFrameState(state)[id]?.slideshow?.value ?? 0;
  return playing === ALL_PLAYLISTS
    ? t('common.playAll')
    : titleOnFrame(t, playlistOnFrame(state, id, playing));
}

function rowOfFrame(
  t: Translate,
  state: RootState,
  id: EntryId,
  kind: FrameRow['kind'],
  frame: FramesListEntry,
): FrameRow {
  const specs = selectFrameSpecs(state);
  const row = { kind, title: frame.name || frame.frameName || '', photo: modelPhotoOf(frame, specs) };
  // Without shared frames the description is the model's text in the user's language, and kind,
  // role and power have no say in it. A missing spec or translation leaves it undefined, and the
  // row then draws no such line.
  if (!selectIsSharedFrameEnabled(state)) {
    const description = specs[frame.model ?? '']?.locales?.[selectLanguageCode(state) ?? ''];
    return { ...row, description, descriptionColor: 'mistBlue05', descriptionLines: 2 };
  }
  // The owner is named only on frames of others.
  const owner = getUserFrameRole(frame) === 'owner' ? undefined : ownerOf(frame);
  if (kind === 'removed')
    return { ...row, owner, description: t('sharedFrame.removed'), descriptionColor: 'red' };
  // Only a power value of OFF counts as off; an unknown power goes on to the playing text.
  const isOff = selectFrameState(state)[id]?.power?.value === FRAME_POWER.OFF;
  const status = isOff ? t('frames.offline') : playingText(t, state, id, frame);
  const description = kind === 'invitation' ? t('sharedFrame.frameInvitation') : status;
  return { ...row, owner, description, descriptionColor: isOff ? 'gray' : 'blue' };
}

const rowOfGift = (t: Translate, gift: FramesListEntry, description: string): FrameRow => ({
  kind: 'gift',
  title: t('gifting.giftForReceiver', { recipientName: recipientOf(gift) }),
  description,
  descriptionColor: 'blue',
  descriptionLines: 2,
});

/** The first list that holds the id decides, as it does for the current entry. */
export function frameRowOf(t: Translate, state: RootState, id: EntryId): FrameRow {
  // The order matters when lists share an id: if both frame and gift hold 5, the row shows the
  // frame.
  const { frame, frameInvite, unsharedFrame } = state.frames;
  if (frame[id]) return rowOfFrame(t, state, id, 'frame', frame[id]);
  if (frameInvite[id]) return rowOfFrame(t, state, id, 'invitation', frameInvite[id]);
  if (unsharedFrame[id]) return rowOfFrame(t, state, id, 'removed', unsharedFrame[id]);
  const gift = state.gifting.gift[id];
  if (gift)
    return rowOfGift(t, gift, t(gift.isCompleted ? 'gifting.giftIsReady' : 'gifting.setupInProgress'));
  const giftInvite = state.gifting.giftInvite[id];
  // An id that no list holds still gets a row, built from an empty entry and so with an empty
  // title, which spares callers a check for undefined.
  return giftInvite
    ? rowOfGift(t, giftInvite, t('gifting.giftInvitation'))
    : rowOfFrame(t, state, id, 'frame', {});
}
