// @ts-expect-error: only React Native for Web exports it.
import { unstable_createElement } from 'react-native';
import type { SvgTags } from './svg';

/*
 * Browsers draw SVG themselves. The icon library uses this file too: `metro.config.js` replaces
 * react-native-svg by it.
 */
const tag = (name: string) => (props: object) => unstable_createElement(name, props);

/** Hides icons from screen readers: React Native for Web ignores the icon library's text "true". */
export const Svg: SvgTags['Svg'] = (props: object) =>
  unstable_createElement('svg', { ...props, 'aria-hidden': true });
export const G: SvgTags['G'] = tag('g');
export const Circle: SvgTags['Circle'] = tag('circle');
export const Ellipse: SvgTags['Ellipse'] = tag('ellipse');
export const Line: SvgTags['Line'] = tag('line');
export const Path: SvgTags['Path'] = tag('path');
export const Polygon: SvgTags['Polygon'] = tag('polygon');
export const Polyline: SvgTags['Polyline'] = tag('polyline');
export const Rect: SvgTags['Rect'] = tag('rect');
export const Defs: SvgTags['Defs'] = tag('defs');
export const ClipPath: SvgTags['ClipPath'] = tag('clipPath');
export const Mask: SvgTags['Mask'] = tag('mask');
export const LinearGradient: SvgTags['LinearGradient'] = tag('linearGradient');
export const RadialGradient: SvgTags['RadialGradient'] = tag('radialGradient');
export const Stop: SvgTags['Stop'] = tag('stop');
