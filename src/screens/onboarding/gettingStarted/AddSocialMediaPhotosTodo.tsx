/*
 * Shows the step for connecting a social media source, which can also be skipped. A press leads to
 * SocialMediaImport with the kind of the list, and a finished step names the source used last, as
 * far as that is known.
 */
import { useSelector } from 'react-redux';
import { SetupStep } from '@/components/checklist/SetupStep';
import {
  CONNECT_GOOGLE_PHOTOS_TODO,
  FACEBOOK_IMPORT_TODO,
  FO_ONBOARDING,
  INSTAGRAM_IMPORT_TODO,
  NFO_ONBOARDING,
} from '@/core/featureConstants';
import type { TextKey } from '@/i18n/i18n';
import { useAppNavigation } from '@/navigation/navigation';
import { selectHasGoogleDynamicPlaylist, selectLastSocialMediaPhotoTodoDone } from '@/state/selectors';
import { logList } from './logList';
import { type TodoProps, useTodo } from './useTodo';

const sources: Record<string, TextKey> = {
  [CONNECT_GOOGLE_PHOTOS_TODO]: 'onboarding.mobile.connectedToGooglePhotos',
  [FACEBOOK_IMPORT_TODO]: 'onboarding.mobile.importedFromFacebook',
  [INSTAGRAM_IMPORT_TODO]: 'onboarding.mobile.importedFromInstagram',
};

export function AddSocialMediaPhotosTodo(props: TodoProps) {
  const { kind } = props;
  const navigation = useAppNavigation();
  const { row, skippable } = useTodo(props);
  // A missing value becomes the text 'undefined', which has no entry in `sources` and so gives no
  // description.
  const lastSource = String(useSelector(selectLastSocialMediaPhotoTodoDone));
  const hasGoogle = useSelector(selectHasGoogleDynamicPlaylist);
  // Google Photos is named only while its dynamic playlist exists; the other sources need no such
  // check.
  const isKnown = row.isDone && (hasGoogle || lastSource !== CONNECT_GOOGLE_PHOTOS_TODO);

  function press() {
    // One press makes two entries; the second goes under NFO_ONBOARDING for every kind except
    // FO_ONBOARDING.
    logList(kind, 'soc_med_int');
    logList(kind === FO_ONBOARDING ? FO_ONBOARDING : NFO_ONBOARDING, 'googlephotos');
    navigation.navigate('SocialMediaImport', { onboardingType: kind });
  }
  return (
    <SetupStep
      {...row}
      {...skippable('soc_med_int_skip')}
      titleTl={
        row.isDone ? 'onboarding.mobile.connectedToSocialMedia' : 'onboarding.mobile.addSocialMediaPhotos'
      }
      descriptionTl={isKnown ? sources[lastSource] : undefined}
      iconName="puzzle"
      onPress={press}
    />
  );
}
