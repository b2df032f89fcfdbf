import type { ComponentProps } from 'react';
import { Select } from '@/components/common/Select';
import type { Option } from '@/components/common/SelectSheet';
import { shades } from '@/components/common/shades';
import { colors } from '@/theme/theme';

/** A drop-down that looks like the text fields of the sign-in pages. */
export const AuthSelect = <Item extends Option>(props: ComponentProps<typeof Select<Item>>) => (
  <Select backgroundColor={colors.input} placeholderTextColor={shades.hint} {...props} />
);
