/*
 * Lets the user pick a design and an ink for the current text. Each tile draws its label in the
 * design it stands for, and both choices go straight to the setters from texts.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { G } from 'react-native-svg';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { InkRow } from '../InkRow';
import { TileRow } from './TileRow';
import { DesignedText, type DesignName, designNames, sizeOfText } from './textDesigns';
import type { Texts } from './useTexts';

const HEIGHT = 48;
/**
 * Used for the tile's width and for the scale of its drawing, which keeps the two in step.
 */
const FONT = 20;

const labelOf = (t: Translate, name: DesignName | undefined) =>
  t(name ? `imgly.design.${name}` : 'imgly.none');

/** How a text is set, and its colour. Each design shows on its own name. */
export function DesignPanel({ texts: { current, setDesign, setPen } }: { texts: Texts }) {
  const t = useTranslate();
  return (
    <View style={styles.panel}>
      <TileRow
        names={[undefined, ...designNames]}
        labelOf={name => labelOf(t, name)}
        isChosen={name => name === current.design}
        onPress={setDesign}
      >
        {name => {
          // The measured width is multiplied by the font size, plus 12 on each side: 3 gives 84.
          // The text is measured with its own design, since designs may differ in width.
          const width = sizeOfText(labelOf(t, name), name).width * FONT + 24;
          return (
            <Svg width={width} height={HEIGHT}>
              <G transform={`translate(${width / 2} ${HEIGHT / 2}) scale(${FONT / 100})`}>
                <DesignedText text={labelOf(t, name)} design={name} ink="#FFFFFF" paper="#000000" />
              </G>
            </Svg>
          );
        }}
      </TileRow>
      <InkRow chosen={current.ink} onChoose={ink => setPen({ ink, size: current.size })} />
    </View>
  );
}

const styles = StyleSheet.create({ panel: { gap: 12 } });
