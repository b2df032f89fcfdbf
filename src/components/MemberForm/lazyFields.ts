import type { ComponentType } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { PhoneFieldProps } from './PhoneField';
import type { SavedPhoneFieldProps } from './SavedPhoneField';

/**
 * All countries' phone number rules are heavy: load them while the member fills in other fields.
 */
export const loadPhoneField = () => import('./PhoneField');

export const PhoneField = lazyScreen(loadPhoneField) as ComponentType<PhoneFieldProps>;

export const SavedPhoneField = lazyScreen(
  () => import('./SavedPhoneField'),
) as ComponentType<SavedPhoneFieldProps>;
