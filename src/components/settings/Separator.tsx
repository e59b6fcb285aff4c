import { NText } from '@/components/text/NText';

/** The heading of a group of rows. */
export const Separator = ({ name = '' }: { name?: string }) => (
  <NText text={name} typeScale="heading4Lg" accessibilityRole="header" mv={8} />
);
