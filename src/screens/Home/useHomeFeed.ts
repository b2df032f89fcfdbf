import { useEffect, useRef, useState } from 'react';
import type { FeedModel } from '@/database/schema';
import { useRows } from '@/database/useRows';

type Blocks = readonly FeedModel[];

/** In their order; a block that says the same stays the same object and is not drawn again. */
function merge(held: Blocks | null, rows: Blocks): Blocks {
  const known = new Map(held?.map((block) => [block.id, block]));
  const sorted = [...rows].sort((one, other) => one.position - other.position);
  return sorted.map((row) => {
    const block = known.get(row.id);
    return block && JSON.stringify(block) === JSON.stringify(row) ? block : row;
  });
}

/**
 * The stored feed; null until it has been read. Nothing moves under a finger: what arrives while
 * the list is touched shows once it is let go. `touches` are props of that list.
 */
export function useHomeFeed() {
  const { rows, isLoading } = useRows('feed');
  const [blocks, setBlocks] = useState<Blocks | null>(null);
  const isTouched = useRef(false);
  const waiting = useRef<Blocks>(null);

  useEffect(() => {
    if (isLoading) return;
    if (isTouched.current) waiting.current = rows;
    else setBlocks((held) => merge(held, rows));
  }, [rows, isLoading]);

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
