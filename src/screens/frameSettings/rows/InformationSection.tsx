/*
 * Lays out the section with the name, location, time zone and serial number of a frame. Name and
 * location are passed in from useFrameInfo, which also saves them, while the time zone picker
 * reads and writes through the settings form context. The section therefore needs that provider
 * above it.
 */
import { useSelector } from 'react-redux';
import { useLargeText } from '@/components/shownState';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { KitTextInput } from '@/kit/forms/KitTextInput';
import { selectIsConnected } from '@/state/selectors';
import { FrameSettingsPicker } from '../controls/FrameSettingsPicker';
import { rowStyles } from '../controls/rowStyles';
import type { InfoField, useFrameInfo } from '../form/useFrameInfo';
import { SectionLabelBar } from './SectionLabelBar';
import { SerialNumberBar } from './SerialNumberBar';

export function InformationSection({
  serial,
  info,
  updateInfo,
}: ReturnType<typeof useFrameInfo> & { serial: string }) {
  const t = useTranslate();
  // Name and location cannot be edited without a connection.
  const isConnected = useSelector(selectIsConnected);
  const isLarge = useLargeText();
  // A plain function that is called, not a component: a component declared here would be a new
  // type on each render, and its input would remount and lose focus while typing.
  const input = (field: InfoField, placeholder: TextKey) => (
    <KitTextInput
      testID={field}
      placeholder={t(placeholder)}
      value={info[field]}
      editable={isConnected}
      onChangeText={text => updateInfo(field, text)}
      mobileLegibilityDisabled={!isLarge}
      style={[rowStyles.row, rowStyles.bar]}
    />
  );
  return (
    <>
      <SectionLabelBar tl="frames.frameInformation" />
      {input('name', 'frames.frameName')}
      {input('location', 'frames.frameLocation')}
      <FrameSettingsPicker name="timezone" fullscreenTl="common.timezone" />
      <SerialNumberBar serial={serial} />
    </>
  );
}
