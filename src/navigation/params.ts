import type { RouteName } from '@/constants/routes';

/**
 * What each screen is opened with. A feature adds its own beside its screens:
 *
 *     declare module '@/navigation/params' {
 *       interface RouteParams { battle_quiz: { idbattle: number } }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features.
export interface RouteParams {}

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : object | undefined;

/** Makes the params optional for screens that can open without them. */
export type GivenParams<Name extends RouteName> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
