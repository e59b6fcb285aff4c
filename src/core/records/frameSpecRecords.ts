/** What the service tells of one frame model. */
export interface FrameModelSpec {
  name?: string;
  /** The model's name by language code. */
  locales?: Record<string, string>;
  series?: string;
  /** The first one is the default. */
  colors?: string[];
  /** URLs of the product photos by colour. */
  photo?: Record<string, string>;
  bezel?: Record<string, { portrait: string; landscape: string }>;
  features?: string[];
  minVersionSupported?: string;
}

export type FrameSpecs = Record<string, FrameModelSpec>;

/** Names of the frame colours, by colour and language code. */
export type FrameColorNames = Record<string, Record<string, string>>;

export interface BezelDimensions {
  width?: number;
  height?: number;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
}

/** By the name of the bezel image, without folder and extension. */
export type FrameBezelDimensions = Record<string, BezelDimensions>;

/** A frame on the local network that waits to be paired. */
export interface DiscoveredFrame extends Omit<FrameModelSpec, 'photo'> {
  /** The serial number. */
  id: string;
  serial: string;
  /** The name it goes by on the network. */
  serviceName: string;
  modelName: string;
  photo: string;
}

/** What a frame tells of itself on the local network. */
export interface PairingService {
  name: string;
  txt?: { isPaired?: string; model?: string; color?: string; serialNumber?: string };
}
