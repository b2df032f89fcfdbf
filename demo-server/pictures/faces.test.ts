/** @jest-environment node */
import { existsSync } from 'node:fs';
import { createWorld } from '../world/createWorld.ts';
import { projectPath } from './packages.ts';

test('everybody has a photo', () => {
  const people = createWorld().companies.flatMap(({ members }) => members);
  // Drops the host and the query: `…/media/face/1f600-2.webp?7` becomes `face/1f600-2.webp`.
  const files = people.flatMap(({ picture }) => picture?.match(/face\/.+\.webp/) ?? []);
  // Without this, an empty list would pass the check below.
  expect(files.length).toBeGreaterThan(50);
  const folder = projectPath('demo-server/pictures');
  expect(files.filter((file) => !existsSync(`${folder}/${file}`))).toEqual([]);
});
