import type { ReactNode } from 'react';
import { NText } from '@/components/text/NText';
import { PlaylistContentCount } from '@/screens/playlists/shared/PlaylistContentCount';

interface ContentTitleProps {
  playlistId: number;
  name: string | undefined;
  /** In place of the photos and frames. */
  counts?: ReactNode;
}

/** The name of a playlist over its counts; the header has no room for larger letters. */
export function ContentTitle({ playlistId, name = '', counts }: ContentTitleProps) {
  return (
    <>
      <NText
        typeScale="heading1"
        align="center"
        numberOfLines={1}
        allowFontScaling={false}
        accessibilityRole="header"
      >
        {name}
      </NText>
      {counts ?? <PlaylistContentCount id={playlistId} iconSize={24} withSeparator />}
    </>
  );
}
