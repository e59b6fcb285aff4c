import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Form } from '@/components/forms/Form';
import { TextInputField } from '@/components/forms/TextInputField';
import { ButtonPage } from '@/components/pages/ButtonPage';
import { StepColumn } from '@/components/pages/StepColumn';
import { useLargeText } from '@/components/shownState';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { silent } from '@/kit/spoken/silent';
import { KitText } from '@/kit/text/KitText';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { isIOS } from '@/platform/os';
import { submitForm } from '@/state/forms/forms';
import { useAppDispatch, useIsConnected, useSelectUser } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { EditableAvatar } from '../avatar/EditableAvatar';
import { FieldLabel, useFieldStyle } from '../FieldLabel';
import { settingsPage } from '../settingsPage';
import { useLateOfflineToast } from '../useOfflineToast';
import { CopyAddressButton } from './CopyAddressButton';
import { nameForm, validateNames } from './nameForm';

const FORM = 'EditProfile';

const NameField = ({ name, testID }: { name: 'firstName' | 'lastName'; testID: string }) => {
  const t = useTranslate();
  return (
    <>
      <FieldLabel {...silent} tl={`users.${name}`} />
      <TextInputField
        name={name}
        testID={testID}
        placeholder={t(`users.${name}`)}
        keyboardType={isIOS ? 'ascii-capable' : 'default'}
        style={useFieldStyle()}
      />
    </>
  );
};

/** Never true on an iPhone, whose layout stays as it is. */
function useIsKeyboardShown() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (isIOS) return;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsShown(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isShown;
}

/** Picture, name and frame address on one screen with a save button. */
export function EditProfile() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const largeText = useLargeText();
  const isConnected = useIsConnected();
  const isKeyboardShown = useIsKeyboardShown();
  const sayOffline = useLateOfflineToast();
  const { firstName, lastName, username = '' } = useSelectUser();
  const canSave = useSelector(({ form }: RootState) => form[FORM]?.valid && form[FORM].dirty);
  return (
    <Form
      form={FORM}
      initialValues={{ firstName, lastName }}
      validate={validateNames}
      {...nameForm(dispatch, close)}
      style={settingsPage.page}
    >
      <ButtonPage
        isOnlineOnly
        button={{
          tl: 'common.saveChanges',
          testID: 'EditProfileButton',
          disabled: !isConnected || !canSave,
          onPress: () => submitForm(FORM),
        }}
      >
        <StepColumn>
          <View style={isKeyboardShown ? styles.avatarAboveKeyboard : styles.avatar}>
            <EditableAvatar
              host="EditProfile"
              onOffline={sayOffline}
              size="large"
              badgeStyle={styles.badge}
              firstName={firstName}
              lastName={lastName}
            />
          </View>
          <NameField name="firstName" testID="tiFirstName" />
          <NameField name="lastName" testID="tiLastName" />
          <View style={[styles.addressBlock, isKeyboardShown && styles.addressAboveKeyboard]}>
            <KitText textStyle={largeText ? 'headline' : 'body'} color="black" textAlign="center">
              {t('users.myLumoraEmail')}
            </KitText>
            <CopyAddressButton address={username} style={styles.addressBar}>
              <KitText
                textStyle={largeText ? 'title2' : 'title3'}
                numberOfLines={1}
                adjustsFontSizeToFit
                style={styles.address}
              >
                {username}
              </KitText>
              <LumoraIcon name="content-copy" size={26} color="blue" />
            </CopyAddressButton>
            <KitText textStyle={largeText ? 'subhead' : 'footnote'} textAlign="center">
              {t('users.emailTip')}
            </KitText>
          </View>
        </StepColumn>
      </ButtonPage>
    </Form>
  );
}

const styles = StyleSheet.create({
  avatar: { paddingVertical: 25 },
  // The fields move up beside the picture.
  avatarAboveKeyboard: { paddingVertical: 15, marginBottom: -35 },
  badge: { left: '13.5%' },
  addressBlock: { gap: 12, paddingTop: 32 },
  addressAboveKeyboard: { paddingTop: 65, paddingBottom: 65 },
  addressBar: { justifyContent: 'center' },
  address: { flexShrink: 1, minWidth: 0 },
});
