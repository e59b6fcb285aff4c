/*
 * Gives the tabs their icons: thin wrappers that pick the glyphs for TabBarIcon and, for photos,
 * frames and activity, read a badge from the store. They pass the badge on even while the tab is
 * open, as TabBarIcon hides the dot then.
 */
import { useSelector } from 'react-redux';
import { RingingBell } from '@/assets/pictures/smallPictures';
import type { RootState } from '@/state/rootState';
import { TabBarIcon } from './TabBarIcon';

interface IconProps {
  focused: boolean;
}

/**
 * Gives a boolean, so a list that grows from one invite to two does not render the icon again. A
 * missing list counts as empty.
 */
const selectHasFrameNews = ({ badges }: RootState) => (badges.unseenFrameInvite?.length ?? 0) > 0;

/** The feed's dot needs an entry to lead to. */
const selectHasActivityNews = ({ badges, activityFeed }: RootState) =>
  !!badges.unseenNotificationFeed && (activityFeed.data?.length ?? 0) > 0;

export function PhotosTabBarIcon({ focused }: IconProps) {
  const hasBadge = useSelector((state: RootState) => state.badges.photosTab);
  return <TabBarIcon name="photo" focusedName="photo-solid" focused={focused} hasBadge={hasBadge} />;
}

export function FramesTabBarIcon({ focused }: IconProps) {
  return (
    <TabBarIcon
      name="frame"
      focusedName="frame-solid"
      focused={focused}
      hasBadge={useSelector(selectHasFrameNews)}
    />
  );
}

export const GiftPrintsTabBarIcon = ({ focused }: IconProps) => (
  <TabBarIcon name="gift" focusedName="gift-solid" focused={focused} />
);

/**
 * Needs no focusedName, as the picture replaces the glyph while the tab is open. The fixed size
 * overrides the one that follows the text setting.
 */
export function ActivityTabBarIcon({ focused }: IconProps) {
  return (
    <TabBarIcon
      name="bell"
      size={26}
      FocusedPicture={RingingBell}
      focused={focused}
      hasBadge={useSelector(selectHasActivityNews)}
    />
  );
}

export const MeTabBarIcon = ({ focused }: IconProps) => <TabBarIcon name="more-solid" focused={focused} />;
