import type { DialogTexts } from '@/navigation/params/dialogButton';
import { isIOS } from '@/platform/os';
import { ActionDialog } from './ActionDialog';
import { ActionSheet } from './ActionSheet';

/** A question in a route of its own: a sheet on an iPhone, a dialog elsewhere. */
export function ActionQuestion({ isVertical, ...question }: DialogTexts & { isVertical?: boolean }) {
  return isIOS ? <ActionSheet {...question} /> : <ActionDialog {...question} isVertical={isVertical} />;
}
