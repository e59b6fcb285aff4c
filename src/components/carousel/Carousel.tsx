import { StyleSheet, View } from 'react-native';
import { type CarouselOptions, useCarousel } from './useCarousel';

/** Pages as wide as the screen, turned with a finger, over a strip of dots. */
export function Carousel<Item>(props: CarouselOptions<Item>) {
  const { CarouselComponent, PageIndicatorComponent } = useCarousel(props);
  return (
    <View style={[styles.column, props.style]}>
      {CarouselComponent}
      {PageIndicatorComponent}
    </View>
  );
}

const styles = StyleSheet.create({ column: { flex: 1 } });
