import { FONT_FAMILY_BODY, FONT_FAMILY_BODY_BOLD, FONT_FAMILY_TITLE } from '@/platform/appConfig';

/** What every screen needs: the families' names with their files. */
export const fontFiles = {
  LumoraIcons: require('@/assets/fonts/LumoraIcons.ttf'),
  [FONT_FAMILY_TITLE]: require('@/assets/fonts/NewZen-SemiBold.ttf'),
  [FONT_FAMILY_BODY]: require('@/assets/fonts/NotoSans-Regular.ttf'),
  [FONT_FAMILY_BODY_BOLD]: require('@/assets/fonts/NotoSans-SemiBold.ttf'),
};
