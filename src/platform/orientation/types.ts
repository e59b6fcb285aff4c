export interface Orientation {
  lockPortrait(): void;
  allowAll(): void;
}
