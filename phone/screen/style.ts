import type { Props } from '../messages.ts';

const OTHER_NAMES: Record<string, string> = {
  marginHorizontal: 'marginInline',
  marginVertical: 'marginBlock',
  paddingHorizontal: 'paddingInline',
  paddingVertical: 'paddingBlock',
  bbWidth: 'width',
  bbHeight: 'height',
  start: 'insetInlineStart',
  end: 'insetInlineEnd',
};

/** What decides on places and sizes: colours and movements are not shown. */
const PLACING =
  /^(align|justify|flex|margin|padding|min|max|inset|border\w*Width|(row|column)?gap$|display|position|overflow|aspectRatio|width|height|top|right|bottom|left|fontSize|lineHeight|textAlign|zIndex)/;

const WITHOUT_UNIT = /^(flex|flexGrow|flexShrink|aspectRatio|zIndex)$/;

/** React Native's styles in the words of browsers. */
export function styleOf(props: Props): Record<string, string> {
  const style: Record<string, string> = {};
  for (const [key, value] of Object.entries(props)) {
    const name = OTHER_NAMES[key] ?? key;
    const isNumber = typeof value === 'number';
    if (!PLACING.test(name) || !(isNumber || typeof value === 'string')) continue;
    // Here it means the view's own size, to browsers none.
    if (name === 'flex' && value === 0) continue;
    style[name] = isNumber && !WITHOUT_UNIT.test(name) ? `${value}px` : String(value);
  }
  return style;
}
