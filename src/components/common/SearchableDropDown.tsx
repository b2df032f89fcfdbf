import type { ComponentProps } from 'react';
import { Select } from './Select';
import type { Option } from './SelectSheet';

/** A drop-down with a search field, for many choices. */
export const SearchableDropDown = <Item extends Option>(
  props: ComponentProps<typeof Select<Item>>,
) => <Select {...props} searchable />;
