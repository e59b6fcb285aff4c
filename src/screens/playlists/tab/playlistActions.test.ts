/*
 * Checks which actions a playlist offers and in what order, one table row per case. Each row
 * overrides a bare playlist and bare surroundings, so it names just what matters to it.
 */
import type { Playlist } from '@/core/records/playlistRecords';
import { playlistActions } from './playlistActions';

/**
 * The baseline adds nothing: without frames or casting, neither 'assign' nor 'cast' appears.
 */
const surroundings = { frameCount: 0, isCastEnabled: false, isOwnGift: false };
const foreign = { is_owner: false };

test.each<[Partial<Playlist>, Partial<Parameters<typeof playlistActions>[1]>, string[]]>([
  [{ type: 'normal' }, {}, ['share', 'rename', 'delete']],
  [
    { type: 'normal' },
    { frameCount: 1, isCastEnabled: true },
    ['share', 'assign', 'cast', 'rename', 'delete'],
  ],
  [{ type: 'normal', sharing: { is_owner: true } }, {}, ['share', 'rename', 'delete']],
  [{ type: 'normal', sharing: foreign }, {}, ['share', 'leave']],
  [{ type: 'normal', sharing: foreign }, { isOwnGift: true }, ['share']],
  [{ type: 'dropbox' }, {}, ['delete']],
  [{ type: 'google' }, { syncState: 'SYNC_ACCOUNT_DISCONNECTED' }, ['reconnect', 'rename', 'delete']],
])('%j with %j', (playlist, more, actions) => {
  // Comparing arrays makes the order part of the test.
  expect(playlistActions({ id: 1, name: 'Lake', ...playlist }, { ...surroundings, ...more })).toEqual(
    actions,
  );
});
