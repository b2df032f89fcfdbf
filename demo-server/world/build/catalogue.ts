/*
 * Turns a company's seed into its brands, categories, products and lessons. Categories are
 * numbered first, and each seeded product is placed in its category with its clip and sheet. The
 * list can then be stretched with later series, and one loop turns each entry into a product and,
 * where it has a title, a lesson. Ids come from the seed's first number plus a fixed offset and
 * the position, so inserting a row in the seeds shifts the ids after it. Stocks, likes and release
 * dates draw from one shared generator, which makes the order of the draws matter.
 */
import { brandLogo, cover, sticker } from '../../pictures/addresses.ts';
import type { CategorySeed, CompanySeed, ParentSeed, ProductSeed } from '../companies/seeds.ts';
import { DAY } from '../dates.ts';
import { seededRandom } from '../seededRandom.ts';
import type { Brand, Category, Company, Lesson, ParentCategory, Product } from '../types.ts';
import { readSheets, type Sheet } from './sheets.ts';

export type Size = { products?: number; lessons?: number; members?: number };
type Catalogue = Pick<Company, 'brands' | 'parents' | 'categories' | 'products' | 'lessons'>;
/**
 * A product row together with what its place in the tree gives it, so the later steps need not
 * walk the tree again.
 */
type Placed = { seed: ProductSeed; category: Category; clip: string | null; sheet: Sheet };

/**
 * Lesson ids run from first + 50001. The lessons of collections begin at first + 90001, which
 * leaves room for 40,000 products.
 */
const LESSON_IDS = 50_000;

/**
 * Builds 13 digits: 376, the id padded to nine places and a check digit. Id 1101 gives
 * 376000001101, whose weighted sum is 37, so the check digit is 3. An id above nine digits would
 * make the code too long.
 */
function barcode(idproduct: number): string {
  const digits = `376${String(idproduct).padStart(9, '0')}`;
  const sum = Array.from(digits, (digit, place) => Number(digit) * (place % 2 ? 3 : 1));
  // The outer remainder turns 10 into 0 when the sum is a multiple of ten.
  return digits + ((10 - (sum.reduce((total, digit) => total + digit, 0) % 10)) % 10);
}

function buildBrands(seed: CompanySeed): Brand[] {
  return seed.brands.map(([brand, color], index) => ({
    idbrand: seed.first + index + 1,
    brand,
    logo: brandLogo(brand, color),
    color,
    text_color: 'FFFFFF',
  }));
}

/**
 * Parents and categories share this counter, which starts at first + 21, so no two nodes have the
 * same id.
 */
const categoryIds = (seed: CompanySeed) => {
  let last = seed.first + 20;
  return () => ++last;
};

function buildCategories(seed: CompanySeed) {
  const nextId = categoryIds(seed);
  const parents: ParentCategory[] = [];
  const categories: Category[] = [];
  const placed: Placed[] = [];
  const sheets = readSheets(seed.sheets);
  // Each call uses up an id, so the order of the calls decides the numbering: a parent, then its
  // categories.
  const node = ({ name, emoji, color }: ParentSeed | CategorySeed, kind: Category['kind']) => ({
    idcategory_store: nextId(),
    name,
    logo: sticker(emoji),
    color,
    kind,
  });
  for (const parentSeed of seed.catalogue) {
    const parent = { ...node(parentSeed, parentSeed.kind), logo: cover(parentSeed.emoji) };
    parents.push(parent);
    for (const categorySeed of parentSeed.categories) {
      const category = {
        ...node(categorySeed, parentSeed.kind),
        idparent: parent.idcategory_store,
      };
      categories.push(category);
      for (const product of categorySeed.products) {
        // Sheets are looked up by product name, the third value of the row. A product without one
        // gets an empty sheet.
        const sheet = sheets.get(product[2]) ?? { kind: 1, groups: [] };
        placed.push({ seed: product, category, clip: categorySeed.clip ?? null, sheet });
      }
    }
  }
  return { parents, categories, placed };
}

