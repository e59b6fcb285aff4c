/*
 * Checks the sentences of the content row by translating what contentDescription returns, from
 * mixed and plural picks down to an upload without picks.
 */
import i18n from '@/i18n/i18n';
import { contentDescription } from './checklistTexts';

/**
 * Only type matters for the counts; uri is filled with the same text.
 */
const picks = (...types: string[]) => types.map(type => ({ uri: type, type }));
const mixed = picks('image/jpeg', 'image/png', 'video/mp4');

test.each([
  [mixed, 5, false, 'You added 2 photos and 1 video. Total 5 items'],
  [mixed, 0, true, '2 photos and 1 video uploading...'],
  [picks('video/mp4', 'video/quicktime'), 2, false, 'You added 2 videos. Total 2 items'],
  [[], 1, false, 'Total 1 item'],
  [[], 3, true, undefined],
])('the content row describes case %#', (picked, ownCount, isUploading, expected) => {
  const { descriptionTl, descriptionTp } = contentDescription(picked, ownCount, isUploading);
  // An undefined key skips the translation and is compared as it is, as the last case expects.
  expect(descriptionTl && i18n.t(descriptionTl, descriptionTp)).toBe(expected);
});
