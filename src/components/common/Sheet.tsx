import { type ComponentRef, type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, fonts } from '@/theme/theme';
import { CloseButton } from './CloseButton';
import { useKeepFieldVisible } from './keyboard/useKeepFieldVisible';
import { Modal } from './Modal';
import { Grip } from './modal/Grip';
import { RevealContext } from './reveal';
import { Text } from './Text';

type SheetProps = {
  isVisible: boolean;
  /** Called by the cross, by pulling the sheet down and by a press beside it. */
  onClose: () => void;
  title: string;
  children: ReactNode;
  /** Stays visible under the scrolling content, such as the main button. */
  footer?: ReactNode;
  /** The content scrolls itself, as a `List` does. */
  isFlex?: boolean;
  /** A task to finish: a press beside the sheet does not close it, and it keeps its full height. */
  isTask?: boolean;
  /** Identifies the content: a new key scrolls back to the top. */
  contentKey?: string;
};

/** A panel with a title at the bottom of the screen: a menu, filters, a choice. */
export function Sheet({ isVisible, onClose, title, children, footer, ...kind }: SheetProps) {
  const { bottom } = useSafeAreaInsets();
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const { room, reveal, onScroll } = useKeepFieldVisible((y) => scroll.current?.scrollTo({ y }));
  return (
    <Modal
      isVisible={isVisible}
      onClose={onClose}
      label={title}
      placement="sheet"
      staysOpen={kind.isTask}
      style={[styles.sheet, kind.isTask && styles.task, { paddingBottom: bottom }]}
    >
      <Grip onClose={onClose}>
        <View style={styles.head}>
          <Text role="heading" aria-level={2} numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <CloseButton size={36} onPress={onClose} />
        </View>
      </Grip>
      {kind.isFlex ? (
        children
      ) : (
        <View {...room} style={[styles.scroll, kind.isTask && styles.whole]}>
          <ScrollView
            key={kind.contentKey}
            ref={scroll}
            keyboardShouldPersistTaps="handled"
            onScroll={onScroll}
            scrollEventThrottle={100}
            contentContainerStyle={styles.content}
          >
            <RevealContext value={reveal}>{children}</RevealContext>
          </ScrollView>
        </View>
      )}
      {footer && <View style={styles.footer}>{footer}</View>}
    </Modal>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 0 },
  task: { height: '80%' },
  whole: { flexGrow: 1 },
  head: { alignItems: 'center', flexDirection: 'row', gap: 10, paddingLeft: 20, paddingRight: 10 },
  title: {
    color: colors.black,
    flex: 1,
    fontFamily: fonts.gilroy.bold,
    fontSize: 18,
    minWidth: 0,
  },
  // Space between the title and the scrolling content.
  scroll: { flexGrow: 0, flexShrink: 1, marginTop: 8 },
  content: { flexGrow: 1, gap: 15, padding: 20, paddingTop: 12 },
  footer: { paddingBottom: 20, paddingHorizontal: 20, paddingTop: 10 },
});
