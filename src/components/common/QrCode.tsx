import { View } from 'react-native';
import { encode } from 'uqr';
import { Path, Svg } from '@/platform/svg';
import { colors } from '@/theme/theme';
import { accessibleOnIos } from './accessibleOnIos';

type QrCodeProps = {
  /** The encoded text, usually a URL. */
  value: string;
  /** Purpose of the code, for screen readers. */
  label: string;
  size: number;
};

/** Null: the value is too long for a QR code. */
function codeOf(value: string) {
  try {
    return encode(value, { border: 2 });
  } catch {
    return null;
  }
}

/** Always black on white, with the margin that cameras need. */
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
