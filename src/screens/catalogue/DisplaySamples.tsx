/*
 * Lays out the display parts of the kit with fixed data, from counters, icons and thumbnails to
 * table rows, cover tiles, the empty state and a floating button. Nothing here responds to presses
 * or holds state of its own; the one live input is the large text setting, read through a hook and
 * handed to the plain table cells. The photos come from samplePhoto by number, and the constants
 * above the component are shared between several samples so that variants differ only in the
 * properties under test.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { GradientButtonCTA } from '@/components/buttons/GradientButtonCTA';
import { RoundCloseButton } from '@/components/buttons/RoundCloseButton';
import { GradientLabel } from '@/components/gradients/GradientLabel';
import { SelectedMark } from '@/components/rows/SelectedMark';
import { useLargeText } from '@/components/shownState';
import { ButtonGroup } from '@/kit/display/ButtonGroup';
import { ContentCount } from '@/kit/display/ContentCount';
import { ImageIcon } from '@/kit/display/ImageIcon';
import { ProgressCircle } from '@/kit/display/ProgressCircle';
import { RadioIcon } from '@/kit/display/RadioIcon';
import { Thumbnail } from '@/kit/display/Thumbnail';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { ContentCoverGridItem } from '@/kit/templates/ContentCoverGridItem';
import { ContentGridEmpty } from '@/kit/templates/ContentGridEmpty';
import { TableCell } from '@/kit/templates/TableCell';
import { TableCellFrame } from '@/kit/templates/TableCellFrame';
import { TableCellPlaylist } from '@/kit/templates/TableCellPlaylist';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { samplePhoto } from './samplePhoto';

/**
 * Three records with the addresses of photos 1, 2 and 3. The playlist row and the first tile take
 * all three, while the second tile takes slice(0, 2), so photos 1 and 2, to show the layout for a
 * shorter list.
 */
const covers = [1, 2, 3].map(number => ({ url: samplePhoto(number) }));
/**
 * The long name with an umlaut and a sharp s tries out how a row copes with text that may not fit.
 * The first frame row uses the record as it is. The second spreads it and then sets a name of a
 * single space and a serial, and these win because they come after the spread; photo, model and
 * location stay the same.
 */
const frame = {
  photo: samplePhoto(5),
  name: 'Wohnzimmer der Großeltern in Hamburg-Eimsbüttel',
  modelName: 'Lumora 15',
  location: 'Hamburg',
};
/**
 * Texts for the empty state. There the description is deliberately not first in reading order: the
 * parts are passed as description, title, icon, additional, so the sample also exercises children
 * given in an arbitrary order.
 */
const empty = { title: 'No photos yet', description: 'Photos that you add appear here.' };

/**
 * Rows come in pairs or groups that contrast one property: radio on and off, a label with and
 * without a gradient colour, a frame selected and one labelled offline. One playlist is at its
 * limit, with 500 of 500 slides, and another has a count of 0 and no covers. The third tile gets
 * no thumbs, which leaves its empty icon and text as the only content it is given.
 */
