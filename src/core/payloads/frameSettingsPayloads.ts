/*
 * Types the payloads for reading and changing a frame's settings, renaming or relocating it, and
 * unpairing it. A frame is identified by `framePk` in the requests and successes. Setting changes
 * also name their group, so the outcome can be matched to the part of the settings it concerns.
 */
import type {
  FrameSettingsChange,
  FrameSettingsData,
  FrameSettingsGroup,
} from '@/core/records/frameSettingsRecords';
import type { FrameColorNames, FrameSpecs } from '@/core/records/frameSpecRecords';
import type { Callbacks, ErrorPayload } from '../action';

interface SettingsChange {
  framePk: number;
  category: FrameSettingsGroup;
  settings: FrameSettingsChange;
}

interface UnpairRequest {
  framePk: number;
  password: string;
  name?: string;
}

/**
 * Both fields are optional, so an absent `success` is possible and is not the same as false.
 */
export interface UnpairResponse {
  success?: boolean;
  message?: string;
}

/** What a caller gets that still has to show the frame after it has gone. */
export interface UnpairedFrame extends UnpairResponse {
  /**
   * The specs and colour names travel with the result, so showing the frame does not depend on its
   * record still being in the list.
   */
  framePk: number;
  specs: FrameSpecs;
  colorSpecs: FrameColorNames;
  name?: string;
}

/**
 * The `settings` key must be present but its value may be undefined, so a caller has to check it
 * even after success.
 */
type SettingsCallbacks = Callbacks<{ settings: FrameSettingsData | undefined }>;

export interface FrameSettingsPayloads {
  /**
   * Gets the same as `GET_SHARED_FRAME_SETTINGS`, from another endpoint. The screen of a frame's settings takes that
   * one, everything else this one.
   */
  GET_FRAME_SETTINGS: { framePk: number } & SettingsCallbacks;
  GET_FRAME_SETTINGS_SUCCESS: { framePk: number; settings: FrameSettingsData };
  GET_FRAME_SETTINGS_ERROR: ErrorPayload;
  GET_SHARED_FRAME_SETTINGS: { framePk: number } & SettingsCallbacks;
  GET_SHARED_FRAME_SETTINGS_SUCCESS: { framePk: number; settings: FrameSettingsData };
  GET_SHARED_FRAME_SETTINGS_ERROR: ErrorPayload;
  SET_FRAME_SETTINGS: SettingsChange & Callbacks;
  SET_FRAME_SETTINGS_SUCCESS: SettingsChange;
  /**
   * Gives back the attempted change with the error, so a handler knows which group and values
   * failed.
   */
  SET_FRAME_SETTINGS_ERROR: {
    framePk: number;
    category: FrameSettingsGroup;
    settings: FrameSettingsChange;
  } & ErrorPayload;
  SET_FRAME_INFO: { framePk: number; name: string; location: string } & Callbacks;
  SET_FRAME_INFO_SUCCESS: { framePk: number; name?: string; location?: string };
  SET_FRAME_INFO_ERROR: ErrorPayload;
  UNPAIR_FRAME: UnpairRequest & Callbacks<UnpairedFrame>;
  /**
   * Takes the same request as `UNPAIR_FRAME`, but its callbacks do not promise the record of the
   * unpaired frame.
   */
  UNPAIR_FRAME_ONLY: UnpairRequest & Callbacks;
  UNPAIR_FRAME_SUCCESS: UnpairResponse & { framePk: number };
  UNPAIR_FRAME_ERROR: ErrorPayload;
}
