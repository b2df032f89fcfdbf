import { useRef, useState } from 'react';
import {
  type ChallengeBuild,
  challengeBuildGenerator,
  type ScopeOption,
} from '@/records/challengeBuild';
import { scopeOf } from '@/records/teamChallenge';
import type { Choices } from '@/state/challenges/challenges';
import { actions } from '@/state/domains';
import type { Failed } from '@/state/framework/operation';
import { useAppDispatch } from '@/state/store';

/** `isAvailable`: the chosen categories have lessons of this brand. */
type BrandOption = ScopeOption & { isAvailable: boolean };

type Offer = Omit<ChallengeBuild, 'brands' | 'questions'> & { brands: BrandOption[] };

const nothing: Offer = { settings: null, categories: [], brands: [], lessons: [], members: [] };

/** Keeps the goal's categories and brands; updates the lessons and which brands are available. */
function merged(held: Offer, build: ChallengeBuild, { idachievement, idbrand }: Choices): Offer {
  const { settings, lessons, members } = build;
  if (idachievement === undefined) return { ...held, members };
  const isNew = held.settings === null;
  const listed = new Set(build.brands.map(({ id }) => id));
  const limits = !idbrand?.length && listed.size > 0;
  return {
    settings,
    lessons,
    members,
    categories: isNew ? build.categories : held.categories,
    brands: (isNew ? build.brands : held.brands).map((brand) => ({
      isAvailable: true,
      ...brand,
      ...(limits && { isAvailable: listed.has(brand.id) }),
    })),
  };
}

type Wanted = { choices: Choices; use?: ((build: ChallengeBuild) => void) | undefined };

/** Loads the options for a new challenge. Answers to older choices are ignored. */
export function useBuild() {
  const dispatch = useAppDispatch();
  const [offer, setOffer] = useState(nothing);
  const [fault, setFault] = useState<Failed | null>(null);
  const [isAsking, setIsAsking] = useState(false);
  const latest = useRef<Wanted | null>(null);

  async function run(wanted: Wanted) {
    latest.current = wanted;
    setIsAsking(true);
    setFault(null);
    const ending = await dispatch(actions.challenges.build(wanted.choices));
    if (latest.current !== wanted) return;
    setIsAsking(false);
    if (ending.status === 'refused' || ending.status === 'failed') setFault(ending);
    if (ending.status !== 'answered') return;
    const build = challengeBuildGenerator(ending.data.response);
    setOffer((held) => merged(held, build, wanted.choices));
    wanted.use?.(build);
  }

  return {
    ...offer,
    scope: scopeOf(offer.settings, true),
    isAsking,
    /** Why the last request failed. */
    fault,
    ask: (choices: Choices, use?: Wanted['use']) => void run({ choices, use }),
    retry: () => latest.current && void run(latest.current),
    /** Removes the options of the previous goal. */
    clear: () => setOffer(({ members }) => ({ ...nothing, members })),
  };
}
