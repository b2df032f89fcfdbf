import { BATTLE_MODES, type BattleMode } from '@/constants/enums';
import type { TextKey } from '@/localization/texts/types';
import type { StoreSettings } from '@/records/settings/storeSettings';

type Settings = StoreSettings['battle'];

interface Mode {
  title: TextKey;
  /** The setting that says whether the company offers this mode. */
  setting: Extract<keyof Settings, `${string}_switch`>;
  /** The setting with the daily limit for such battles. */
  limit: keyof Settings['limits'];
  /** The mode's name in usage reports. */
  section: string;
}

/** The battle modes, in the order in which they are offered. */
export const modes: Record<BattleMode, Mode> = {
  [BATTLE_MODES.SOLO]: {
    title: 'battle_choices_simple_battle',
    setting: 'battle_simple_switch',
    limit: 'individual',
    section: 'dual',
  },
  [BATTLE_MODES.MULTIPLE]: {
    title: 'battle_choices_multiple_battle',
    setting: 'battle_multiple_switch',
    limit: 'multiple',
    section: 'multiple',
  },
  [BATTLE_MODES.SHOP]: {
    title: 'battle_choices_pos',
    setting: 'battle_pos_switch',
    limit: 'pos',
    section: 'shop',
  },
};

export const allModes = Object.keys(modes) as BattleMode[];
