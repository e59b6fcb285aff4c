import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Form } from '@/components/forms/Form';
import { TextInputField } from '@/components/forms/TextInputField';
import { ButtonPage } from '@/components/pages/ButtonPage';
import { StepColumn } from '@/components/pages/StepColumn';
import { useLargeText, useTextsVersion } from '@/components/shownState';
import i18n from '@/i18n/i18n';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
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
import { nameForm } from './nameForm';

const FORM = 'EditProfile';

const NameField = ({ name, testID }: { name: 'firstName' | 'lastName'; testID: string }) => (
  <>
    <FieldLabel tl={`users.${name}`} />
    <TextInputField
      name={name}
      testID={testID}
      placeholder={i18n.t(`users.${name}`)}
      keyboardType={isIOS ? 'ascii-capable' : 'default'}
      style={useFieldStyle()}
    />
  </>
);

/** Picture, name and frame address on one page with a save button. */
export function EditProfile() {
  useTextsVersion();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const largeText = useLargeText();
  const isConnected = useIsConnected();
  const sayOffline = useLateOfflineToast();
  const { firstName, lastName, username = '' } = useSelectUser();
  const canSave = useSelector(({ form }: RootState) => form[FORM]?.valid && form[FORM].dirty);
  return (
    <Form
      form={FORM}
      initialValues={{ firstName, lastName }}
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
          <View style={styles.avatar}>
            <EditableAvatar
              host="EditProfile"
              onOffline={sayOffline}
              size="large"
              firstName={firstName}
              lastName={lastName}
            />
          </View>
          <NameField name="firstName" testID="tiFirstName" />
          <NameField name="lastName" testID="tiLastName" />
          <KitText
            textStyle={largeText ? 'headline' : 'body'}
            color="black"
            textAlign="center"
            style={styles.addressTitle}
          >
            {i18n.t('users.myLumoraEmail')}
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
            {i18n.t('users.emailTip')}
          </KitText>
        </StepColumn>
      </ButtonPage>
    </Form>
  );
}

const styles = StyleSheet.create({
  avatar: { paddingTop: 17 },
  addressTitle: { marginTop: 32 },
  addressBar: { justifyContent: 'center' },
  address: { flexShrink: 1, minWidth: 0 },
});
