/*
 * Reads single parts of the Braze state by reference, so a result changes only when the reducer
 * replaces that part.
 */
import type { RootState } from '../rootState';

export const selectBrazeBanners = (state: RootState) => state.braze.banners;
export const selectBrazePromos = (state: RootState) => state.braze.promos;
export const selectBrazePlaylists = (state: RootState) => state.braze.playlists;
export const selectBrazeTips = (state: RootState) => state.braze.tips;
export const selectBrazeCard = (state: RootState) => state.braze.card;
