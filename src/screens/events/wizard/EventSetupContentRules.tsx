/*
 * Shows who may contribute to or see an event album as four independent checkboxes. The choices
 * are kept as one object of flags in local state; a press copies it with one flag turned round,
 * and the whole object travels on as rules to the security page. From there eventRecord turns it
 * into the separate flags of the saved event.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { UserGroupSVG, UserSVG } from '@/assets/pictures/lineIcons';
import { NText } from '@/components/text/NText';
import { WizardPage } from '@/components/wizard/WizardPage';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { storedRules } from './eventRecord';

/**
 * Each rule must be a key of the object that storedRules returns, as it is used both to read a
 * flag and to write it back. The const assertion keeps the strings as literal types, which typed
 * lookups by rule depend on.
 */
const rows = [
  { rule: 'guestInvitedEmail', Icon: UserGroupSVG, tl: 'events.contentRules.anyoneEmail' },
  { rule: 'anyoneQR', Icon: UserGroupSVG, tl: 'events.contentRules.anyoneQR' },
  { rule: 'anyoneInLocation', Icon: UserSVG, tl: 'events.contentRules.anyoneLocation' },
  { rule: 'publicAccess', Icon: UserSVG, tl: 'events.contentRules.public' },
] as const;

export function EventSetupContentRules() {
  const t = useTranslate();
  const params = useRouteParams<'EventSetupContentRules'>();
  const { navigate } = useAppNavigation();
  // Starts from the flags of the stored event, not from rules in the route. Missing flags count as
  // on, except public access: an event with just isJoinByEmail set to false begins with email off,
  // QR code and location on, and public off.
  const [rules, setRules] = useState(storedRules(params));
  return (
    <WizardPage
      titleTl="events.qContentRules"
      button={{ onPress: () => navigate('EventSetupAlbumSecurity', { ...params, rules }) }}
    >
      {rows.map(({ rule, Icon, tl }) => (
        <Pressable
          key={rule}
          role="checkbox"
          aria-checked={rules[rule]}
          aria-label={t(tl)}
          onPress={() => setRules({ ...rules, [rule]: !rules[rule] })}
          style={styles.row}
        >
          <Icon />
          <NText tl={tl} typeScale="heading4Lg" color="grey900" style={styles.label} />
          <LumoraIcon name="check" size={24} color={rules[rule] ? 'teal700' : 'teal100'} />
        </Pressable>
      ))}
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.grey200,
  },
  label: { flex: 1 },
});
