/*
 * Builds the home feed for one member. Each block is first made with just its code, its data and
 * the fields that differ from the defaults; rawFeed then repeats or cuts the list and adds ids,
 * positions and defaults. The lesson blocks choose lesson ids in their own ways and share one
 * function that turns ids into tiles.
 */
import type { FeedData, RawFeedBlock, RawFeedLesson } from '../../src/records/feed.ts';
import type { Company, Lesson, Member, Product } from '../world/types.ts';
import { prizeOf } from '../world/wheel.ts';
import { rawBanners } from './banners.ts';
import { brandNames, lifestyle } from './products.ts';

type Lessons = (ids: readonly number[]) => RawFeedLesson[];

/** Turns lesson ids into the tiles of the feed. */
function lessonTiles(company: Company): Lessons {
  // Both maps and the brand lookup are made once per feed and kept by the returned function, so
  // the rows don't search the company's lists for each tile.
  const lessons = new Map(company.lessons.map((lesson) => [lesson.idlesson, lesson]));
  const products = new Map(company.products.map((product) => [product.idproduct, product]));
  const brandOf = brandNames(company);
  const tile = ({ idlesson, title }: Lesson, product: Product): RawFeedLesson => {
    const brand = brandOf(product);
    const { idproduct, name } = product;
    const shown = { idproduct, name, brand, lifestyle_picture: lifestyle(product) };
    return { idlesson, title, brand, products: [shown] };
  };
  return (ids) =>
    ids.flatMap((id) => {
      // An id without a lesson, or a lesson without its product, gives no tile, so a row can have
      // fewer tiles than ids.
      const lesson = lessons.get(id);
      const product = lesson && products.get(lesson.idproduct);
      return product ? [tile(lesson, product)] : [];
    });
}

const ids = (lessons: Lesson[]) => lessons.map((lesson) => lesson.idlesson);

/**
 * toSorted returns a new array. Sorting in place would reorder the company's own lessons, which
 * other answers read.
 */
const newest = ({ lessons }: Company) =>
  lessons.toSorted((one, other) => other.released - one.released);

const favourites = ({ lessons }: Company) =>
  lessons.toSorted((one, other) => other.likes - one.likes);

/**
 * The first ten products are taken before those without a lesson drop out, so a category with ten
 * products and four lessons shows four tiles, even if later products have lessons.
 */
function categoryRows(company: Company, tiles: Lessons) {
  return company.categories.slice(0, 3).map(({ idcategory_store, name }) => ({
    idcategory_store,
    category: name,
    lessons: tiles(
      company.products
        .filter((product) => product.idcategory_store === idcategory_store)
        .slice(0, 10)
        .flatMap((product) => product.idlesson ?? []),
    ),
  }));
}

/** Asks for reviews that the member has not written yet. */
function surveys({ reviews, products }: Company, { idmember }: Member) {
  // Only this member's reviews count: a product reviewed by a colleague can still be asked about.
  const own = reviews.filter((review) => review.idmember === idmember);
  const reviewed = new Set(own.map(({ idproduct }) => idproduct));
  return products
    .filter(({ idproduct, price }) => price !== null && !reviewed.has(idproduct))
    .slice(0, 2)
    .map(({ idproduct, name }) => ({
      idproduct,
      title: name,
      content: 'You have sold it for a week. What do your customers say?',
    }));
}

function wonToday(member: Member): FeedData['challenge_wheel']['achievement'] {
  const won = prizeOf(member);
  return won ? { ...won.prize, completed: won.isMet ? 'yes' : 'no' } : null;
}

/**
 * A union with one entry per feed code, which ties each code to its own type of data. A block with
 * the data of another code does not compile.
 */
type Kinds = { [Code in keyof FeedData]: { code: Code; data: FeedData[Code] } }[keyof FeedData];
type Block = Kinds & Partial<Pick<RawFeedBlock, 'title' | 'banner_type' | 'hide'>>;

function blocks(company: Company, member: Member): Block[] {
  const tiles = lessonTiles(company);
  const ended = new Set(member.results.map(({ idlesson }) => idlesson));
  const begun = ids(company.lessons.filter(({ idlesson }) => !ended.has(idlesson))).slice(0, 6);
  // The title of the top row counts these ids, so a company with seven lessons gets "Top 7".
  const best = ids(favourites(company)).slice(0, 10);
  return [
    { code: 'banners', banner_type: 'top', data: rawBanners(company, 'top', member) },
    {
      code: 'resume_lesson',
      title: 'Pick up where you left off',
      data: { lessons: tiles(begun) },
    },
    {
      code: 'challenge_wheel',
      title: 'Spin for a challenge',
      data: { achievement: wonToday(member) },
    },
    {
      code: 'new_lesson',
      title: 'New this week',
      data: { lessons: tiles(ids(newest(company)).slice(0, 12)) },
    },
    {
      code: 'top_lesson',
      title: `Top ${best.length}`,
      data: { idlessons: best, lessons: tiles(best) },
    },
    {
      code: 'banners',
      banner_type: 'news',
      title: `News from ${company.store.store}`,
      data: rawBanners(company, 'news', member),
    },
    {
      code: 'pined_lesson',
      title: 'On your list',
      data: { lessons: tiles([...member.marks.LessonsTodos]) },
    },
    { code: 'catalog_category', data: { categories: categoryRows(company, tiles) } },
    { code: 'like_survey', hide: 'yes', data: surveys(company, member) },
  ];
}

/** The blocks of the home feed, repeated or cut to `length` if given. */
export function rawFeed(company: Company, member: Member, length?: number): RawFeedBlock[] {
  const all = blocks(company, member);
  // These are the rows that can be repeated: resume_lesson, new_lesson, top_lesson and
  // pined_lesson. They are there even when they have no tiles, so the remainder below never
  // divides by zero.
  const rows = all.filter(({ code }) => code.endsWith('_lesson'));
  // With a length of 12, the nine blocks come first, then the rows in turn, and the cut leaves
  // resume_lesson, new_lesson and top_lesson as the last three. Without a length nothing is added.
  const more = Array.from({ length: length ?? 0 }, (_, index) => rows[index % rows.length] ?? []);
  // Ids and positions come from the place in the final list, so a repeated row gets its own id.
  // The block is spread last to let its title, hide and banner_type replace the defaults.
  return [...all, ...more.flat()].slice(0, length ?? all.length).map((block, index) => ({
    idfeed_block: company.store.idstore + index,
    position: index + 1,
    title: null,
    hide: 'no',
    banner_type: null,
    start_date: null,
    end_date: null,
    content: null,
    link: null,
    link_name: null,
    ...block,
  }));
}
