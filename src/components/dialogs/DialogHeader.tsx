import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import type { DialogTexts } from '@/navigation/params/dialogButton';
import { ActionDescription, type ActionDescriptionProps } from './ActionDescription';
import { ActionTitle } from './ActionTitle';

interface DialogHeaderProps extends DialogTexts {
  description?: string | undefined;
  descriptionStyle?: ActionDescriptionProps['textStyle'];
  descriptionColor?: ActionDescriptionProps['textColor'];
}

/** Title and description of a dialog, or the content that the caller gives in their place. */
export function DialogHeader(props: DialogHeaderProps) {
  const { titleTl, descriptionTl, descriptionParam, description, contentComponent } = props;
  if (contentComponent !== undefined && contentComponent !== null) return contentComponent;
  const hasDescription = Boolean(descriptionTl || description);
  return (
    <View style={[styles.texts, titleTl && !hasDescription && styles.titleOnly]}>
      {titleTl && <ActionTitle tl={titleTl} />}
      {hasDescription && (
        <ActionDescription
          tl={descriptionTl}
          tp={descriptionParam}
          text={description}
          textStyle={props.descriptionStyle}
          textColor={props.descriptionColor}
        />
      )}
    </View>
  );
}

/** What a screen reader says when the dialog opens. */
export function useDialogLabel({ titleTl, descriptionTl, descriptionParam }: DialogTexts) {
  const t = useTranslate();
  if (titleTl) return t(titleTl);
  return descriptionTl && t(descriptionTl, descriptionParam);
}

const styles = StyleSheet.create({
  texts: { padding: 24 },
  titleOnly: { paddingBottom: 12 },
});
