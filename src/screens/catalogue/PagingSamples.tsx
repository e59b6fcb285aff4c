import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { Carousel } from '@/components/carousel/Carousel';
import { Image } from '@/components/image/Image';
import { NText } from '@/components/text/NText';
import { screenWidth } from '@/platform/screenSize';
import { samplePhoto } from './samplePhoto';

const width = screenWidth - 40;

export function PagingSamples() {
  const [numbers, setNumbers] = useState([1, 2, 3, 4, 5]);
  const [page, setPage] = useState(0);
  return (
    <>
      <NText typeScale="bodySmall" text={`Page ${page + 1} of ${numbers.length}`} />
      <View style={styles.wholeWidth}>
        <Carousel
          data={numbers}
          renderItem={number => (
            <Image source={{ uri: samplePhoto(number) }} width={width} height={200} style={styles.photo} />
          )}
          onPageChange={setPage}
        />
      </View>
      <View style={styles.row}>
        <ButtonCTA
          type="tonal"
          size="small"
          text="Add before"
          onPress={() => setNumbers([Math.max(0, ...numbers) + 1, ...numbers])}
        />
        <ButtonCTA
          type="tonal"
          size="small"
          text="Remove shown"
          onPress={() => setNumbers(numbers.filter((_, index) => index !== page))}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  wholeWidth: { marginHorizontal: -20 },
  photo: { borderRadius: 12 },
  row: { flexDirection: 'row', gap: 8 },
});
