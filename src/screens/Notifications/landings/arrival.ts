import { DeadEnd } from '@/navigation/open/useOpen';

/** What a tapped message or a link names. */
export interface Arrival {
  id?: number | undefined;
  ean?: string | undefined;
  /** The reviews of a product, not its page. */
  isAboutReviews: boolean;
  /** The message's entry in the notification centre. */
  idnotification?: number | undefined;
}

const idOf = (value: unknown) => Number(value) || undefined;

/** From a screen's params: messages write `data` where links write `id`, and links write texts. */
export function arrivalOf(params: object | undefined): Arrival {
  const { data, id, ean, action, isLike, idnotification } = Object(params);
  return {
    id: idOf(data ?? id),
    ean: ean || undefined,
    isAboutReviews: isLike === true || action === 'redirect_comment',
    idnotification: idOf(idnotification),
  };
}

/** The id; a message or link without one leads to the tabs, where nothing is missed. */
export function requireId(id: number | undefined): number {
  if (id === undefined) throw new DeadEnd();
  return id;
}
