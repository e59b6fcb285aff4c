import { createContext, useContext } from 'react';
import { useViewState, ViewState } from './viewState';

/** What is chosen in a grid; the maps are read only, a change comes as a new record. */
export interface Selection<Item = unknown> {
  selectedContents: Readonly<Record<string, Item>>;
  /** Everything counts as chosen, also what is not loaded yet, but for `unselectedContents`. */
  selectAll: boolean;
  unselectedContents: Readonly<Record<string, Item>>;
}

export const emptySelection: Selection<never> = {
  selectedContents: {},
  unselectedContents: {},
  selectAll: false,
};

export const isSelected = ({ selectAll, selectedContents, unselectedContents }: Selection, id: string) =>
  selectAll ? !(id in unselectedContents) : id in selectedContents;

/** Held by the screen around a grid. */
export const SelectContext = createContext(new ViewState<Selection>(emptySelection));

export const useSelection = <Part>(select: (selection: Selection) => Part) =>
  useViewState(useContext(SelectContext), select);

/** The id of the item that is being dragged in a grid. */
export const DragContext = createContext(new ViewState<string | undefined>(undefined));

export const useIsDragged = (id: string) => useViewState(useContext(DragContext), dragged => dragged === id);