/** Adds later series of the same products until `wanted` are visible. */
function stretch(placed: Placed[], wanted: number): Placed[] {
  // A row without a status counts as visible, because only “off” is left out.
  const shown = placed.filter(({ seed: [, , , , , , status] }) => status !== 'off');
  // With 30 visible products and 70 wanted, 40 are added: the first 30 are series S2 and the other
  // ten S3. If enough are visible already, nothing is added. Stretching needs at least one visible
  // product to copy.
  const later = Array.from({ length: Math.max(wanted - shown.length, 0) }, (_, index): Placed => {
    const source = shown[index % shown.length] as Placed;
    const series = `S${Math.floor(index / shown.length) + 2}`;
    const [brand, emoji, name, price, description, lesson] = source.seed;
    const title = lesson && `${lesson} (${series})`;
    // The status is dropped from the copied row, so buildCatalogue gives it “on”.
    return { ...source, seed: [brand, emoji, `${name} ${series}`, price, description, title] };
  });
  return [...placed, ...later];
}

const SHOPS = 4;
const RESTOCKING = ['yes', 'no', 'unknown'] as const;

/** One product in ten is sold out everywhere, and some of these are restocked. */
function buildStocks(random: () => number): Product['stocks'] {
  // Both draws happen once per product, before the shops, so that all shops agree on whether it is
  // sold out.
  const soldOut = random() > 0.9;
  const comesAgain = random() < 0.6;
  return Array.from({ length: SHOPS }, () => {
    // Gives 0 to 7 pieces, so one shop can be empty while the others still have some.
    const stock = soldOut ? 0 : Math.floor(random() * 8);
    const restocking = RESTOCKING[Math.floor(random() * RESTOCKING.length)] ?? 'no';
    return { stock, restocking: soldOut && !comesAgain ? 'no' : restocking };
  });
}

export function buildCatalogue(seed: CompanySeed, now: number, size: Size): Catalogue {
  const random = seededRandom(seed.first + 7);
  const brands = buildBrands(seed);
  const { parents, categories, placed } = buildCategories(seed);
  // One second earlier: apps that launch in the same second must not get it all as changes.
  const changed = Math.floor(now / 1000) - 1;
  const all = stretch(placed, size.products ?? 0);
  const lessonCount = Math.min(size.lessons ?? all.length, all.length);
  const products: Product[] = [];
  const lessons: Lesson[] = [];
  for (const [index, { seed: row, category, clip, sheet }] of all.entries()) {
    const [brandName, emoji, name, price, description, title, status = 'on'] = row;
    const idproduct = seed.first + 101 + index;
    // The limit applies to the position in the list and not to the number of lessons: products
    // without a title use up places too.
    const idlesson = title && index < lessonCount ? seed.first + LESSON_IDS + 1 + index : null;
    const brand = brands.find((entry) => entry.brand === brandName);
    if (brandName && !brand) {
      // A misspelt brand in the seeds stops the build here. A row with no brand name is fine and
      // gets a null brand.
      throw new Error(`${name} is made by ${brandName}, which is no brand of ${seed.name}`);
    }
    // A price of 0 becomes null and leaves the stocks empty, without any draw from the generator.
    products.push({
      idproduct,
      idbrand: brand?.idbrand ?? null,
      idcategory_store: category.idcategory_store,
      idlesson,
      ean: barcode(idproduct),
      name,
      description,
      emoji,
      tone: categories.indexOf(category),
      price: price || null,
      stocks: price ? buildStocks(random) : [],
      sheet,
      changed,
      status,
    });
    if (idlesson === null) continue;
    const released = now - Math.floor(random() * 400) * DAY;
    const likes = Math.floor(random() * 60);
    // Derived from the lesson's likes, so the numbers fit together: 41 likes give 10 for the video
    // and 697 views.
    const video = { likes: Math.floor(likes / 4), views: 17 * likes };
    const fresh = { changed, status: 'on' as const };
    lessons.push({ idlesson, idproduct, title, clip, video, likes, released, ...fresh });
  }
  return { brands, parents, categories, products, lessons };
}
