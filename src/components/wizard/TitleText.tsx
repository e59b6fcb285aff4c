import { NText, type NTextProps } from '@/components/text/NText';

/** The heading of a set-up screen. */
export function TitleText(props: Pick<NTextProps, 'tl' | 'tp' | 'style'>) {
  return <NText role="heading" typeScale="heading2" color="grey900" align="center" {...props} />;
}
