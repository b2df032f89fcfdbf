import { memo, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import {
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
  Platform,
} from 'react-native';
import { dragByMouse } from './list/dragByMouse';
import { freeWheel } from './list/freeWheel';
import { keepPlace } from './list/keepPlace';
import { followScroll } from './list/passFocus';

/** To scroll a list from outside. */
export type ListHandle<Item> = FlatList<Item>;

export type ListProps<Item> = FlatListProps<Item> & {
  /** Names a list of nothing but words or pictures: the keyboard stops there, to scroll it. */
  stop?: string | undefined;
};

const stopAt = (label: string) => ({
  tabIndex: 0 as const,
  // Phones would read out a list with a label as one.
  ...(Platform.OS === 'web' && { role: 'group' as const, 'aria-label': label }),
});

type RowProps = ListRenderItemInfo<unknown> & {
  render: ListRenderItem<unknown>;
  /** A change of it draws the rows anew, as in any list. */
  extra: unknown;
};

/** A list draws itself anew at each step of a scroll, and would draw all its rows with it. */
const Row = memo(function Row({ render, extra: _, ...info }: RowProps) {
  return render(info);
});

/**
 * The one list for rows that may be many: only those near the screen are drawn. It scrolls by
 * itself, so never put it into a ScrollView of the same direction.
 */
export function List<Item>({
  renderItem,
  ref,
  stop,
  ...props
}: ListProps<Item> & { ref?: Ref<ListHandle<Item>> }) {
  const list = useRef<ListHandle<Item>>(null);
  useImperativeHandle(ref, () => list.current as ListHandle<Item>);
  useEffect(() => keepPlace(list.current), []);
  useEffect(() => {
    if (!props.inverted) freeWheel(list.current);
  }, [props.inverted]);
  useEffect(() => {
    return props.horizontal ? dragByMouse(list.current) : followScroll(list.current);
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
      {...(stop !== undefined && stopAt(stop))}
      {...props}
    />
  );
}
