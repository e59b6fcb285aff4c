/*
 * Joins the separately kept text sections into one object that satisfies Translation, so a
 * consumer can take the whole language from a single export. The sections are imported by name and
 * passed on by reference, without copying or merging.
 */
import { countries } from '../en/countries';
import { events } from '../en/events';
import type { Translation } from '../textKeys';
import { albums } from './albums';
import { avatar } from './avatar';
import { common } from './common';
import { contents } from './contents';
import { digitalSuccession } from './digitalSuccession';
import { emailShield } from './emailShield';
import { extendedVideo } from './extendedVideo';
import { frameSettings } from './frameSettings';
import { frames } from './frames';
import { friends } from './friends';
import { gifting } from './gifting';
import { imgly } from './imgly';
import { onboarding } from './onboarding';
import { permission } from './permission';
import { playlists } from './playlists';
import { printShop } from './printShop';
import { sharedFrame } from './sharedFrame';
import { subscription } from './subscription';
import { uploadReminder } from './uploadReminder';
import { users } from './users';

/**
 * Shorthand properties make each import name double as the section key, so renaming an import also
 * changes the key that lookups use. A new section needs both an import and an entry here; the
 * annotation reports a required section that is left out.
 */
export const german: Translation = {
  albums,
  avatar,
  common,
  contents,
  countries,
  digitalSuccession,
  emailShield,
  events,
  extendedVideo,
  frameSettings,
  frames,
  friends,
  gifting,
  imgly,
  onboarding,
  permission,
  playlists,
  printShop,
  sharedFrame,
  subscription,
  uploadReminder,
  users,
};
