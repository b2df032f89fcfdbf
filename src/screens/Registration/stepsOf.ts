export type Step =
  | 'language'
  | 'society'
  | 'other_society'
  | 'city'
  | 'workplace'
  | 'identity'
  | 'credentials'
  | 'avatar'
  | 'pseudo'
  | 'sponsor';

export interface Mode {
  /** Creates an account; otherwise a known member completes theirs. */
  isNew: boolean;
  isSSO: boolean;
  /** Members say which company they work for, not in which shop. */
  choosesCompany: boolean;
  hasSponsors: boolean;
}

/** The steps in their order: the last one sends everything. */
export function stepsOf({ isNew, isSSO, choosesCompany, hasSponsors }: Mode): Step[] {
  const end: Step[] = ['avatar', 'pseudo', ...(hasSponsors ? (['sponsor'] as const) : [])];
  if (isSSO) return ['language', ...end];
  const companySteps: Step[] = choosesCompany ? ['society'] : ['city', 'workplace'];
  const start: Step[] = isNew ? [...companySteps, 'identity', 'credentials'] : ['credentials'];
  return [...start, ...(choosesCompany ? (['other_society'] as const) : []), ...end];
}
