/*
 * Shows the state of the succession plan: a notice while a transfer is waiting, then either the
 * appointed contacts or an invitation to add some. The data comes from the digitalSuccession part
 * of the store, and the screen dispatches the requests that refresh it. The header and the screen
 * talk in both directions: the screen disables the header's button through a route parameter, and
 * the button asks for the action sheet through a flag in the store. Withdrawing starts from the
 * sheet or from the notice and passes through one confirmation dialogue.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { afterClosing } from '@/components/dialogs/afterClosing';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { KitText } from '@/kit/text/KitText';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { settingsPage } from '../settingsPage';
import { BeneficiaryList, Introduction, TransferNotice } from './successionCards';

function HelpBlock() {
  const t = useTranslate();
  const { navigate } = useAppNavigation();
  // The fragment after # takes the reader to the section on this subject within the help page.
  function openHelp() {
    navigate('WebView', { webViewUrl: `${t('urls.helpUrlV5')}#Digital_Succession` });
    analytics.logAction('open_help_digital_succession');
  }
  return (
    <View style={styles.help}>
      <KitText textStyle="headlineBold" textAlign="center">
        {t('digitalSuccession.howtoRequest')}
      </KitText>
      <KitButton
        color="white"
        shadow="short"
        testID="help-digital"
        onPress={openHelp}
        style={styles.helpButton}
      >
        <KitButton.Text color="blue">{t('common.help')}</KitButton.Text>
      </KitButton>
    </View>
  );
}

/** Who may ask for the account's photos one day, and whether somebody has. */
export function DigitalSuccession() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const { navigate, setParams } = useAppNavigation();
  const { beneficiaries, isBeneficiaryLoading, isSheetVisible, isRequested, transferDetails } = useSelector(
    (state: RootState) => state.digitalSuccession,
  );
  // Decides between the list and the introduction, and also whether the header's button and the
  // action sheet are available.
  const hasPlan = beneficiaries.length > 0;
  const withdrawal = useRef<ModalHandle>(null);
  // Only opens the dialogue; nothing is deleted before its confirm button is pressed.
  const askToWithdraw = () => withdrawal.current?.open();
  const keepPlan = () => withdrawal.current?.close();

  // The list is requested when the screen mounts. Here and below, void keeps the result of
  // dispatch from being returned, since React would take a returned value for the cleanup
  // function.
  useEffect(() => void dispatch({ type: types.GET_BENEFICIARIES }), [dispatch]);
  // Transfer details are requested again whenever the screen regains focus. Without useCallback
  // the function would be new on every render and the request would repeat while the screen is in
  // front.
  useFocusEffect(useCallback(() => void dispatch({ type: types.GET_TRANSFER_DETAILS }), [dispatch]));
  // The button is off without a plan, and also once a transfer has been requested.
  useEffect(
    () => setParams({ disableMoreButton: !hasPlan || isRequested }),
    [setParams, hasPlan, isRequested],
  );

  const editBeneficiary = () =>
    navigate('AddBeneficiary', { beneficiaries, isEdit: true, title: 'digitalSuccession.beneficiary' });
  // As an effect event this reads the latest beneficiaries and hasPlan without being a dependency.
  // A reloaded list therefore does not run the effect below again, yet the edit form receives the
  // current records.
  const openActionSheet = useEffectEvent(() => {
    if (!hasPlan) return;
    navigate('BottomSheet', {
      buttons: [
        { tl: 'common.edit', testID: 'EditBeneficiary', onPress: afterClosing(editBeneficiary) },
        {
          tl: 'digitalSuccession.withdrawPlan',
          testID: 'WithdrawPlan',
          textColor: 'red',
          onPress: afterClosing(askToWithdraw),
        },
      ],
    });
  });
  // The header's button asks for the sheet through the store; a request from before this opening is only cleared.
  const isOpening = useRef(true);
  // If the flag is already set at the first run, it is cleared and no sheet opens. Later the
  // header sets it, the sheet opens and the flag goes back to false; without that reset the next
  // press would change nothing and the effect would not run.
  useEffect(() => {
    if (isSheetVisible && !isOpening.current) openActionSheet();
    if (isSheetVisible) dispatch({ type: types.SHOW_DS_ACTIONS, payload: false });
    // Must come after the check above, which relies on the value from before this run.
    isOpening.current = false;
  }, [isSheetVisible, dispatch]);

  // The dialogue closes at once, without waiting for the deletion. The page returns to the
  // introduction when the list in the store becomes empty.
  function withdrawPlan() {
    withdrawal.current?.close();
    dispatch({ type: types.DELETE_BENEFICIARY, payload: beneficiaries });
  }
  return (
    <SafeAreaViewFixed edges={['bottom']} style={settingsPage.page}>
      <ScrollView>
        {transferDetails?.status === 'waiting' && (
          <TransferNotice date={transferDetails.transferDate} onWithdraw={askToWithdraw} />
        )}
        {hasPlan ? (
          <BeneficiaryList beneficiaries={beneficiaries} />
        ) : (
          <Introduction isLoading={isBeneficiaryLoading} onAdd={() => navigate('AddBeneficiary')} />
        )}
        <HelpBlock />
      </ScrollView>
      <Dialogue ref={withdrawal} onRequestClose={keepPlan}>
        <Dialogue.Title>{t('digitalSuccession.withdrawPlan')}</Dialogue.Title>
        <Dialogue.Description>{t('digitalSuccession.removeConfirmation')}</Dialogue.Description>
        <Dialogue.Action bold color="black" onPress={keepPlan}>
          {t('common.cancel')}
        </Dialogue.Action>
        <Dialogue.Action bold color="blue" onPress={withdrawPlan}>
          {t('common.confirm')}
        </Dialogue.Action>
      </Dialogue>
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({
  help: { alignItems: 'center', gap: 16, paddingHorizontal: 32, paddingVertical: 32 },
  helpButton: { minWidth: '50%' },
});
