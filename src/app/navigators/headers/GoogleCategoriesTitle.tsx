import { useSelector } from 'react-redux';
import { HeaderCenterTText } from '@/components/headers/HeaderCenterTText';
import { selectGoogleLastUpdate } from '@/state/selectors';

export function GoogleCategoriesTitle() {
  return <HeaderCenterTText tl="common.googleLibrary" text={useSelector(selectGoogleLastUpdate)} />;
}
