import type { askToTrack as native } from './tracking';

export const askToTrack: typeof native = async () => undefined;
