import { useStore } from 'react-redux';
import { NText } from '@/components/text/NText';
import { isEnabledFeature } from '@/core/account/accountFeatures';
import { DIGITAL_SUCCESSION } from '@/core/featureConstants';
import i18n from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';

const linkStyle = { color: color.teal700 };

/** What the list is for, and where to learn more. */
export function HelpHint() {
  const { getState } = useStore<RootState>();
  const { navigate } = useAppNavigation();
  function openHelpCentre() {
    const isNewer = isEnabledFeature(getState().user.allFeatures, DIGITAL_SUCCESSION, 0);
    navigate('WebView', { webViewUrl: i18n.t(isNewer ? 'urls.helpUrlV5' : 'urls.helpUrl') });
  }
  return (
    <NText
      align="center"
      color="grey700"
      tl="onboarding.mobile.heresSomeStepsToGetStarted"
      linkTextParams={{ style: linkStyle, onPress: openHelpCentre }}
    />
  );
}
