import { memo } from 'react';
import { NText } from '@/components/text/NText';
import { notifCategoryText } from './timeSections';

interface TimeGroupHeaderProps {
  section: number;
  isFirst: boolean;
}

export const TimeGroupHeader = memo(function TimeGroupHeader({ section, isFirst }: TimeGroupHeaderProps) {
  const tl = notifCategoryText[section];
  return (
    <NText
      {...(tl ? { tl } : { text: String(section) })}
      role="heading"
      typeScale="heading5"
      color="mistBlue04"
      numberOfLines={1}
      mh={16}
      mt={isFirst ? 0 : 20}
      mb={8}
    />
  );
});
