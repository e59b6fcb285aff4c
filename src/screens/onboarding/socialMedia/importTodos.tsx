/*
 * Draws the checklist rows for importing from Facebook and from Instagram. Each exported row
 * gathers its sign-in state, its photo count and its way onward, and leaves the look to one shared
 * row. A press goes straight to the pictures when the user is signed in; otherwise the same
 * opening function is handed to the sign-in as its callback.
 */
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { useSelector } from 'react-redux';
import { FacebookLogo, InstagramLogo } from '@/assets/pictures/smallPictures';
import { SetupStep } from '@/components/checklist/SetupStep';
import { FACEBOOK_IMPORT_TODO, INSTAGRAM_IMPORT_TODO } from '@/core/featureConstants';
import type { TextKey } from '@/i18n/i18n';
import { useAppNavigation } from '@/navigation/navigation';
import { signInToInstagram } from '@/screens/upload/shared/instagramSignIn';
import { signInToFacebook } from '@/screens/upload/shared/signInToFacebook';
import { useSelectFacebookAuth, useSelectInstagramAuth } from '@/state/hooks';
import { selectFacebookImportCount, selectInstagramImportCount } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

interface ImportTodoProps {
  isJustDone: boolean;
}

/**
 * ImportRow takes out the props it uses itself and spreads the rest, testID and onPress, onto
 * SetupStep. A prop added here goes there too unless it is taken out by name.
 */
interface ImportRowProps extends ImportTodoProps {
  testID: string;
  Logo: ComponentType<SvgProps>;
  todoTl: TextKey;
  doneTl: TextKey;
  photoCount: number;
  onPress: () => void;
}

/** A row that is done stays pressable: there may be more to fetch. */
function ImportRow({ Logo, todoTl, doneTl, photoCount, isJustDone, ...row }: ImportRowProps) {
  // Only the stored count makes the row done. With 0 photos it remains a to-do even if isJustDone
  // is true, since that flag merely asks for the animation.
  const isDone = photoCount > 0;
  return (
    <SetupStep
      {...row}
      titleTl={isDone ? doneTl : todoTl}
      descriptionTl={isDone ? `onboarding.itemUploaded.${photoCount > 1 ? 'ps' : 'p'}` : undefined}
      descriptionTp={{ photoCount }}
      iconComponent={isDone ? undefined : <Logo width={23} height={23} />}
      isDone={isDone}
      animate={isJustDone}
    />
  );
}

export function FacebookImportTodo({ isJustDone }: ImportTodoProps) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  // Any stored authorization counts as signed in; whether it still works is not looked at here.
  const isSignedIn = !!useSelectFacebookAuth();
  const openAlbums = () => navigate('FacebookAlbums');
  // Passes openAlbums along instead of calling it afterwards, so it is up to the sign-in when the
  // albums open.
  const signIn = () => signInToFacebook(dispatch, openAlbums);
  return (
    <ImportRow
      testID={FACEBOOK_IMPORT_TODO}
      Logo={FacebookLogo}
      todoTl="common.importFromFacebook"
      doneTl="onboarding.mobile.importedFromFacebook"
      photoCount={useSelector(selectFacebookImportCount)}
      isJustDone={isJustDone}
      onPress={isSignedIn ? openAlbums : signIn}
    />
  );
}

export function InstagramImportTodo({ isJustDone }: ImportTodoProps) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isSignedIn = !!useSelectInstagramAuth();
  // Instagram has no step for choosing an album: its photos open at once, with the source as a
  // parameter.
  const openPhotos = () => navigate('SocialAlbumContent', { source: 'instagram' });
  return (
    <ImportRow
      testID={INSTAGRAM_IMPORT_TODO}
      Logo={InstagramLogo}
      todoTl="common.importFromInstagram"
      doneTl="onboarding.mobile.importedFromInstagram"
      photoCount={useSelector(selectInstagramImportCount)}
      isJustDone={isJustDone}
      onPress={isSignedIn ? openPhotos : () => signInToInstagram(dispatch, openPhotos)}
    />
  );
}
