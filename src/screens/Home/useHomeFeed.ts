import { useEffect, useRef, useState } from 'react';
import { rowKey } from '@/database/filters';
import type { FeedModel } from '@/database/schema';
import { useRows } from '@/database/useRows';
import type { FeedBlock } from '@/records/feed';
import { list } from '@/records/values';
import { useAppSelector } from '@/state/store';

type Blocks = readonly FeedModel[];

/** The saved state's blocks as the table holds them. */
function toRows(saved: readonly FeedBlock[]): Blocks {
  return saved.map(
    ({ id, ...block }) => ({ ...block, id: rowKey('feed', id), idfeed_block: id }) as FeedModel,
  );
}

/** All that is drawn of a block, whatever the order of its fields. */
function content({ code, banner, title, position, link, data, hiddable }: FeedModel): string {
  return JSON.stringify([code, banner, title, position, link, data, hiddable]);
}

/** In their order; a block that says the same stays the same object and is not drawn again. */
function merge(held: Blocks | null, rows: Blocks): Blocks {
  const known = new Map(held?.map((block) => [block.id, block]));
  const sorted = [...rows].sort((one, other) => one.position - other.position);
  return sorted.map((row) => {
    const block = known.get(row.id);
    return block && content(block) === content(row) ? block : row;
  });
}

/**
 * The stored feed; null while nothing is known of it. The table takes a moment to open, and a
 * second browser tab never gets it: until then the blocks of the saved state stand in.
 *
 * Nothing moves under a finger: what arrives while the list is touched shows once it is let go.
 * `touches` are props of that list.
 */
export function useHomeFeed() {
  const saved = useAppSelector((state) => state.feeds.data.feeds);
  const { rows, isLoading } = useRows('feed');
  const [blocks, setBlocks] = useState<Blocks | null>(() =>
    saved?.length ? merge(null, toRows(saved)) : null,
  );
  const isTouched = useRef(false);
  const waiting = useRef<Blocks>(null);

  useEffect(() => {
    if (isLoading) return;
    const next = rows.length ? rows : toRows(list(saved));
    if (isTouched.current) waiting.current = next;
    else setBlocks((held) => merge(held, next));
  }, [rows, isLoading, saved]);

  function letGo() {
    isTouched.current = false;
    const late = waiting.current;
    waiting.current = null;
    if (late) setBlocks((held) => merge(held, late));
  }

  const touches = {
    onTouchStart: () => {
      isTouched.current = true;
    },
    onTouchEnd: letGo,
    onTouchCancel: letGo,
  };
  return { blocks, touches };
}
