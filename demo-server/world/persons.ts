import type { World } from './types.ts';

const personOf = (world: World, idmember: number) =>
  world.persons.find((ids) => ids.includes(idmember)) ?? [idmember];

/** The other accounts of the same person. */
export const linkedTo = (world: World, idmember: number) =>
  personOf(world, idmember).filter((id) => id !== idmember);

export function linkAccounts(world: World, one: number, other: number) {
  const person = [...new Set([...personOf(world, one), ...personOf(world, other)])];
  world.persons = world.persons.filter((ids) => !ids.some((id) => person.includes(id)));
  world.persons.push(person);
}

export function unlinkAccount(world: World, idmember: number) {
  world.persons = world.persons.map((ids) => ids.filter((id) => id !== idmember));
}
