/** What a member may see before it is published. */
export type Rule = 'LESSONS_IN_PROGRESS' | 'PRODUCTS_IN_PROGRESS';

/** Without rules everything is visible; with them, unpublished content needs its rule. */
export function isDisplayable(
  status: string,
  rules: readonly Rule[] | null | undefined,
  rule: Rule,
): boolean {
  return !rules || rules.includes(rule) || status === 'on';
}
