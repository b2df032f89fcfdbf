import type { RawBanner, RawBannerProduct } from '../../src/records/banner.ts';
import { clip, newsPoster, thing, topPoster } from '../pictures/addresses.ts';
import type { BannerSeed } from '../world/companies/seeds.ts';
import { isOver } from '../world/contests.ts';
import { quizOf, videoOf } from '../world/lessonParts.ts';
import { isRunning } from '../world/teamChallenges.ts';
import type { Company, Member, Product } from '../world/types.ts';
import { rawCollection } from './collection.ts';
import { rawRankingItem } from './ranking.ts';
import { rawTeamChallenge } from './teamChallenge.ts';

type Target = Partial<RawBanner>;

function bannerProduct(company: Company, product: Product): RawBannerProduct {
  const brand = company.brands.find(({ idbrand }) => idbrand === product.idbrand);
  return {
    idproduct: product.idproduct,
    name: product.name,
    picture: thing(product.emoji, product.tone),
    brand: { name: brand?.brand ?? '' },
    lessons: product.idlesson === null ? [] : [{ idlesson: product.idlesson }],
  };
}

function lessonTarget(company: Company, seed: BannerSeed): Target {
  const product = company.products.find(({ name }) => name === seed.about);
  const idlesson = product?.idlesson;
  if (!product || !idlesson) return {};
  const target: Target = { idlesson, products: [bannerProduct(company, product)] };
  if (seed.type === 'quizz') return { ...target, idquizz: quizOf(idlesson) };
  const lesson = company.lessons.find((entry) => entry.idlesson === idlesson);
  if (!seed.plays || !lesson?.clip) return target;
  const video = { idvideo: videoOf(idlesson), video_url: clip(lesson.clip) };
  return { ...target, ...video, autoplay: 'yes', display_autoplay: 'yes' };
}

/**
 * The target of a banner with several products. The app shows them side by side, without their
 * lessons.
 */
const selectionTarget = ({ products }: Company, names: string[]): Target => ({
  products: names.flatMap((wanted) => {
    const product = products.find(({ name }) => name === wanted);
    return product ? { idproduct: product.idproduct, name: product.name, lessons: [] } : [];
  }),
});

/** What a banner opens, by its type. */
function targetOf(company: Company, seed: BannerSeed, viewer: Member): Target {
  const named = <T extends { name: string }>(list: T[]) =>
    list.find(({ name }) => name === seed.about);
  const { store, collections, products, categories, parents, brands, promos } = company;
  switch (seed.type) {
    case 'product':
      return seed.products ? selectionTarget(company, seed.products) : lessonTarget(company, seed);
    case 'lesson':
    case 'quizz':
      return lessonTarget(company, seed);
    case 'brand':
      return { idbrand: brands.find(({ brand }) => brand === seed.about)?.idbrand };
    case 'category_child':
      return { idcategory_store: named(categories)?.idcategory_store };
    case 'category_parent':
      return { idcategory_store_parent: named(parents)?.idcategory_store };
    case 'promo':
      return { idpromo: promos[0]?.idpromo };
    case 'video': {
      const idlesson = named(products)?.idlesson;
      return idlesson ? { idvideo: videoOf(idlesson) } : { video: clip('calm') };
    }
    case 'comparator': {
      const phones = products.filter(({ name }) => name.startsWith('Pixaro One'));
      return { products: phones.slice(0, 2).map((product) => bannerProduct(company, product)) };
    }
    case 'collection':
      return { collections: collections.map((entry) => rawCollection(company, entry, viewer)) };
    case 'ranking':
    case 'ranking_achievement':
    case 'ranking_archive': {
      const wanted = seed.type === 'ranking_archive';
      const contest = company.contests.find((entry) => isOver(entry) === wanted);
      return contest ? { ranking: rawRankingItem(contest) } : {};
    }
    case 'challenge_team': {
      const running = company.teamChallenges.find((challenge) => isRunning(challenge));
      if (!running) return {};
      const achievement = rawTeamChallenge(company, running);
      const { idachievement, create_member, picture } = achievement;
      return { idachievement, create_member, picture, achievement };
    }
    case 'external_link':
      return { external_link: store.url };
    default:
      return { link: store.url, content: seed.content ?? '' };
  }
}

export function rawBanners(company: Company, place: 'top' | 'news', viewer: Member): RawBanner[] {
  const draw = place === 'top' ? topPoster : newsPoster;
  const base = company.store.idstore + (place === 'top' ? 0 : 50);
  return company.banners[place].map((seed, index) => {
    const poster = draw(seed.emoji, seed.tone, seed);
    return {
      idhome_banner: base + index,
      type: seed.type,
      title: seed.title.replace('|', ' '),
      [`pictures_${place}`]: poster,
      ...targetOf(company, seed, viewer),
    };
  });
}
