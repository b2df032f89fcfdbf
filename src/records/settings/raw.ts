import type { Setting } from '@/records/settings/kinds';
import type { settingsTable } from '@/records/settings/table';

type KeyOf<Node> =
  Node extends Setting<unknown, infer Key>
    ? Key
    : { [Name in keyof Node]: KeyOf<Node[Name]> }[keyof Node];

type SettingKey = KeyOf<typeof settingsTable>;

/**
 * A company's settings as the server sends them: "yes" and "no", colours without "#", addresses,
 * numbers as text.
 */
export type RawSettings = Partial<Record<SettingKey, string>>;
