/*
 * Fills the place of an empty photo grid with an icon and a translated line saying so.
 */
import { useTranslate } from '@/i18n/useTranslate';
import { ContentGridEmpty } from '@/kit/templates/ContentGridEmpty';

export const ContributorItemEmpty = () => {
  const t = useTranslate();
  return (
    <ContentGridEmpty>
      <ContentGridEmpty.Icon name="photos" />
      <ContentGridEmpty.Title>{t('contents.noPhotos')}</ContentGridEmpty.Title>
    </ContentGridEmpty>
  );
};
