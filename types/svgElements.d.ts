// The package's browser half is typed more loosely than it works; the browser check reads the phone's types.

export {
  type CircleProps,
  default as Circle,
} from '../node_modules/react-native-svg/lib/typescript/elements/Circle';
export {
  type ClipPathProps,
  default as ClipPath,
} from '../node_modules/react-native-svg/lib/typescript/elements/ClipPath';
export {
  type DefsProps,
  default as Defs,
} from '../node_modules/react-native-svg/lib/typescript/elements/Defs';
export {
  default as Ellipse,
  type EllipseProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/Ellipse';
export {
  default as FeColorMatrix,
  type FeColorMatrixProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/filters/FeColorMatrix';
export {
  default as Filter,
  type FilterProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/filters/Filter';
export { default as G, type GProps } from '../node_modules/react-native-svg/lib/typescript/elements/G';
export {
  default as Image,
  type ImageProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/Image';
export {
  default as Line,
  type LineProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/Line';
export {
  default as LinearGradient,
  type LinearGradientProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/LinearGradient';
export {
  default as Mask,
  type MaskProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/Mask';
export {
  default as Path,
  type PathProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/Path';
export {
  default as Pattern,
  type PatternProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/Pattern';
export {
  default as Polygon,
  type PolygonProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/Polygon';
export {
  default as Polyline,
  type PolylineProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/Polyline';
export {
  default as RadialGradient,
  type RadialGradientProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/RadialGradient';
export {
  default as Rect,
  type RectProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/Rect';
export {
  default as Stop,
  type StopProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/Stop';
export {
  default,
  default as Svg,
  type SvgProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/Svg';
export {
  default as Text,
  type TextProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/Text';
export {
  default as TSpan,
  type TSpanProps,
} from '../node_modules/react-native-svg/lib/typescript/elements/TSpan';
