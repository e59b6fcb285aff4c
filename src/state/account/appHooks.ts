/*
 * Binds selectors of application state to the store through useSelector, so a component re-renders
 * when the selected value changes and not on every state update. The hooks need the react-redux
 * Provider above them.
 */
import { useSelector } from 'react-redux';
import {
  selectHasAddedPhotoSuccessTutorial,
  selectHasAddedPhotoUponOnboarding,
  selectHasUpgradedTiles,
  selectHasUpgradedWhatsNew,
  selectIsConnected,
  selectMobileLegibilityDisabled,
} from './appSelectors';

/** True when the larger texts are switched off. */
export const selectMobLegibility = selectMobileLegibilityDisabled;
export const useSelectMobLegibility = () => useSelector(selectMobLegibility);
export const useIsConnected = () => useSelector(selectIsConnected);
export const useSelectHasUpgradedTiles = () => useSelector(selectHasUpgradedTiles);
export const useSelectHasUpgradedWhatsNew = () => useSelector(selectHasUpgradedWhatsNew);
export const useSelectHasAddedPhotoSuccessTutorial = () => useSelector(selectHasAddedPhotoSuccessTutorial);
export const useSelectHasAddedPhotoUponOnboarding = () => useSelector(selectHasAddedPhotoUponOnboarding);
