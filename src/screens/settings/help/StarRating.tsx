import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';

const STARS = [1, 2, 3, 4, 5];

export function StarRating({ value, onChange }: { value: number; onChange: (stars: number) => void }) {
  const t = useTranslate();
  return (
    <View role="radiogroup" style={styles.row}>
      {STARS.map(count => (
        <Pressable
          key={count}
          role="radio"
          aria-checked={count === value}
          accessibilityLabel={t('common.starsOfFive', { stars: count })}
          onPress={() => onChange(count)}
          style={styles.star}
        >
          <LumoraIcon
            name={count <= value ? 'star-solid' : 'star'}
            size={40}
            color={count <= value ? 'blue' : 'grey02'}
          />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  star: { padding: 8 },
});
