import { useNotice } from '@/components/common/useNotice';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { fanalytics } from '@/services/analytics';
import { recordError } from '@/services/crashReports';
import type { Request } from '@/state/framework/createAction';
import type { RootState } from '@/state/rootReducer';
import { useAppStore } from '@/state/store';
import { go, navigationRef, push } from '../navigate';

/** Thrown if a page can't open. With a `reason`, the member is told. */
export class DeadEnd extends Error {
  readonly reason: TextKey | undefined;

  constructor(reason?: TextKey) {
    super(reason);
    this.reason = reason;
  }
}

/** Returns `thing`, or tells the member that it is gone. */
export function ensureFound<Thing>(thing: Thing | null | undefined): Thing {
  if (thing === null || thing === undefined) throw new DeadEnd('common_gone');
  return thing;
}

/** What an opener can use. */
export interface OpenContext {
  /** Name of the current screen in the analytics. */
  screen: string;
  /**
   * Returns the answer to a request. Without one, no page opens and the member is told why.
   * `refusal`: the message if the server refuses.
   */
  ask<Answer>(request: Request<Answer>, refusal?: TextKey): Promise<Answer>;
  state(): RootState;
  /** Navigates, unless the member has moved on meanwhile. */
  go: typeof go;
  push: typeof push;
  /** Reports an event of this screen. Numbers are sent as strings, and undefined as null. */
  log(event: string, params: Record<string, string | number | undefined>): void;
}

/** Opens a page. The openers are in the files beside this one. */
export type Opener<Target extends unknown[]> = (context: OpenContext, ...target: Target) => unknown;

/** A page opens for the last tap only. */
let lastTap = {};

/** Cancels the page that the last tap is about to open. */
export function stopOpening() {
  lastTap = {};
}

/** Registers a tap. The result tells whether it is still the last one, on the same page. */
function registerTap(): () => boolean {
  const mine = {};
  lastTap = mine;
  const page = navigationRef.getCurrentRoute()?.key;
  return () => mine === lastTap && page === navigationRef.getCurrentRoute()?.key;
}

/**
 * Opens the page of anything in the app, by its id or by what a card knows of it:
 *
 *     const open = useOpen('home_view');
 *     <Tile onPress={() => open(toLesson, lesson)} />
 *
 * It opens at once if the saved data suffice, otherwise after the server's answer. What was tapped
 * can show a spinner (`useWaiting`) until the promise ends, which tells whether a page has opened.
 * If none has, the member has been told why.
 * `screen`: the current screen's name in the analytics.
 * `leaveFirst`: closes the current page, if the new one replaces it.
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
        if (ending.status === 'ignored') throw new DeadEnd();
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
