import { ContentList } from './ContentList';
import { ListThumbnailPlaceholder } from './ListThumbnailPlaceholder';
import { PlaylistContentThumbnail } from './PlaylistContentThumbnail';

const oneItem = [{ id: 0 }];

/** For a `Rehearsal`: a grid that waits for its photos, and one that has a cell. */
export const GridSample = () => (
  <>
    <ListThumbnailPlaceholder count={1} />
    <ContentList
      data={oneItem}
      keyExtractor={String}
      renderItem={({ item }) => <PlaylistContentThumbnail item={item} withLiking />}
      onPress={() => undefined}
    />
  </>
);
