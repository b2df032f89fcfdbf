import { DeadEnd } from '@/navigation/open/useOpen';

/** What a tapped message or a link asks for. */
export interface Arrival {
  id?: number | undefined;
  ean?: string | undefined;
  /** Opens the product's reviews, not its page. */
  isAboutReviews: boolean;
  /** The message's entry in the notification centre. */
  idnotification?: number | undefined;
}

const idOf = (value: unknown) => Number(value) || undefined;

/** Reads a screen's params. Messages send the id as `data`, links as `id` and as a string. */
export function arrivalOf(params: object | undefined): Arrival {
  const { data, id, ean, action, isLike, idnotification } = Object(params);
  return {
    id: idOf(data ?? id),
    ean: ean || undefined,
    isAboutReviews: isLike === true || action === 'redirect_comment',
    idnotification: idOf(idnotification),
  };
}

/** Returns the id. Without one, the member returns to the tabs without an error message. */
export function requireId(id: number | undefined): number {
  if (id === undefined) throw new DeadEnd();
  return id;
}
