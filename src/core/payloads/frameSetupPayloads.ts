/*
 * Types the payloads for finding frames nearby, pairing one and reading the Wi-Fi name. Discovery
 * reports services one at a time as they are resolved or removed, and as whole lists together with
 * the specs.
 */
import type { FrameSpecs, PairingService } from '@/core/records/frameSpecRecords';
import type { Callbacks, ErrorPayload } from '../action';

export interface FrameSetupPayloads {
  FRAME_DISCOVER_START: undefined;
  FRAME_DISCOVER_STARTED: { specs?: FrameSpecs };
  FRAME_DISCOVER_STARTED_SUCCESS: undefined;
  FRAME_DISCOVER_RESOLVED: { service: PairingService };
  FRAME_DISCOVER_RESOLVED_SUCCESS: { service: PairingService };
  /**
   * A removal gives only the name, so a stored service has to be matched by name.
   */
  FRAME_DISCOVER_REMOVED: { service: { name: string } };
  FRAME_DISCOVER_STOP: undefined;
  FRAME_DISCOVER_STOPPED: undefined;
  GET_DISCOVERED_FRAMES: { services: PairingService[] };
  FRAME_DISCOVER_SUCCESS: { services: PairingService[]; specs: FrameSpecs };
  FRAME_DISCOVER_ERROR: ErrorPayload;
  GET_PAIRING_WEBAPP_URL: { serial: string } & Callbacks<string>;
  GET_PAIRING_WEBAPP_URL_SUCCESS: undefined;
  /**
   * The serial is optional here, though the request for the pairing address requires it.
   */
  SEND_FRAME_PAIRING_EVENT: { serial?: string } & Callbacks<object>;
  SEND_FRAME_PAIRING_EVENT_SUCCESS: undefined;
  SEND_FRAME_PAIRING_EVENT_ERROR: ErrorPayload;
  GET_WIFISSID: Callbacks | undefined;
  GET_WIFISSID_SUCCESS: { ssid: string };
  GET_WIFISSID_ERROR: ErrorPayload;
}
