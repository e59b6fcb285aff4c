import { StyleSheet, View } from 'react-native';
import Svg, { G } from 'react-native-svg';
import i18n from '@/i18n/i18n';
import { InkRow } from '../InkRow';
import { TileRow } from './TileRow';
import { DesignedText, type DesignName, designNames, sizeOfText } from './textDesigns';
import type { Texts } from './useTexts';

const HEIGHT = 48;
const FONT = 20;

const labelOf = (name: DesignName | undefined) => i18n.t(name ? `imgly.design.${name}` : 'imgly.none');

/** How a text is set, and its colour. Each design shows on its own name. */
export function DesignPanel({ texts: { current, setDesign, setPen } }: { texts: Texts }) {
  return (
    <View style={styles.panel}>
      <TileRow
        names={[undefined, ...designNames]}
        labelOf={labelOf}
        isChosen={name => name === current.design}
        onPress={setDesign}
      >
        {name => {
          const width = sizeOfText(labelOf(name), name).width * FONT + 24;
          return (
            <Svg width={width} height={HEIGHT}>
              <G transform={`translate(${width / 2} ${HEIGHT / 2}) scale(${FONT / 100})`}>
                <DesignedText text={labelOf(name)} design={name} ink="#FFFFFF" paper="#000000" />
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
