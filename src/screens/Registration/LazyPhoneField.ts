import type { ComponentType } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { PhoneFieldProps } from './PhoneField';

/** The rules of all countries' numbers are heavy: they come while the member answers the rest. */
export const loadPhoneField = () => import('./PhoneField');

export const PhoneField = lazyScreen(loadPhoneField) as ComponentType<PhoneFieldProps>;
