/*
 * Draws the strip of buttons under one condition: the shape of the safe area frame has to match
 * the orientation it was made for. Two strips, one for each orientation, can therefore be mounted
 * together, and just one of them draws. Flags leave out single buttons, and the presses go
 * straight to the handlers passed in. The heart is enabled only while there is a connection.
 */
import { View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { useTranslate } from '@/i18n/useTranslate';
import { LikeButton } from '@/screens/viewer/likes/LikeButton';
import { contentViewerStyles as styles } from '@/screens/viewer/shared/contentViewerStyles';
import { selectIsConnected } from '@/state/selectors';
import { SharePlaylistTooltipLike } from './SharePlaylistTooltipLike';
import { VIEWER_BUTTON_WIDTH, ViewerButton } from './ViewerButton';

export interface StripButtons {
  /**
   * A flag that is left out shows its button, so an empty object gives all three.
   */
  isDownloadButtonHidden?: boolean;
  isLikeButtonHidden?: boolean;
  isMoreButtonHidden?: boolean;
  onPressDownload?: () => void;
  onPressMore?: () => void;
  /**
   * Called for a press on the heart while it is disabled, which here means offline.
   */
  onPressDisabledLike?: () => void;
}

interface ButtonOverlayProps {
  /** The strip shows only while the phone is held this way. */
  orientation: 'PORTRAIT' | 'LANDSCAPE';
  buttons: StripButtons;
  /**
   * A new id ends the heart's run at once, so that the next item's heart can be pressed.
   */
  contentId: string | number;
  isLikedByMe: boolean;
  /**
   * Gets the state that is wanted, the opposite of `isLikedByMe` at the press.
   */
  onLikeChange: (isLiked: boolean) => void;
  /**
   * The tooltip hangs on the heart, so it stays away when the like button is hidden.
   */
  hasTooltip: boolean;
  onCloseTooltip: () => void;
}

/** Download, like and more. */
export function ButtonOverlay({ orientation, buttons, ...props }: ButtonOverlayProps) {
  const t = useTranslate();
  const { width, height } = useSafeAreaFrame();
  const isConnected = useSelector(selectIsConnected);
  // A square frame counts as portrait.
  const isLandscape = width > height;
  // This has to stay below the hooks, which must run in every render, also when nothing is drawn.
  if (isLandscape !== (orientation === 'LANDSCAPE')) return null;

  // Without the more button the heart would have download on one side and nothing on the other. An
  // empty view as wide as a button balances the row, which is needed only upright and with both
  // other buttons there.
  const keepsHeartCentred =
    !isLandscape &&
    buttons.isMoreButtonHidden &&
    !buttons.isLikeButtonHidden &&
    !buttons.isDownloadButtonHidden;
  const upright = buttons.isMoreButtonHidden ? styles.optionContainer2 : styles.optionContainer;
  return (
    <View style={isLandscape ? styles.lOtherOptionsContainer : upright}>
      {!buttons.isDownloadButtonHidden && (
        <ViewerButton
          icon="download"
          label={t('contents.download')}
          testID="navBtndownload"
          onPress={buttons.onPressDownload}
        />
      )}
      {!buttons.isLikeButtonHidden && (
        <View>
          <LikeButton
            contentId={props.contentId}
            isLiked={props.isLikedByMe}
            enabled={isConnected}
            onLikeChange={props.onLikeChange}
            onPressDisabled={buttons.onPressDisabledLike}
          />
          {props.hasTooltip && (
            <SharePlaylistTooltipLike
              targetPosition={isLandscape ? 'bottom' : 'top'}
              onClose={props.onCloseTooltip}
            />
          )}
        </View>
      )}
      {!buttons.isMoreButtonHidden && (
        <ViewerButton
          icon="more-solid"
          label={t('common.more')}
          testID="navBtnmore"
          onPress={buttons.onPressMore}
        />
      )}
      {keepsHeartCentred && <View style={{ width: VIEWER_BUTTON_WIDTH }} />}
    </View>
  );
}
