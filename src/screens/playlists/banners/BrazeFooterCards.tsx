import { memo } from 'react';
import { View } from 'react-native';
import { BrazeCard, cardKey } from '@/screens/notifications/shared/BrazeCard';
import { cardStyles } from '@/screens/notifications/shared/cardMeasures';
import { type CardFilter, useContentCards } from './useContentCards';

/** The cards below the albums of a page. */
export const BrazeFooterCards = memo(function BrazeFooterCards({ filter }: { filter: CardFilter }) {
  const { footers } = useContentCards(filter);
  return (
    <View>
      {footers.map((card, index) => (
        <BrazeCard key={cardKey(card, index)} data={card} defaultTemplate={1} style={cardStyles.wide} />
      ))}
    </View>
  );
});
