import i18n from '@/i18n/i18n';
import { ContentGridEmpty } from '@/kit/templates/ContentGridEmpty';

export const ContributorItemEmpty = () => (
  <ContentGridEmpty>
    <ContentGridEmpty.Icon name="photos" />
    <ContentGridEmpty.Title>{i18n.t('contents.noPhotos')}</ContentGridEmpty.Title>
  </ContentGridEmpty>
);
