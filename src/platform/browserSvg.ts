// @ts-expect-error: of the browser's variant alone.
import { unstable_createElement } from 'react-native';
import type { SvgProps } from 'react-native-svg';

/*
 * The tags of drawings, which browsers know by themselves: `metro.config.js` puts them in the place
 * of react-native-svg.
 */
const tag = (name: string) => (props: SvgProps) => unstable_createElement(name, props);

export const Svg = tag('svg');
export const Circle = tag('circle');
export const Ellipse = tag('ellipse');
export const Line = tag('line');
export const Path = tag('path');
export const Polygon = tag('polygon');
export const Polyline = tag('polyline');
export const Rect = tag('rect');
export default Svg;
