import { NText } from '@/components/text/NText';
import { color } from '@/kit/theme/colorPalette';
import { useRedirectToFAQ } from '@/screens/settings/shared/useRedirectToFAQ';

const linkStyle = { color: color.teal700 };

/** What the list is for, and where to learn more. */
export function HelpHint() {
  const redirectToFAQ = useRedirectToFAQ();
  return (
    <NText
      align="center"
      color="grey700"
      tl="onboarding.mobile.heresSomeStepsToGetStarted"
      linkTextParams={{ style: linkStyle, onPress: redirectToFAQ }}
    />
  );
}
