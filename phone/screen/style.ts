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

/** Styles that affect positions and sizes. Colours and animations aren't shown. */
const PLACING =
  /^(align|justify|flex|margin|padding|min|max|inset|border\w*Width|(row|column)?gap$|display|position|overflow|aspectRatio|width|height|top|right|bottom|left|fontSize|lineHeight|textAlign|zIndex)/;

const WITHOUT_UNIT = /^(flex|flexGrow|flexShrink|aspectRatio|zIndex)$/;

/** Converts React Native's styles to CSS. */
export function styleOf(props: Props): Record<string, string> {
  const style: Record<string, string> = {};
  for (const [key, value] of Object.entries(props)) {
    const name = OTHER_NAMES[key] ?? key;
    const isNumber = typeof value === 'number';
    if (!PLACING.test(name) || !(isNumber || typeof value === 'string')) continue;
    // In React Native, `flex: 0` keeps the view's own size. In CSS it means no size at all.
    if (name === 'flex' && value === 0) continue;
    style[name] = isNumber && !WITHOUT_UNIT.test(name) ? `${value}px` : String(value);
  }
  return style;
}
