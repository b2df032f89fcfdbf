import type { RawCatalogue, RawCatalogueCategory } from '../../src/records/catalogue.ts';
import type { RawCategories, RawCategory } from '../../src/records/category.ts';
import { ratings } from '../world/reviews.ts';
import type { Company, Member, Product } from '../world/types.ts';
import { listedCollection } from './collection.ts';
import { countIn, type Group, groupsOf, lessonMarks, lessonsIn, parentsOf } from './groups.ts';
import { catalogueItems } from './products.ts';

const withLesson = ({ idlesson }: Product) => idlesson !== null;
const withoutLesson = ({ idlesson }: Product) => idlesson === null;

/** The launch answer's category trees, with ids instead of whole products. */
export function rawCategories(company: Company, member: Member): RawCategories {
  const groups = groupsOf(company);
  const { done, begun } = lessonMarks(member);
  const rating = ratings(company);
  const entry = ({ idproduct, idlesson }: Product) => ({
    idproduct,
    rating: rating.get(idproduct) ?? null,
    idlessons: idlesson === null ? [] : [idlesson],
  });
  const node = ({ products, ...heading }: Group): RawCategory => {
    const lessons = lessonsIn({ products });
    return {
      ...heading,
      lessons_available: lessons.length,
      lessons_complete: countIn(lessons, done),
      lessons_progress: countIn(lessons, begun),
      products_available: products.length,
      products_lessons: products.filter(withLesson).map(entry),
      products: products.filter(withoutLesson).map(entry),
    };
  };
  return {
    products: groups.products.map(node),
    brands: groups.brands.map(node),
    skills: groups.skills.map(node),
    novelty: groups.novelty.map(node),
    products_parents: parentsOf(company, 'product', groups.products, done),
    skills_parents: parentsOf(company, 'skill', groups.skills, done),
  };
}

/** The learning tab's catalogue: the same categories, with whole products. */
export function rawCatalogue(company: Company, member: Member): RawCatalogue {
  const groups = groupsOf(company);
  const { done } = lessonMarks(member);
  const items = catalogueItems(company, member);
  const node = ({ products, ...heading }: Group): RawCatalogueCategory => {
    const id = heading.idcategory_store ?? heading.idbrand ?? 0;
    const lessons = lessonsIn({ products });
    return {
      ...heading,
      id,
      idcategory: id,
      idcategory_store: id,
      lessons_complete: countIn(lessons, done),
      lessons_available: lessons.length,
      lessons_quizz_available: lessons.length,
      products_available: products.length,
      lessons: lessons.map((idlesson) => ({ idlesson })),
      products_lessons: items(products.filter(withLesson)),
      products: items(products.filter(withoutLesson)),
    };
  };
  const withBlocks = (group: Group): RawCatalogueCategory => {
    const heading = node(group);
    const { products_lessons, products } = heading;
    const collections = company.collections.filter(
      ({ idcategory_store }) => idcategory_store === group.idcategory_store,
    );
    const data = collections.map((collection) => listedCollection(company, collection, member));
    // The products are in the blocks: don't send them twice.
    return {
      ...heading,
      products_lessons: [],
      products: [],
      blocks: [
        ...(data.length ? [{ code: 'collections' as const, data }] : []),
        { code: 'products', data: { products_lessons, products } },
      ],
    };
  };
  const products_parents = parentsOf(company, 'product', groups.products, done);
  return {
    novelty: groups.novelty.map(node),
    products: groups.products.map(node),
    skills: groups.skills.map(node),
    brands: groups.brands.map(node),
    categories_products: groups.products.map(withBlocks),
    categories_skills: groups.skills.map(withBlocks),
    products_parents,
    skills_parents: parentsOf(company, 'skill', groups.skills, done),
    categories_products_parents: products_parents,
  };
}
