import { useNotice } from '@/components/common/useNotice';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { fanalytics } from '@/services/analytics';
import { recordError } from '@/services/crashReports';
import type { Request } from '@/state/framework/createAction';
import type { RootState } from '@/state/rootReducer';
import { useAppStore } from '@/state/store';
import { go, navigationRef, push } from '../navigate';

/** Ends the way to a page; with a reason, the member is told. */
export class DeadEnd extends Error {
  readonly reason: TextKey | undefined;

  constructor(reason?: TextKey) {
    super(reason);
    this.reason = reason;
  }
}

/** What was looked for, unless it is gone: then the member is told. */
export function ensureFound<Thing>(thing: Thing | null | undefined): Thing {
  if (thing === null || thing === undefined) throw new DeadEnd('common_gone');
  return thing;
}

/** What a way to a page has at hand. */
export interface OpenContext {
  /** Where the way begins, as the reports name it. */
  screen: string;
  /**
   * The answer to a request. Without one the way ends here, and the member is told why; `refusal`
   * says it where the server says no.
   */
  ask<Answer>(request: Request<Answer>, refusal?: TextKey): Promise<Answer>;
  state(): RootState;
  /** As everywhere, unless the member has moved on meanwhile. */
  go: typeof go;
  push: typeof push;
  /** Reports an event of this screen. Ids are numbers or missing; reports want texts or null. */
  log(event: string, params: Record<string, string | number | undefined>): void;
}

/** Leads to a page: see the files beside this one. */
export type Opener<Target extends unknown[]> = (context: OpenContext, ...target: Target) => unknown;

/** A page opens for the last tap only. */
let lastTap = {};

/** The member doesn't want the page any more that the last tap is about to open. */
export function stopOpening() {
  lastTap = {};
}

/** Whether nobody has tapped on something else since, or left the page of this tap. */
function registerTap(): () => boolean {
  const mine = {};
  lastTap = mine;
  const page = navigationRef.getCurrentRoute()?.key;
  return () => mine === lastTap && page === navigationRef.getCurrentRoute()?.key;
}

/**
 * Opens whatever the app shows a page of, by its id or by what a card knows of it:
 *
 *     const open = useOpen('home_view');
 *     <Tile onPress={() => open(toLesson, lesson)} />
 *
 * It opens at once when the device knows enough, else after the server's answer: what was tapped
 * can show that it waits (`useWaiting`) until the promise ends. That gives whether a page opened; if
 * none did, the member has been told why. `screen` names the screen in the reports. `leaveFirst`: what
 * takes the present page away, if the new one comes in its place.
 */
export function useOpen(screen: string, leaveFirst = () => {}) {
  const { dispatch, getState } = useAppStore();
  const notice = useNotice();

  return async function open<Target extends unknown[]>(opener: Opener<Target>, ...target: Target) {
    const isWaitedFor = registerTap();

    function onlyNow<Move extends typeof go | typeof push>(move: Move) {
      return ((...to: Parameters<Move>) => {
        if (!isWaitedFor()) throw new DeadEnd();
        leaveFirst();
        (move as (...to: Parameters<Move>) => void)(...to);
      }) as Move;
    }

    const context: OpenContext = {
      screen,
      async ask(request, refusal = 'common_gone') {
        const ending = await dispatch(request);
        if (ending.status === 'answered') return ending.data;
        if (ending.status === 'left') throw new DeadEnd();
        throw new DeadEnd(ending.status === 'failed' ? failureText(ending.failure) : refusal);
      },
      state: getState,
      go: onlyNow(go),
      push: onlyNow(push),
      log(event, params) {
        const texts = Object.entries(params).map(([name, value]) => [
          name,
          value === undefined ? null : String(value),
        ]);
        fanalytics.logEvent(event, { screen, ...Object.fromEntries(texts) });
      },
    };

    try {
      await opener(context, ...target);
      return true;
    } catch (error) {
      const isDeadEnd = error instanceof DeadEnd;
      if (!isDeadEnd) recordError(error);
      const reason = isDeadEnd ? error.reason : 'common_error';
      if (reason && isWaitedFor()) notice(reason);
      return false;
    }
  };
}

export type Open = ReturnType<typeof useOpen>;
