import { useState } from 'react';
import { useLoadOnVisit } from '@/components/common/useLoadOnVisit';
import { database } from '@/database/database';
import { faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { ParamsOf } from '@/navigation/params';
import { productDetailGenerator } from '@/records/productPage';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import { useLesson, useProduct } from '@/state/products/useProduct';
import { useRequest } from '@/state/useRequest';
import { useTimeout } from '@/utils/useTimeout';

type Params = ParamsOf<'learning_details'>;

/** The tapped card's data, in the format of the page. */
function ofCard({ product: card }: Params) {
  if (!card) return null;
  const { idproduct, name, picture, lifestyle_picture, prices, brand, description } = card;
  const product = { idproduct, name, picture, lifestyle_picture, prices };
  return productDetailGenerator({
    product: product as never,
    brand: brand ?? null,
    description: description ?? null,
  });
}

/** Time for an answer to appear in the database. What is missing afterwards wasn't part of it. */
const STORING_MS = 2000;

/**
 * The page's product and lesson: first from the tapped card, then from the device, then from the
 * server.
 */
export function useLessonPage(params: Params) {
  const { idproduct } = params;
  const [fault, setFault] = useState<TextKey>();
  const [hasArrived, setHasArrived] = useState(false);
  const [isAllStored, setIsAllStored] = useState(false);
  useTimeout(STORING_MS, hasArrived, () => setIsAllStored(true));
  const stored = useProduct(idproduct);
  const idlesson =
    params.idlesson ?? stored?.lesson[0] ?? list(params.product?.lessons)[0]?.idlesson;
  const lesson = useLesson(idlesson);

  const endings = {
    answered({ response }: { response: unknown[] }) {
      const isFound = list(response).length > 0;
      // Wait for the write, then for the read that follows it: slow phones need time for both.
      void database
        .ready()
        .then(database.ready)
        .then(() => setHasArrived(isFound));
      setFault(isFound ? undefined : 'common_gone');
    },
    ...faultHandlers(setFault),
  };
  const askProduct = useRequest(actions.products.getProduct, endings);
  const askLesson = useRequest(actions.products.getLesson, idproduct ? {} : endings);

  function load() {
    setFault(undefined);
    if (idproduct) void askProduct.send({ idproducts: idproduct, with_lesson: true });
    if (idlesson) void askLesson.send({ idlesson });
  }
  // Scores and reviews may have changed when the member comes back.
  useLoadOnVisit(load);

  const product = stored ?? ofCard(params);
  /** Everything has loaded, or nothing more will come. */
  const isWhole =
    isAllStored || (idproduct ? typeof product?.reviews === 'number' : lesson !== null);
  return {
    idlesson,
    lesson,
    product,
    isWhole,
    /** Price and stock may still load. */
    isNew: idproduct !== undefined && !stored && !fault,
    /** The lesson may still load; one that was deleted never does. */
    isLessonDue: idlesson !== undefined && !lesson && !fault && !isAllStored,
    /** Why the page is incomplete; undefined once it is complete. */
    fault: isWhole && (lesson || !idlesson) ? undefined : fault,
    retry: load,
  };
}
