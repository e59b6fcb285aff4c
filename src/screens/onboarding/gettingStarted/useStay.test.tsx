/*
 * Checks that a list held by useStay survives popToTop, both from screens above it and from the
 * list itself.
 */
import { act } from '@testing-library/react-native';
import { frontNavigation } from '@/navigation/navigation';
import { renderScreen } from '@/screens/testing/renderScreen';
import { useStay } from './useStay';

function List() {
  useStay(true);
  return null;
}

test('photos that were sent from above the list lead back to it', () => {
  const { openRoutes } = renderScreen('MobileOnboardingDialog', List, {
    leadsTo: ['UploadPreview', 'Destinations'],
  });
  act(() => frontNavigation.navigate('UploadPreview'));
  act(() => frontNavigation.navigate('Destinations'));
  // This would remove the list along with the two screens above it; the prevented removal returns
  // to the list instead.
  act(() => frontNavigation.popToTop());
  expect(openRoutes()).toEqual(['Home', 'MobileOnboardingDialog']);
  act(() => frontNavigation.popToTop());
  expect(openRoutes()).toEqual(['Home', 'MobileOnboardingDialog']);
});
