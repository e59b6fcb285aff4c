import { type ComponentType, memo } from 'react';
import { ownEntry } from '@/core/ownEntry';
import type { ContentCard } from '@/core/records/notificationRecords';
import { BasicBrazeCard, ImageBackgroundBrazeCard, ImageBrazeCard } from '../cards/bannerCards';
import type { CardProps } from '../cards/cardProps';
import { InfoBrazeCard } from '../cards/InfoBrazeCard';
import { PromoBrazeCard } from '../cards/PromoBrazeCard';

const brazeTemplate = {
  1: ImageBrazeCard,
  2: ImageBackgroundBrazeCard,
  3: BasicBrazeCard,
  4: PromoBrazeCard,
  5: InfoBrazeCard,
} satisfies Record<number, ComponentType<CardProps>>;

interface BrazeCardProps extends CardProps {
  /** For a card that names no template, or an unknown one. */
  defaultTemplate: keyof typeof brazeTemplate;
}

/** A card without an id still needs its place in a list. */
export const cardKey = ({ id }: ContentCard, index: number) => id || index;

/** A content card in the template that it asks for. */
export const BrazeCard = memo(function BrazeCard({ defaultTemplate, ...props }: BrazeCardProps) {
  const Template = ownEntry(brazeTemplate, props.data?.extras?.template) ?? brazeTemplate[defaultTemplate];
  return <Template {...props} />;
});
