import { useEffect, useState } from 'react';
import { emptySelection, type Selection } from '@/components/contentList/selectContext';
import { ViewState } from '@/components/contentList/viewState';
import { useHardwareBack } from '@/components/useHardwareBack';
import { useAppNavigation } from '@/navigation/navigation';

/** The select mode of an album. Only the marks of the cells and the delete button follow what is chosen. */
export function useAlbumSelection() {
  const navigation = useAppNavigation();
  const [selection] = useState(() => new ViewState<Selection>(emptySelection));
  const [selectMode, setSelectMode] = useState(false);

  function leave() {
    selection.set(emptySelection);
    setSelectMode(false);
  }
  useHardwareBack(selectMode ? leave : undefined);
  // A swipe from the edge would leave the screen together with the choice.
  useEffect(() => navigation.setOptions({ gestureEnabled: !selectMode }), [navigation, selectMode]);

  return {
    selection,
    selectMode,
    enter: () => setSelectMode(true),
    leave,
    toggle(id: number | string) {
      const { [id]: wasChosen, ...others } = selection.value.selectedContents;
      selection.set({ ...emptySelection, selectedContents: wasChosen ? others : { ...others, [id]: true } });
      setSelectMode(true);
    },
    chosenIds: () => Object.keys(selection.value.selectedContents).map(Number),
  };
}
