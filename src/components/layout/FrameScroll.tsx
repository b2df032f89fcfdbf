import { type ComponentRef, type ReactNode, useRef } from 'react';
import {
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useKeepFieldVisible } from '@/components/common/keyboard/useKeepFieldVisible';
import { List, type ListHandle } from '@/components/common/List';
import { RevealContext } from '@/components/common/reveal';
import { RefreshControl } from './RefreshControl';
import { usePaging } from './usePaging';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export interface FrameScrollProps<Row> {
  children?: ReactNode;
  /** Rows that may be many, under the children. */
  list?: FlatListProps<Row> | undefined;
  /** Asks for more as the end comes near, also while a page is on its way: see `usePages`. */
  paginate?: (() => void) | undefined;
  refreshingState?: boolean | undefined;
  /** Lets the member refresh the screen by pulling it down. */
  onRefreshMethod?: (() => void) | undefined;
}

/** The frame's scrolling content: the screen's parts, and a list under them where it has one. */
export function FrameScroll<Row>(props: FrameScrollProps<Row> & { bottom: number }) {
  const { children, list, paginate, refreshingState = false, onRefreshMethod, bottom } = props;
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const rows = useRef<ListHandle<Row>>(null);
  const paging = usePaging(paginate, list?.data);
  const { room, reveal, onScroll } = useKeepFieldVisible(
    (y) => {
      scroll.current?.scrollTo({ y });
      rows.current?.scrollToOffset({ offset: y });
    },
    bottom,
    Boolean(list?.data?.length),
  );
  function follow(event: ScrollEvent) {
    onScroll(event);
    // Again after a page that has failed.
    if (paginate) paging.onScroll(event);
    list?.onScroll?.(event);
  }
  const space = { paddingBottom: bottom };
  // Browsers bring what has the focus above it. Phones know no such style.
  const inSight: object = { scrollPaddingBottom: bottom };
  const scrolling = {
    keyboardShouldPersistTaps: 'handled',
    refreshControl: onRefreshMethod && (
      <RefreshControl refreshing={refreshingState} onRefresh={onRefreshMethod} />
    ),
    scrollEventThrottle: 100,
    showsVerticalScrollIndicator: false,
    style: [styles.area, inSight],
  } as const;
  const area = (
    <View {...room} style={styles.area}>
      {list ? (
        <List
          {...scrolling}
          onLayout={paging.onLayout}
          onContentSizeChange={paging.onContentSizeChange}
          {...list}
          ref={rows}
          onScroll={follow}
          ListHeaderComponent={<View>{children}</View>}
          contentContainerStyle={[styles.content, list.contentContainerStyle, space]}
        />
      ) : (
        <ScrollView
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
  return <RevealContext value={reveal}>{area}</RevealContext>;
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { flexGrow: 1 },
});
