/**
 * Lets frame settings open by numeric id, textual id, both or neither.
 */
export interface FrameSettingsRouteParams {
  FrameSettings: { frameId?: number; frameStrId?: string } | undefined;
}
