import type { Battle } from '@/records/battle';
import { fanalytics, toParam } from '@/services/analytics';

const screen = 'battle_quiz_view';

const idsOf = ({ opponents }: Battle) => opponents.map(({ id }) => id).join() || null;

export function reportStart(battle: Battle) {
  fanalytics.logEvent('battle_quiz', {
    screen,
    id_opponent: idsOf(battle),
    id_battle: String(battle.id),
  });
}

/** `count`: how many questions the company's battles have. */
export function reportEnd(battle: Battle, count: number | undefined) {
  const { id, duration, score } = battle;
  fanalytics.logEvent('battle_quiz_complete', {
    screen,
    id_opponent: idsOf(battle),
    id_battle: String(id),
    quiz_duration: toParam(duration),
    quiz_rate: score && count ? String((score / count) * 100) : '0',
  });
}
