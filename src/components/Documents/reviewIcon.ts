import type { IconName } from '@/components/common/icons';

/** The icon before a document entry, by the entry's type. */
export const reviewIcon = { link: 'external-link', file: 'download' } satisfies Record<
  string,
  IconName
>;
