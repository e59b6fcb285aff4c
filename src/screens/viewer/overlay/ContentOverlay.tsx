/*
 * Puts the header, the caption, the likes and the like and action buttons over the pictures, and
 * lets the parent show or hide them through a ref. The liked state comes from this session's
 * changes first and from photoLikedBy otherwise; it feeds both the button strips and the text of
 * the likers. A press on the heart goes through usePendingLikes, which is given the parent's
 * changeLikeStatus. All hooks run even while the overlay is hidden, so its state survives until it
 * is shown again.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { LIKE_TODO } from '@/core/featureConstants';
import type { SocialCaption } from '@/core/records/socialRecords';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { systemBars } from '@/platform/systemBars';
import { type LikeRequest, usePendingLikes } from '@/screens/viewer/likes/usePendingLikes';
import { contentViewerStyles } from '@/screens/viewer/shared/contentViewerStyles';
import { ViewerFooter } from '@/screens/viewer/shared/ViewerFooter';
import { ViewerHeader } from '@/screens/viewer/shared/ViewerHeader';
import type { RootState } from '@/state/rootState';
import type { PhotoLikedBy } from '@/state/viewer/contentViewerSelectors';
import { ButtonOverlay, type StripButtons } from './ButtonOverlay';
import { ContentDetails } from './ContentDetails';
import { type CaptionedContent, captionOf, likeTextOf } from './detailTexts';
import { IndexCounter } from './IndexCounter';
import { PersonTitle, type PersonTitleProps } from './PersonTitle';
import { useOverlayDisplay } from './useOverlayDisplay';
import { useShowAll } from './useShowAll';

export interface ContentOverlayHandle {
  toggleDisplay: () => void;
  hideDisplay: () => void;
}

/**
 * The props include those of the button strip, which is why the whole object is handed to
 * ButtonOverlay as its buttons.
 */
export interface ContentOverlayProps<Item> extends StripButtons {
  index: number;
  /** The key of the item's likes. */
  contentId: string | number;
  /**
   * While this is undefined there are no buttons and the caption is empty, but the header still
   * shows.
   */
  content: Item | undefined;
  contents: readonly Item[];
  snsComment?: SocialCaption;
  /** As the service has told it. */
  photoLikedBy: PhotoLikedBy;
  isViewOnly?: boolean;
  avatar?: PersonTitleProps | undefined;
  contentOwnerTitle?: ReactNode;
  backButtonIcon?: GlyphName;
  hasIndexCounter?: boolean;
  playlistType?: string | undefined;
  /** The getting-started step that is under way. */
  mobileOnboarding?: string | undefined;
  onPressClose: () => void;
  changeLikeStatus: (request: LikeRequest<Item>) => void;
  ref?: Ref<ContentOverlayHandle>;
}

/**
 * Both calls pass the same two colours; what differs between mounting and unmounting is the first
 * argument.
 */
const setBars = (isLight: boolean) => systemBars.changeBarColors(isLight, '#50000000', 'transparent');

/** The header, the caption, the likes and the buttons over a viewer's pictures. */
export function ContentOverlay<Item extends CaptionedContent>(props: ContentOverlayProps<Item>) {
  const { index, contentId, content, contents, photoLikedBy, avatar, ref } = props;
  const t = useTranslate();
  const { isPresent, fade, toggleDisplay, hideDisplay } = useOverlayDisplay();
  // Both callbacks keep their identity between renders, so the parent's handle is not rebuilt each
  // time.
  useImperativeHandle(ref, () => ({ toggleDisplay, hideDisplay }), [toggleDisplay, hideDisplay]);
  const { sessionLikes, changeLike } = usePendingLikes(props.changeLikeStatus);
  const areNamesLoading = useSelector((state: RootState) => state.loading.socialData.getSocialNames);
  // The prop is read for the first render alone. Once closed, the tooltip stays closed until the
  // overlay is mounted anew, even if the prop changes.
  const [hasTooltip, setHasTooltip] = useState(props.mobileOnboarding === LIKE_TODO);
  const folding = useShowAll(contentId);
  // The empty dependency list ties the bars to mounting, not to visibility: hiding the overlay
  // leaves them as they are, and leaving the viewer sets them back.
  useEffect(() => {
    setBars(true);
    return () => setBars(false);
  }, []);
  // This return has to stay below every hook, as React needs the same hooks in the same order on
  // each render. It takes effect after the fade, not at its start.
  if (!isPresent) return null;

  // The operator matters: a like withdrawn in this session is false, not missing, so it wins over
  // a true isLikedByMe. With || the heart would stay filled.
  const isLiked = sessionLikes[contentId]?.isLiked ?? photoLikedBy.isLikedByMe;
  // Called once for the header and once for the footer, so both strips share one liked state and
  // one tooltip flag.
  const strip = (orientation: 'PORTRAIT' | 'LANDSCAPE') =>
    props.isViewOnly || !content ? null : (
      <ButtonOverlay
        orientation={orientation}
        buttons={props}
        contentId={contentId}
        isLikedByMe={isLiked}
        onLikeChange={value => changeLike({ value, contentId, content })}
        hasTooltip={hasTooltip}
        onCloseTooltip={() => setHasTooltip(false)}
      />
    );
  return (
    <Animated.View style={[contentViewerStyles.overlayContainer, fade]} testID="contentOverlay">
      <ViewerHeader
        icon={props.backButtonIcon}
        onPressClose={props.onPressClose}
        buttons={strip('LANDSCAPE')}
      >
        {props.contentOwnerTitle}
        {avatar && <PersonTitle {...avatar} />}
        {props.hasIndexCounter && (
          <View style={styles.indexCounterWrapper}>
            <IndexCounter index={index} count={contents.length} />
          </View>
        )}
      </ViewerHeader>
      <ViewerFooter>
        <ContentDetails
          {...folding}
          caption={captionOf(content, props.snsComment)}
          likeInfo={likeTextOf(t, isLiked, photoLikedBy)}
          loading={areNamesLoading}
          playlistType={props.playlistType}
        />
        {strip('PORTRAIT')}
      </ViewerFooter>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ indexCounterWrapper: { flexGrow: 1, alignItems: 'center' } });
