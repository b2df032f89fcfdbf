import { plainName } from './build/members.ts';
import type { Company, Product, World } from './types.ts';

const plain = (text: string) => text.trim().toLowerCase();

export const companyByCode = (world: World, code: string) =>
  world.companies.find((company) => plain(company.store.code_store) === plain(code));

export const companyById = (world: World, idstore: number) =>
  world.companies.find((company) => company.store.idstore === idstore);

export const memberById = (company: Company, idmember: number) =>
  company.members.find((member) => member.idmember === idmember);

/** Finds a member by e-mail address or registration number. */
export const memberByLogin = (company: Company, login: string) =>
  company.members.find(
    (member) => plain(member.email) === plain(login) || member.registration_num === login.trim(),
  );

export const memberByUsername = (company: Company, username: string) =>
  company.members.find((member) => plain(member.username) === plain(username));

export const memberBySponsorCode = (company: Company, code: string) =>
  company.members.find((member) => plain(member.sponsor_code) === plain(code));

/** Whether a text contains what was typed, ignoring accents and capitals. */
export const holds = (text: string, typed: string | null | undefined) =>
  plainName(text).includes(plainName(typed ?? ''));

export const sameText = (one: string, other: string) => plain(one) === plain(other);

export function accountById(world: World, idmember: number) {
  for (const company of world.companies) {
    const member = memberById(company, idmember);
    if (member) return { company, member };
  }
  return undefined;
}

export function productNamed(products: Product[], name: string): Product {
  const product = products.find((entry) => entry.name === name);
  if (!product) throw new Error(`There is no product "${name}"`);
  return product;
}
