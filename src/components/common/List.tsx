import { memo, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import {
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
} from 'react-native';
import { dragByMouse } from './list/dragByMouse';
import { keepScrollPosition } from './list/keepScrollPosition';
import { moveFocusWithScroll } from './list/passFocus';
import { unblockWheel } from './list/unblockWheel';

/** The type of a list's `ref`, to scroll the list from outside. */
export type ListHandle<Item> = FlatList<Item>;

type ListProps<Item> = FlatListProps<Item> & { ref?: Ref<ListHandle<Item>> };

type RowProps = ListRenderItemInfo<unknown> & {
  render: ListRenderItem<unknown>;
  /** The rows are redrawn when this changes, as with `extraData` in any list. */
  extra: unknown;
};

/** Memoised, as the list renders at each step of a scroll. */
const Row = memo(function Row({ render, extra: _, ...info }: RowProps) {
  return render(info);
});

/**
 * The list for many rows: only those near the screen are drawn. It scrolls, so never put it into a
 * `ScrollView` of the same direction.
 */
export function List<Item>({ renderItem, ref, ...props }: ListProps<Item>) {
  const list = useRef<ListHandle<Item>>(null);
  useImperativeHandle(ref, () => list.current as ListHandle<Item>);
  useEffect(() => keepScrollPosition(list.current), []);
  useEffect(() => {
    if (!props.inverted) unblockWheel(list.current);
  }, [props.inverted]);
  useEffect(() => {
    return props.horizontal ? dragByMouse(list.current) : moveFocusWithScroll(list.current);
  }, [props.horizontal]);

  return (
    <FlatList
      ref={list}
      initialNumToRender={12}
      keyboardShouldPersistTaps="handled"
      maxToRenderPerBatch={8}
      windowSize={7}
      renderItem={
        renderItem &&
        ((info) => (
          <Row {...info} render={renderItem as ListRenderItem<unknown>} extra={props.extraData} />
        ))
      }
      {...props}
    />
  );
}
