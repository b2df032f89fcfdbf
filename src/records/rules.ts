/** What a member may see before it is published. */
export type Rule = 'LESSONS_IN_PROGRESS' | 'PRODUCTS_IN_PROGRESS';
