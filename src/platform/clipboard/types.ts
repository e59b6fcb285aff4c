export interface Clipboard {
  setText(text: string): void;
}
