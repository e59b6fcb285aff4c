import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import { BannerCloseButton } from '../shared/BannerCloseButton';
import { cardEntrance, cardStyles } from '../shared/cardMeasures';
import { cardColor } from './cardColor';
import { pressCard, useBrazeDismiss } from './cardHandlers';
import type { CardProps } from './cardProps';

interface CardFrameProps extends CardProps {
  /** The extra that holds the link of the whole card; without it the card takes no press. */
  linkExtra?: 'click-url' | 'link-url';
  /** The card shows no words, so a screen reader is given its title. */
  isPictureOnly?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What all templates share: the entrance, the press and the close button. */
export function CardFrame(props: CardFrameProps) {
  const t = useTranslate();
  const { data, closeEnabled = true, style, linkExtra, isPictureOnly, contentStyle, children } = props;
  const dismiss = useBrazeDismiss(data);
  const closeColor = data?.extras?.['close-colour'];
  return (
    <Animated.View
      testID={`card-${data?.id ?? ''}`}
      entering={cardEntrance}
      layout={LinearTransition}
      style={[cardStyles.card, style]}
    >
      {linkExtra ? (
        <GuardedButton
          aria-label={isPictureOnly ? data?.title || t('common.learnMore') : undefined}
          throttleTime={800}
          onPress={() => pressCard(data, data?.extras?.[linkExtra])}
          style={[styles.content, contentStyle]}
        >
          {children}
        </GuardedButton>
      ) : (
        <View style={contentStyle}>{children}</View>
      )}
      {closeEnabled && !!closeColor && <BannerCloseButton color={cardColor(closeColor)} onPress={dismiss} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, flexShrink: 1 } });
