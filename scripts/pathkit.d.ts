declare module 'pathkit-wasm/bin/pathkit.js' {
  export interface SkPath {
    copy(): SkPath;
    op(other: SkPath, operation: unknown): SkPath;
    setFillType(type: unknown): void;
    simplify(): SkPath;
    stroke(options: { width: number; join: unknown; cap: unknown; miter_limit: number }): SkPath;
    toSVGString(): string;
  }
  export interface PathKit {
    FromSVGString(data: string): SkPath;
    NewPath(): SkPath;
    FillType: Record<'WINDING' | 'EVENODD', unknown>;
    PathOp: Record<'UNION', unknown>;
    StrokeJoin: Record<'ROUND', unknown>;
    StrokeCap: Record<'ROUND', unknown>;
  }
  export default function initPathKit(options: { wasmBinary: Uint8Array }): Promise<PathKit>;
}
