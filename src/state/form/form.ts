import { createDomain } from '@/state/framework/domain';

/** Placeholder: its operations come with the screens that need them. */
export const form = createDomain({ data: {} }, {});
