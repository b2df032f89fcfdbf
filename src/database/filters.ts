import { normalize } from '@/utils/text';
import type { Filter } from './engine';
import type { StoredList, TableName } from './schema';

/** The key of the row of a server record. Ids are numbers: the text "12" is nobody's id. */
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
  // A company may have thousands without a number. The server writes some as texts, some as figures.
  return { column: 'product', member: 'ean', values: ean ? [ean, Number(ean)] : [] };
}

/** Products whose brand and name hold the text. Nobody reads through more. */
export function productsNamed(text: string): Filter {
  return { words: normalize(text.trim()), limit: 100 };
}

export const noProducts = productsById([]);

/** The products of one kind: they can be compared. */
export function productsOfKind(idproduct_template: number | undefined): Filter {
  return {
    column: 'product',
    member: 'idproduct_template',
    values: idproduct_template === undefined ? [] : [idproduct_template],
  };
}
