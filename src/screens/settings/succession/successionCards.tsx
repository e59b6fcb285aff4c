/*
 * Provides the cards of the succession page: the red notice of a waiting transfer, the invitation
 * to appoint somebody and the list of those appointed. They get their data and handlers as props
 * and send nothing themselves. Introduction alone keeps state, a delayed copy of the loading flag
 * that holds its button back for a moment.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SuccessionBanner } from '@/assets/pictures/SuccessionBanner';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { NText } from '@/components/text/NText';
import type { Beneficiary } from '@/core/records/settingsRecords';
import { dateInLanguage } from '@/i18n/dateInLanguage';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { screenWidth } from '@/platform/screenSize';

/**
 * How long the add button stays locked after loading has ended.
 */
const UNLOCK_MS = 1000;

/**
 * Without a date the text is still shown, with an empty string in the date's place.
 */
export function TransferNotice({ date, onWithdraw }: { date: string | undefined; onWithdraw: () => void }) {
  const t = useTranslate();
  return (
    <View role="alert" style={[styles.card, styles.notice]}>
      <NText
        tl="digitalSuccession.deactivationNotice"
        tp={{ date: date ? dateInLanguage(date, 'MMMM DD, YYYY') : '' }}
        color="white"
      />
      <KitButton block color="white" testID="DeactivationWithdraw" onPress={onWithdraw}>
        <KitButton.Text color="red">{t('digitalSuccession.withdrawPlan')}</KitButton.Text>
      </KitButton>
    </View>
  );
}

/** The button waits for the list, which may turn out not to be empty. */
export function Introduction({ isLoading, onAdd }: { isLoading: boolean; onAdd: () => void }) {
  const t = useTranslate();
  // Follows isLoading with a delay. If the card mounts when nothing is loading, the button is
  // usable at once.
  const [wasLoading, setWasLoading] = useState(isLoading);
  useEffect(() => {
    // When loading ends, isLoading turns false immediately but this copy stays true for another
    // 1000 ms, and the button needs both to be false. A list that arrives in that time can replace
    // the card before a tap opens the form for new contacts.
    const timer = setTimeout(() => setWasLoading(isLoading), isLoading ? 0 : UNLOCK_MS);
    // If loading starts again within that second, the pending unlock is cancelled; the same
    // cleanup stops the timer when the card is removed.
    return () => clearTimeout(timer);
  }, [isLoading]);
  return (
    <>
      <SuccessionBanner width={screenWidth} height={screenWidth / 2} />
      <View style={styles.card}>
        <KitText color="black" textAlign="center" style={styles.invitation}>
          {t('digitalSuccession.appointBenefeciary')}
        </KitText>
        <PrimaryButton
          tl="digitalSuccession.addBeneficiary"
          testID="BeneficiaryAdd"
          disabled={isLoading || wasLoading}
          onPress={onAdd}
          style={styles.add}
        />
      </View>
    </>
  );
}

/**
 * Empty parts are filtered out before joining, so no stray blanks or brackets remain: Ada, Lee and
 * "Sister" give "Ada Lee (Sister)", and without a relationship just "Ada Lee".
 */
export function BeneficiaryList({ beneficiaries }: { beneficiaries: readonly Beneficiary[] }) {
  return (
    <View style={styles.card}>
      <NText tl="digitalSuccession.listBeneficiaryText" />
      {beneficiaries.map(({ id, firstName, lastName, relationship }) => (
        <View key={id} style={styles.person}>
          <View style={styles.circle}>
            <LumoraIcon name="user" size={35} color="mistBlue04" />
          </View>
          <KitText color="black" style={styles.name}>
            {[firstName, lastName, relationship && `(${relationship})`].filter(Boolean).join(' ')}
          </KitText>
        </View>
      ))}
    </View>
  );
}

/**
 * The notice is applied after card and replaces its white background with red. The circle's radius
 * is half its side of 50, so both must change together. In name, flex: 1 limits the text to the
 * space beside the icon, where a long name wraps.
 */
const styles = StyleSheet.create({
  card: {
    gap: 20,
    marginHorizontal: 16,
    marginTop: 16,
    padding: 20,
    borderRadius: 12,
    backgroundColor: color.white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.14)',
  },
  notice: { marginBottom: 16, backgroundColor: color.red },
  add: { paddingHorizontal: 12 },
  invitation: { fontSize: 18, lineHeight: 26 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  circle: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.mistBlue03,
  },
  name: { flex: 1, fontSize: 20, lineHeight: 26 },
});
