import type { ComponentType } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { PhoneFieldProps } from './PhoneField';
import type { PhoneNumberFieldProps } from './PhoneNumberField';

/** The rules of all countries' numbers are heavy: they come while the member answers the rest. */
export const loadPhoneField = () => import('./PhoneField');

export const PhoneField = lazyScreen(loadPhoneField) as ComponentType<PhoneFieldProps>;

export const PhoneNumberField = lazyScreen(
  () => import('./PhoneNumberField'),
) as ComponentType<PhoneNumberFieldProps>;
