import { isRecord, toId } from '@/services/wire';
import { pieceAt } from './pieces';

/**
 * What only the device knows, and what greets the member while all else is asked for again: by its
 * name then, and now.
 */
const KEPT = {
  'auth.isAuthenticated': 'auth.isAuthenticated',
  'auth.currentMember': 'auth.currentMember',
  'auth.firstConnect': 'auth.firstConnect',
  'auth.connectedUsers': 'auth.connectedUsers',
  'auth.accounts': 'auth.accounts',
  'auth.profile': 'auth.profile',
  'auth.gateways': 'auth.gateways',
  'auth.gatewaysOwner': 'auth.gatewaysOwner',
  'auth.launch.store': 'auth.launch.store',
  'auth.launch.code_store': 'auth.launch.code_store',
  'auth.launch.member': 'auth.launch.member',
  'auth.launch.settings_data': 'auth.launch.settings',
  'auth.launch.language_settings_data': 'auth.launch.language_settings',
  'products.savedQuizz': 'products.savedQuizz',
};

/** They kept ids as the server had sent them: now a number, now a text. */
const withNumbers = (name: string, value: unknown) =>
  /^(id|user_id|store_id)/.test(name) ? toId(value) : value;

/** Former releases kept the whole state as one text; everything has stood in pieces since. */
export const isFormerState = (text: string) => text.startsWith('{');

/** The pieces that live on. The very first release kept each slice as a text inside the text. */
export function piecesOfFormer(text: string): Map<string, string> {
  const parsed: unknown = JSON.parse(text, withNumbers);
  const slices = Object.entries(isRecord(parsed) ? parsed : {}).map(([name, slice]) => [
    name,
    typeof slice === 'string' ? JSON.parse(slice, withNumbers) : slice,
  ]);
  const state = Object.fromEntries(slices);
  const kept = Object.entries(KEPT).map(
    ([former, name]) => [name, pieceAt(state, former)] as const,
  );
  return new Map(
    kept.flatMap(([name, value]) => (value === undefined ? [] : [[name, JSON.stringify(value)]])),
  );
}
