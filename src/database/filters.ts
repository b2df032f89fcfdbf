import { normalize } from '@/utils/text';
import type { Filter } from './engine';
import type { StoredList, TableName } from './schema';

/** The row key of a server record. Null if the id isn't a number, such as the text "12". */
export function rowKey(table: TableName, id: number | undefined): string | null {
  return Number.isFinite(id) ? `${table}-${id}` : null;
}

export function productsById(ids: readonly number[]): Filter {
  return { column: 'id', values: ids.flatMap((id) => rowKey('product', id) ?? []) };
}

export function lessonById(idlesson: number | undefined): Filter {
  return { column: 'id', values: [rowKey('lesson', idlesson) ?? ''] };
}

export function catalogueLists(names: readonly StoredList[]): Filter {
  return { column: 'id', values: names };
}

/** The products that have one of the lessons. */
export function productsByLesson(idlessons: readonly number[]): Filter {
  return { column: 'product', member: 'idlesson', values: idlessons };
}

export function productsByEan(ean: string): Filter {
  // Thousands of products may have no EAN: an empty one matches none. Servers write EANs as strings
  // or as numbers.
  return { column: 'product', member: 'ean', values: ean ? [ean, Number(ean)] : [] };
}

/** The first 100 products whose brand and name contain the text. */
export function productsNamed(text: string): Filter {
  return { words: normalize(text.trim()), limit: 100 };
}

export const noProducts = productsById([]);

/** Products of one kind, which can be compared with each other. */
export function productsOfKind(idproduct_template: number | undefined): Filter {
  return {
    column: 'product',
    member: 'idproduct_template',
    values: idproduct_template === undefined ? [] : [idproduct_template],
  };
}
