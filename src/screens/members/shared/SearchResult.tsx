/*
 * Turns the typed text into one row, or into a message saying why it stands for nobody.
 * `searchCandidate` judges the text anew on each render, and the row, its second line and the
 * invite button all follow from that result; the parent supplies the button and the loading state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { LoadingModal } from '@/kit/modals/LoadingModal';
import { screenHeight } from '@/platform/screenSize';
import { BaseItem } from './BaseItem';
import { type Candidate, searchCandidate } from './searchCandidate';

interface SearchResultProps {
  searchText: string;
  isLoading: boolean;
  /** The button that invites; it is rendered only for somebody who can be invited. */
  renderButton: (candidate: Candidate) => ReactNode;
  /**
   * Puts the button under the row instead of at its end.
   */
  isButtonBelow?: boolean;
}

function ErrorResult({ errorText }: { errorText: TextKey }) {
  return (
    <View style={styles.message}>
      <LegacyTText tl={errorText} color="black" textAlign="center" />
    </View>
  );
}

/** The one person that the typed text stands for. */
export function SearchResult({ searchText, isLoading, renderButton, isButtonBelow }: SearchResultProps) {
  const t = useTranslate();
  if (!searchText) return null;
  const candidate = searchCandidate(searchText);
  // Only the failed result has `errorText`, so this test also narrows the type to `Candidate` for
  // the rest.
  if ('errorText' in candidate) return <ErrorResult errorText={candidate.errorText} />;
  // A malformed address is a candidate too, only not a valid one: "ann@mail" still shows its row
  // with the note that it is invalid, but `button` is `false` and renders nothing. "abc" never
  // gets here, as it yields an error text.
  const button = candidate.isValid && renderButton(candidate);
  return (
    <>
      <BaseItem
        name={candidate.name}
        subText={t(candidate.subText)}
        showAvatar={false}
        isEmail={candidate.isEmail}
        addUsernameTrailer
        nameNumberOfLines={1}
        actionComponent={!isButtonBelow && button}
        wrapsAction
      />
      {isButtonBelow && button}
      <LoadingModal visible={isLoading} text={t('common.processing')} />
    </>
  );
}

const styles = StyleSheet.create({
  message: { height: screenHeight * 0.4, paddingHorizontal: 32, justifyContent: 'center' },
});
