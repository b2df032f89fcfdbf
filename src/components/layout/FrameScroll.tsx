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
  /** A long list below the children. */
  list?: FlatListProps<Row> | undefined;
  /** Called near the end of the list, even while a page is loading: see `usePages`. */
  paginate?: (() => void) | undefined;
  refreshingState?: boolean | undefined;
  /** Lets the member refresh the screen by pulling it down. */
  onRefreshMethod?: (() => void) | undefined;
}

/** The scrolling content of `AppLayout`: the children, and the list below them, if any. */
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
    // Scrolling also retries a page that has failed.
    if (paginate) paging.onScroll(event);
    list?.onScroll?.(event);
  }
  const space = { paddingBottom: bottom };
  // Browsers scroll the focused element above this space. Phones have no such style.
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
