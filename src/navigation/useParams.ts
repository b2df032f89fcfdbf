import { useRoute } from '@react-navigation/native';
import type { RouteName } from '@/constants/routes';
import type { ParamsOf } from './params';

type Read<Params> = undefined extends Params ? Partial<NonNullable<Params>> : Params;

/** What the screen of this route was opened with: `const { idbattle } = useParams(ROUTES.…)`. */
export function useParams<Name extends RouteName>(_route: Name): Read<ParamsOf<Name>> {
  return (useRoute().params ?? {}) as Read<ParamsOf<Name>>;
}
