/*
 * Arranges the texts and the control of a setting in a stack or a row, and spaces the texts by
 * what stands next to them. Texts are recognised by their component and cloned with an added
 * style, while other children pass through untouched.
 */
import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { KitText, type KitTextProps } from '@/kit/text/KitText';

interface InputGroupProps extends ViewProps {
  /** One row in place of a stack. */
  horizontal?: boolean | undefined;
  children?: ReactNode;
}

interface TitleProps extends Omit<KitTextProps, 'textStyle' | 'color'> {
  secondary?: boolean | undefined;
}

const Title = ({ secondary = false, ...rest }: TitleProps) => (
  <KitText {...rest} textStyle="body" color={secondary ? 'textMistBlue05' : 'textBlack'} />
);

const Description = (props: Omit<KitTextProps, 'textStyle' | 'color'>) => (
  <KitText {...props} textStyle="footnote" color="textGrey" />
);

/**
 * Compares the component itself, so a Title wrapped in another component is treated as a control
 * and gets no spacing.
 */
const isText = (child: ReactNode): child is ReactElement<TitleProps> =>
  isValidElement(child) && (child.type === Title || child.type === Description);

/** A question of a settings screen: title, description and the control that answers it. */
export function InputGroup({ horizontal = false, style, children, ...rest }: InputGroupProps) {
  // Empty children such as null or false are dropped here, so the neighbour looked at below is one
  // that really gets rendered.
  const shown = Children.toArray(children);
  return (
    <View {...rest} style={[styles.group, horizontal ? styles.row : styles.stack, style]}>
      {shown.map((child, index) => {
        if (!isText(child)) return child;
        // For a title, a description and a switch, only the description gets the space below. A
        // text that comes last has no neighbour and gets none.
        const standsAboveControl = index < shown.length - 1 && !isText(shown[index + 1]);
        // In a row each text takes the free width instead, which pushes the control to the end.
        const space = horizontal ? styles.wide : standsAboveControl && styles.above;
        // The text's own style comes last and can override the spacing.
        return cloneElement(child, { style: [space, child.props.style] });
      })}
    </View>
  );
}

InputGroup.Title = Title;
InputGroup.Description = Description;

const styles = StyleSheet.create({
  group: { paddingHorizontal: 16 },
  stack: { paddingVertical: 8 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  wide: { flex: 1 },
  above: { marginBottom: 4 },
});
