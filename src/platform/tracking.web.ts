import type { askToMeasure as native } from './tracking';

export const askToMeasure: typeof native = async () => undefined;
