/*
 * Pure rules that turn the facts about a frame into a notice and into buttons. The order of the
 * checks is the priority: the first that matches wins.
 */
import { FRAME_POWER } from '@/core/frames/frameConstants';
import type { FrameFacts } from './frameFacts';

const { ON, OFF } = FRAME_POWER;

/** "blank" keeps the label's room, so that the buttons stay where they are. */
export type Notice = 'update' | 'offline' | 'noPlaylist' | 'noPhotos' | 'off' | 'blank';

export function noticeOf(facts: FrameFacts): Notice | undefined {
  const { isTutorial, online, power, needsUpdate, ownsPlaylist, hasPlaylists, hasPhotos } = facts;
  if (isTutorial || online === undefined || !power) return undefined;
  // Comes before the offline check, so an outdated frame that is also offline reports the update.
  if (needsUpdate) return 'update';
  if (!online) return 'offline';
  // Not known yet: the room is kept, but no claim is made about albums or photos.
  if (needsUpdate === undefined) return 'blank';
  if (ownsPlaylist && !hasPlaylists) return 'noPlaylist';
  if (ownsPlaylist && !hasPhotos) return power === ON ? 'noPhotos' : 'off';
  return power === OFF ? 'off' : 'blank';
}

export type Control = 'assign' | 'newPlaylist' | 'playing' | 'turnOn' | 'cannotTurnOn';

export function defaultControlOf(facts: FrameFacts): Control | undefined {
  const { isTutorial, online, power, needsUpdate, role, hasPlaylists } = facts;
  if (isTutorial || online === undefined || !power) return undefined;
  // Stands before the connection and power checks, since a member is offered assigning whatever
  // their outcome.
  if (role === 'member') return 'assign';
  if (needsUpdate || !online) return 'cannotTurnOn';
  if (power !== ON) return 'turnOn';
  return hasPlaylists ? 'playing' : 'assign';
}

export function onboardingControlsOf(facts: FrameFacts): Control[] {
  const { isTutorial, online, power, needsUpdate, role, ownsPlaylist, hasPlaylists } = facts;
  // Unlike the default rule, an unknown status still allows assigning; only a definite offline
  // empties the list.
  if (isTutorial || online === false || !power) return [];
  const controls: Control[] = ['assign'];
  if (!ownsPlaylist) controls.push('newPlaylist');
  else if (online && hasPlaylists && power === ON) controls.push('playing');
  // Only OFF counts here, so a frame on its screen saver gets no power button.
  if (power === OFF && online && !needsUpdate && role !== 'member') controls.push('turnOn');
  return controls;
}
