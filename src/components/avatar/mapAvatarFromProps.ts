import { fullNameOf } from '@/core/fullNameOf';
import type { PlaylistSharing } from '@/core/records/playlistRecords';
import { isInitialsPicture } from '@/platform/avatarSource';
import type { AvatarSize } from './MemberAvatar';

export interface AvatarPerson {
  firstName: string;
  lastName: string;
  isAccepted?: boolean;
  source?: { uri?: string } | undefined;
  isNewAudience?: boolean;
  /** Stands for the people not shown: the last name is their number. */
  isHiddenCount?: boolean;
  size?: AvatarSize;
}

interface SharedWith {
  username?: string;
  /** Sent for members; an owner comes with both names apart. */
  fullName?: string;
  firstName?: string;
  lastName?: string;
  avatar?: { url?: string } | null;
}

function toPerson({ fullName, avatar, ...parts }: SharedWith = {}): AvatarPerson {
  const names = (fullName || fullNameOf(parts)).split(' ');
  const uri = avatar?.url;
  return {
    firstName: names[0] ?? '',
    lastName: names.length > 1 ? (names.at(-1) ?? '') : '',
    source: uri && !isInitialsPicture(uri) ? { uri } : undefined,
  };
}

interface SharedItem {
  sharing: Pick<PlaylistSharing, 'owner' | 'contributors' | 'invites'>;
  /** By user name. */
  newAudience?: Record<string, unknown> | undefined;
}

/** Everybody who shares something: the owner first, then the members, then those who are only invited. */
export function mapAvatarFromProps({ sharing, newAudience = {} }: SharedItem): AvatarPerson[] {
  const { owner, contributors = [], invites = [] } = sharing;
  return [
    { ...toPerson(owner), isAccepted: true },
    ...contributors.map(person => ({
      ...toPerson(person),
      isAccepted: true,
      isNewAudience: !!newAudience[person.username ?? ''],
    })),
    ...invites.map(person => ({ ...toPerson(person), isAccepted: false, isNewAudience: false })),
  ];
}
