/*
 * Prints a line for each type scale and each text style, named after itself, followed by special
 * cases: a link inside a sentence, Japanese text, the greeting font and labels. The two lists come
 * from the keys of the theme tables, so a new entry shows up by itself.
 */
import { StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import { type TypeScale, typeScales } from '@/components/text/typeScales';
import { ToasterService } from '@/core/toasterService';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { Label } from '@/kit/text/Label';
import { color } from '@/kit/theme/colorPalette';
import { type TextStyleName, textStyles } from '@/kit/theme/textStyles';
import { FONT_FAMILY_GREETINGS } from '@/platform/appConfig';

/**
 * Applies to the part of the sentence between <0> and </0>.
 */
const links = {
  style: { color: color.teal700 },
  // Shows the text it is given as a toast, which makes a press on the link visible without leaving
  // the screen.
  onPressText: (content: string) => ToasterService.toast({ text: content }),
};

/**
 * Object.keys is typed as string[], hence the casts back to the key types that typeScale and
 * textStyle expect.
 */
export function TextSamples() {
  return (
    <View style={styles.column}>
      {(Object.keys(typeScales) as TypeScale[]).map(scale => (
        <NText key={scale} typeScale={scale} text={scale} numberOfLines={1} />
      ))}
      {(Object.keys(textStyles) as TextStyleName[]).map(name => (
        <KitText key={name} textStyle={name}>
          {name}
        </KitText>
      ))}
      <NText text="By signing up you accept the <0>terms of use</0>." linkTextParams={links} />
      <NText text="写真をフォトフレームに送る" />
      <NText typeScale="heading2" text="家族の写真" />
      <NText text="With love from Grandma" style={styles.greeting} />
      <View style={styles.row}>
        <Label>
          <KitText>New</KitText>
          <LumoraIcon name="gift" />
        </Label>
        <Label size="small" labelColor="red">
          <KitText>3</KitText>
        </Label>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  row: { flexDirection: 'row', gap: 8, alignItems: 'center' },
  greeting: { fontFamily: FONT_FAMILY_GREETINGS, fontSize: 28, lineHeight: 36 },
});
