import type { ComponentProps } from 'react';
import { Select } from './Select';
import type { Option } from './SelectSheet';

/** A drop-down of so many choices that a search heads them. */
export const SearchableDropDown = <Item extends Option>(
  props: ComponentProps<typeof Select<Item>>,
) => <Select {...props} searchable />;
