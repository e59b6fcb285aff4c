import { keyOfItem } from '@/components/contentList/PlaylistContentThumbnail';
import { emptySelection, type Selection } from '@/components/contentList/selectContext';
import type { PlaylistSlide } from '@/core/records/playlistRecords';

type Chosen = Record<string, PlaylistSlide>;

interface Swipe {
  start: number;
  /** The swipe gives all its cells the state that its first cell did not have. */
  isAdding: boolean;
  before: Chosen;
}

/**
 * What is chosen in a grid while fingers go over it. Under "select all" the exceptions are kept, otherwise the chosen
 * items. A swipe that adds is taken back cell by cell when the finger returns; one that removes is not.
 */
export class SwipeSelection {
  private selectAll = false;
  private chosen: Chosen = {};
  private swipe: Swipe | undefined;

  /** `mayChange` answers no for what belongs to somebody else. */
  constructor(private readonly mayChange: (item: PlaylistSlide) => boolean) {}

  get selection(): Selection<PlaylistSlide> {
    const { selectAll, chosen } = this;
    return {
      selectAll,
      selectedContents: selectAll ? emptySelection.selectedContents : chosen,
      unselectedContents: selectAll ? chosen : emptySelection.unselectedContents,
    };
  }

  setAll(selectAll: boolean) {
    this.selectAll = selectAll;
    this.chosen = {};
    this.swipe = undefined;
  }

  begin(index: number, slides: readonly PlaylistSlide[]) {
    const item = slides[index];
    if (!item) return;
    const isAdding = !(keyOfItem(item) in this.chosen);
    this.swipe = { start: index, isAdding, before: this.chosen };
    this.move(index, slides);
  }

  move(index: number, slides: readonly PlaylistSlide[]) {
    const { swipe } = this;
    if (!swipe) return;
    const { start, isAdding } = swipe;
    const passed = slides.slice(Math.min(start, index), Math.max(start, index) + 1).filter(this.mayChange);
    const chosen = { ...(isAdding ? swipe.before : this.chosen) };
    for (const item of passed) {
      if (isAdding) chosen[keyOfItem(item)] = item;
      else delete chosen[keyOfItem(item)];
    }
    this.chosen = chosen;
  }

  end() {
    this.swipe = undefined;
  }
}
