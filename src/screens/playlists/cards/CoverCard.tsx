import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DimmingPressable } from '@/components/buttons/DimmingPressable';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
import { CoverButton } from './CoverButton';
import { TitleGradient } from './TitleGradient';

interface CoverCardProps {
  /** Spoken for the whole card, and then what else is written on it. */
  name: string | undefined;
  details: readonly (string | false | undefined)[];
  cover: ReactNode;
  /** The texts stand over a photo. */
  withBackground: boolean;
  /** The title and the lines under it. */
  children: ReactNode;
  badge?: ReactNode;
  labels?: ReactNode;
  avatars?: ReactNode;
  /** Stands in the middle of the card. */
  overlay?: ReactNode;
  onPressIn?: () => void;
  onPress: () => void;
  onPressMore?: (() => void) | undefined;
  /** Of the "more" button; by default all cards share one short pause. */
  moreGuard?: { id?: string; throttleTime: number };
}

const sharedMoreGuard = { id: 'PlaylistShareButton', throttleTime: 300 };
const reach = { top: 25, right: 25, bottom: 25, left: 25 };

/** The card of an album in the Photos tab: its cover with everything that is written on it. */
export function CoverCard(props: CoverCardProps) {
  const t = useTranslate();
  const {
    name,
    details,
    cover,
    withBackground,
    children,
    badge,
    labels,
    avatars,
    overlay,
    onPress,
    onPressMore,
  } = props;
  return (
    <View style={thumbnailStyles.thumbContainer}>
      <CoverButton
        aria-label={name}
        accessibilityValue={{ text: details.filter(Boolean).join(', ') }}
        onPressIn={props.onPressIn}
        onPress={onPress}
      >
        {cover}
      </CoverButton>
      <View style={[thumbnailStyles.playlistContainer, styles.passive]}>
        {withBackground && <TitleGradient />}
        <View aria-hidden style={[thumbnailStyles.title, styles.texts]}>
          {children}
        </View>
        <View style={[thumbnailStyles.clickableIconContainer, styles.passive]}>
          {badge}
          {onPressMore && (
            <GuardedButton
              {...(props.moreGuard ?? sharedMoreGuard)}
              testID="PlaylistShareButton"
              buttonComponent={DimmingPressable}
              hitSlop={reach}
              aria-label={`${name ?? ''}: ${t('common.more')}`}
              onPress={onPressMore}
            >
              <LumoraIcon
                name="more-solid"
                testID="More"
                size={24}
                color={withBackground ? 'white' : 'textGrey'}
              />
            </GuardedButton>
          )}
        </View>
      </View>
      {labels && (
        <View aria-hidden style={[thumbnailStyles.bottomIconContainer, styles.texts]}>
          {labels}
        </View>
      )}
      {avatars && (
        <View aria-hidden style={styles.layer}>
          {avatars}
        </View>
      )}
      {overlay && (
        <View aria-hidden style={[styles.layer, styles.centred]}>
          {overlay}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Presses on the texts belong to the cover beneath.
  passive: { pointerEvents: 'box-none' },
  texts: { pointerEvents: 'none' },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
