/** Messages between the app, which runs in a worker, and the page that simulates its phone. */

export type Props = Record<string, unknown>;

/** A view that is new or has changed. */
export type View = { tag: number; name: string; props: Props; children: number[] };

export type FromApp =
  | { kind: 'draw'; views: View[]; windows: number[]; isPageNew: boolean }
  | { kind: 'rest' }
  | { kind: 'done' }
  | { kind: 'report'; report: unknown }
  | { kind: 'command'; tag: number; name: string; args: unknown[] }
  | { kind: 'ask'; id: number; service: string; args: unknown[] }
  | { kind: 'fault'; text: string };

export type ToApp =
  | { kind: 'view'; tag: number; type: string; event: object }
  | { kind: 'device'; name: string; event?: unknown }
  | { kind: 'push'; data: unknown }
  | { kind: 'settle' | 'leave' }
  | { kind: 'answer'; id: number; answer: unknown }
  | { kind: 'failure'; id: number; message: string };

/** The phone's settings when it starts the app. */
export type Phone = {
  os: 'android' | 'ios';
  languages: string[];
  /** The link that opened the app, if any. */
  link: string | null;
  isStill: boolean;
};
