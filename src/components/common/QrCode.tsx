import { View } from 'react-native';
import { encode } from 'uqr';
import { Path, Svg } from '@/platform/svg';
import { colors } from '@/theme/theme';
import { accessibleOnIos } from './accessibleOnIos';

type QrCodeProps = {
  /** What a camera reads: as a rule an address. */
  value: string;
  /** What it is for, for screen readers. */
  label: string;
  size: number;
};

/** Nothing where the value is longer than a code can hold. */
function codeOf(value: string) {
  try {
    return encode(value, { border: 2 });
  } catch {
    return null;
  }
}

/** Black on white with the margin that cameras need, whatever lies around it. */
export function QrCode({ value, label, size }: QrCodeProps) {
  const code = codeOf(value);
  if (!code) return null;
  const { data, size: side } = code;
  const dots = data.flatMap((row, y) =>
    row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')),
  );
  return (
    <View
      {...accessibleOnIos}
      role="img"
      aria-label={label}
      style={{ backgroundColor: colors.white }}
    >
      <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
        <Path d={dots.join('')} fill={colors.black} />
      </Svg>
    </View>
  );
}
