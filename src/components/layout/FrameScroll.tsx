import { type ComponentRef, type ReactNode, useRef } from 'react';
import {
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { List, type ListHandle } from '@/components/common/List';
import { useFieldInSight } from '@/components/common/useFieldInSight';
import { RefreshControl } from './RefreshControl';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** While a page is on its way, the screen is not asked for it with every pixel. */
const PAGE_PAUSE_MS = 400;

export interface FrameScrollProps<Row> {
  children?: ReactNode;
  /** Rows that may be many, under the children. */
  list?: FlatListProps<Row> | undefined;
  /** Which list or page it is, where the same screen shows several: each begins at its top. */
  listKey?: string | undefined;
  /** Asks for more as the end comes near, also while a page is on its way: see `usePages`. */
  paginate?: (() => void) | undefined;
  refreshingState?: boolean | undefined;
  /** Lets the member refresh the screen by pulling it down. */
  onRefreshMethod?: (() => void) | undefined;
}

function usePaging(paginate: (() => void) | undefined) {
  const askedAt = useRef(0);
  return ({ nativeEvent }: ScrollEvent) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const seen = contentOffset.y + layoutMeasurement.height;
    const now = Date.now();
    if (seen < contentSize.height * 0.75 || now - askedAt.current < PAGE_PAUSE_MS) return;
    askedAt.current = now;
    paginate?.();
  };
}

/** The frame's scrolling content: the screen's parts, and a list under them where it has one. */
export function FrameScroll<Row>(props: FrameScrollProps<Row> & { foot: number }) {
  const { children, list, paginate, refreshingState = false, onRefreshMethod, foot } = props;
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const rows = useRef<ListHandle<Row>>(null);
  const askForMore = usePaging(paginate);
  const { room, onScroll } = useFieldInSight((y) => {
    scroll.current?.scrollTo({ y });
    rows.current?.scrollToOffset({ offset: y });
  });
  function follow(event: ScrollEvent) {
    onScroll(event);
    // Again after a page that has failed.
    if (paginate) askForMore(event);
    list?.onScroll?.(event);
  }
  const space = { paddingBottom: foot };
  const scrolling = {
    keyboardShouldPersistTaps: 'handled',
    refreshControl: onRefreshMethod && (
      <RefreshControl refreshing={refreshingState} onRefresh={onRefreshMethod} />
    ),
    scrollEventThrottle: 100,
    showsVerticalScrollIndicator: false,
    style: styles.area,
  } as const;
  return (
    <View {...room} style={styles.area}>
      {list ? (
        <List
          key={props.listKey}
          // Once for each length of the list: rows that don't fill the screen are never scrolled.
          onEndReached={list.data?.length ? paginate : undefined}
          onEndReachedThreshold={1}
          {...scrolling}
          {...list}
          ref={rows}
          onScroll={follow}
          ListHeaderComponent={<View>{children}</View>}
          contentContainerStyle={[styles.content, list.contentContainerStyle, space]}
        />
      ) : (
        <ScrollView
          key={props.listKey}
          {...scrolling}
          ref={scroll}
          onScroll={follow}
          contentContainerStyle={[styles.content, space]}
        >
          {children}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { flexGrow: 1 },
});