export function DisplaySamples() {
  // The hook says whether large text is in use and the cells want the opposite, hence the
  // negation: true becomes false. It must run at the top of the component, as hooks do, and the
  // shorthand object in each cell then passes it under the same name.
  const mobileLegibilityDisabled = !useLargeText();
  return (
    <>
      <ContentCount
        counts={[
          { icon: 'photo-small', text: 214 },
          { icon: 'frame-small', text: 2, color: 'blue' },
          { icon: 'sync', text: 'Syncing', spin: true },
        ]}
      />
      <View style={styles.row}>
        <RadioIcon active />
        <RadioIcon />
        <ProgressCircle progress={0.35} showsText textStyle="footnote" />
        <Thumbnail source={{ uri: samplePhoto(4) }} style={styles.wide} />
        <Thumbnail
          source={{ uri: samplePhoto(6, 6) }}
          transform={[{ rotate: '90deg' }]}
          style={styles.high}
        />
        <View style={styles.wide}>
          <ImageIcon width={90} height={60} imageSrc={{ uri: samplePhoto(8) }} icon="video-solid" size={24} />
          <SelectedMark themeColor={color.teal700} />
        </View>
        <ImageIcon
          width={90}
          height={60}
          imageSrc={{ uri: samplePhoto(9) }}
          imageOverlay
          icon={{ uri: samplePhoto(3) }}
          overlayStyle={styles.overlay}
        />
      </View>
      <View style={styles.row}>
        <GradientLabel tl="common.continue" />
        <GradientLabel tl="common.continue" gradientColor="plus" />
        <RoundCloseButton />
        <GradientButtonCTA text="Upgrade" gradientColor="plus" size="small" />
      </View>
      <View style={styles.wholeWidth}>
        <TableCell type="short" text="Terms" withArrow {...{ mobileLegibilityDisabled }} />
        <TableCell type="short" icon="gear" text="Settings" withArrow {...{ mobileLegibilityDisabled }} />
        <TableCell
          type="medium"
          image={{ uri: samplePhoto(2) }}
          line1="Holidays by the sea"
          line2="34 photos"
          actions={[<LumoraIcon key="more" name="more" />]}
          {...{ mobileLegibilityDisabled }}
        />
        <TableCellFrame frame={frame} selected />
        <TableCellFrame
          frame={{ ...frame, name: ' ', serial: 'LM15A7K2Q9' }}
          labelText="Offline"
          labelColor="red"
        >
          <TableCell.Actions>
            <LumoraIcon name="more" />
          </TableCell.Actions>
        </TableCellFrame>
        <TableCellPlaylist
          playlist={{
            name: 'Familienfeiern und Geburtstage aller Enkel',
            count: 500,
            maxSlides: 500,
            frames: [1, 2],
            thumbs: covers,
          }}
          showFrameCount
          selected
        />
        <TableCellPlaylist playlist={{ name: 'Empty for now', count: 0 }} />
      </View>
      <View style={styles.row}>
        <ContentCoverGridItem name="Three covers" thumbs={covers} thumbsHeight="short" style={styles.cell}>
          <ContentCoverGridItem.IconStamp name="like" />
          <ContentCoverGridItem.Line2>
            <ContentCount counts={[{ icon: 'photo-small', text: 34 }]} />
          </ContentCoverGridItem.Line2>
        </ContentCoverGridItem>
        <ContentCoverGridItem name="Two covers" thumbs={covers.slice(0, 2)} style={styles.cell}>
          <ContentCoverGridItem.LabelStamp labelColor="red">
            <KitText>New</KitText>
          </ContentCoverGridItem.LabelStamp>
        </ContentCoverGridItem>
        <ContentCoverGridItem
          name="Nothing in it"
          emptyIcon="photo"
          emptyText="No photos"
          thumbsHeight="short"
          hideMoreButton
          style={styles.cell}
        />
      </View>
      <ContentGridEmpty>
        <ContentGridEmpty.Description>{empty.description}</ContentGridEmpty.Description>
        <ContentGridEmpty.Title>{empty.title}</ContentGridEmpty.Title>
        <ContentGridEmpty.Icon name="photos" />
        <ContentGridEmpty.Additional>
          <KitText color="blue">Add photos</KitText>
        </ContentGridEmpty.Additional>
      </ContentGridEmpty>
      <ButtonGroup position="bottom" style={styles.wholeWidth}>
        <ButtonCTA type="extended-fab" text="Add photos" iconName="plus" />
      </ButtonGroup>
    </>
  );
}

/**
 * The negative margin widens a block by 20 on each side, beyond the box of its parent. The wide
 * style repeats the 90 by 60 passed as numbers to the image icons, so change them together. Tiles
 * align to the start because the row centres its children, which would leave tiles of different
 * heights at different tops.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  wholeWidth: { marginHorizontal: -20 },
  wide: { width: 90, height: 60, borderRadius: 4 },
  high: { width: 40, height: 60, borderRadius: 4 },
  cell: { width: 165, alignSelf: 'flex-start' },
  overlay: { opacity: 0.5 },
});
