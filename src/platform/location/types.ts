export interface Position {
  latitude: number;
  longitude: number;
}

export interface Place {
  /** The name as the device's language has it. */
  country: string;
  /** Two capital letters. */
  countryCode: string;
  locality?: string;
}

export interface Location {
  /** One fix; rejects when none comes within the given milliseconds. */
  currentPosition(timeout: number): Promise<Position>;
  /** The places at a position; rejects when they are not told within the given milliseconds. */
  reverseGeocode(position: Position, timeout: number): Promise<Place[]>;
}
