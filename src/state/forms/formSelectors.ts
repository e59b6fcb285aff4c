import type { RootState } from '../rootState';

export const selectForm = (state: RootState, name: string) => state.form[name];
export const selectFormValue = (state: RootState, name: string, field: string) =>
  state.form[name]?.values[field];
export const selectIsFormSubmitting = (state: RootState, name: string) =>
  state.form[name]?.submitting ?? false;
