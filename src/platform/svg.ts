import type { JSXElementConstructor, ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import * as phone from 'react-native-svg';

type Size = number | string;

interface Look {
  fill?: string;
  fillOpacity?: number;
  fillRule?: 'evenodd' | 'nonzero';
  stroke?: string;
  strokeWidth?: number;
  strokeOpacity?: number;
  strokeDasharray?: string;
  strokeLinecap?: 'butt' | 'round' | 'square';
  strokeLinejoin?: 'bevel' | 'miter' | 'round';
  opacity?: number;
  /** A transformation, such as `rotate(90 50 50) scale(2)`. */
  transform?: string;
  /** A reference such as `url(#name)`, which `fill` and `stroke` take too. */
  clipPath?: string;
  mask?: string;
  children?: ReactNode;
}

type Tag<Props = object> = JSXElementConstructor<Look & Props>;
/** Browsers look for an id in the whole page, so it has to come from `useId`. */
type Named<Props = object, Inside = ReactNode> = JSXElementConstructor<
  { id: string; children: Inside } & Props
>;
type Gradient<Props> = Named<Props, ReactElement[]>;

/** SVG elements, with the props that work on phones and in browsers. */
export interface SvgTags {
  Svg: Tag<{
    width?: Size;
    height?: Size;
    viewBox?: string;
    style?: StyleProp<ViewStyle>;
  }>;
  G: Tag;
  Circle: Tag<{ cx?: Size; cy?: Size; r: Size }>;
  Ellipse: Tag<{ cx?: Size; cy?: Size; rx: Size; ry: Size }>;
  Line: Tag<{ x1: Size; y1: Size; x2: Size; y2: Size }>;
  Path: Tag<{ d: string }>;
  Polygon: Tag<{ points: string }>;
  Polyline: Tag<{ points: string }>;
  Rect: Tag<{ x?: Size; y?: Size; width: Size; height: Size; rx?: Size; ry?: Size }>;
  Defs: JSXElementConstructor<{ children: ReactNode }>;
  ClipPath: Named;
  Mask: Named;
  LinearGradient: Gradient<{ x1?: Size; y1?: Size; x2?: Size; y2?: Size }>;
  RadialGradient: Gradient<{ cx?: Size; cy?: Size; r?: Size }>;
  Stop: JSXElementConstructor<{ offset: Size; stopColor: string; stopOpacity?: number }>;
}

export const {
  Svg,
  G,
  Circle,
  Ellipse,
  Line,
  Path,
  Polygon,
  Polyline,
  Rect,
  Defs,
  ClipPath,
  Mask,
  LinearGradient,
  RadialGradient,
  Stop,
}: SvgTags = phone;
