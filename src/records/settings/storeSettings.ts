import type { Setting } from '@/records/settings/kinds';
import type { RawSettings } from '@/records/settings/raw';
import { settingsTable } from '@/records/settings/table';

type Built<Node> =
  Node extends Setting<infer Value> ? Value : { [Name in keyof Node]: Built<Node[Name]> };

/** All fields are always there; a company's missing colour is null, its missing switch false. */
export type StoreSettings = Built<typeof settingsTable>;

type Branch = { [name: string]: Setting<unknown> | Branch };

function isSetting(node: Setting<unknown> | Branch): node is Setting<unknown> {
  return typeof node.read === 'function';
}

function build(branch: Branch, raw: Record<string, unknown>): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(branch).map(([name, node]) => [
      name,
      isSetting(node) ? node.read(raw[node.key]) : build(node, raw),
    ]),
  );
}

export function settingsGenerator(raw: RawSettings | null | undefined): StoreSettings {
  return build(settingsTable, raw ?? {}) as StoreSettings;
}
