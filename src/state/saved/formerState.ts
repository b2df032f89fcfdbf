import { isRecord, toId } from '@/services/wire';
import { pieceAt } from './pieces';

/**
 * Pieces to keep, by their old and new names: data that only the device has, and what the app shows
 * until the rest has loaded.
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

/** Older releases saved ids as the server had sent them, as numbers or strings. */
const withNumbers = (name: string, value: unknown) =>
  /^(id|user_id|store_id)/.test(name) ? toId(value) : value;

/** Older releases saved the whole state as one JSON text instead of pieces. */
export const isFormerState = (text: string) => text.startsWith('{');

/** The pieces to keep. The very first release saved each slice as JSON within the JSON. */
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
