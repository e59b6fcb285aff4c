/*
 * Shows the tips web page for iOS or Android under a heading, with a support button in the
 * navigation header. A section from the route travels as the fragment of the URL, and with the
 * action 'open' a script is injected that scrolls to that section and starts its video. The script
 * goes in before the content loads, because it waits for the page's load event and would miss it
 * if it were added later.
 */
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { headerEdge } from '@/components/headers/headerEdge';
import { NText } from '@/components/text/NText';
import { WebViewComponent } from '@/components/webPage/WebViewComponent';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { isIOS } from '@/platform/os';
import { settingsPage } from '../settingsPage';
import { GetHelp } from '../shared/GetHelp';

/** Brings the section that the URL names into view and starts its video. */
const playSection = `addEventListener('load', () => {
  const section = document.getElementById(decodeURIComponent(location.hash.slice(1)));
  if (!section) return;
  section.scrollIntoView();
  const video = section.querySelector('.section_video');
  if (video) video.src += '?autoplay=1';
});
true;`;

const SupportButton = () => {
  const t = useTranslate();
  return (
    <HeaderButton
      icon="customer-support"
      label={t('common.support')}
      testID="support"
      onPress={GetHelp.open}
      style={headerEdge}
    />
  );
};

/** The tips page of the phone's platform; a link may name one of its sections. */
export function TipsContainer() {
  const t = useTranslate();
  // The section is also the key of the web view, so a different section mounts a new web view. It
  // is encoded here and decoded by the script: 'a b' becomes '#a%20b' and is looked up as 'a b'.
  const { section, action } = useRouteParams<'Tips'>();
  const { setOptions } = useAppNavigation();
  // A layout effect sets the button before the screen is painted.
  useLayoutEffect(() => setOptions({ headerRight: () => <SupportButton /> }), [setOptions]);
  const page = t(isIOS ? 'urls.tipsIOS' : 'urls.tipsAndroid');
  return (
    <View style={settingsPage.page}>
      <NText tl="common.tips" typeScale="heading2NotoSans" accessibilityRole="header" mh={16} mb={8} />
      <WebViewComponent
        key={section}
        url={section ? `${page}#${encodeURIComponent(section)}` : page}
        injectedJavaScriptBeforeContentLoaded={action === 'open' ? playSection : ''}
      />
    </View>
  );
}
