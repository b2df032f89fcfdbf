import { type ComponentRef, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fonts, theme } from '@/theme/theme';
import { legible } from './legible';
import { Pressable, TOUCH_TARGET } from './Pressable';

type ChipTabsProps = {
  tabs: readonly { id: number | string; title: string }[];
  /** Index of the active tab. */
  active: number;
  onChange: (at: number) => void;
  /** Colours of the inactive tabs. */
  look?: { backgroundColor: string; color: string };
  contentContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A strip of tabs with names from the server; the active one is white. */
export function ChipTabs({ tabs, active, onChange, look = pale, ...frame }: ChipTabsProps) {
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  /** Where each tab begins. */
  const offsets = useRef<number[]>([]);
  return (
    <ScrollView
      ref={strip}
      horizontal
      // The first tap must count even while the keyboard is open.
      keyboardShouldPersistTaps="handled"
      role="tablist"
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.tabs, frame.contentContainerStyle]}
      style={[styles.strip, frame.style]}
    >
      {tabs.map(({ id, title }, at) => {
        const isActive = at === active;
        return (
          <Pressable
            key={id}
            role="tab"
            aria-selected={isActive}
            onLayout={({ nativeEvent }) => {
              offsets.current[at] = nativeEvent.layout.x;
            }}
            onPress={() => {
              // Show the whole tab, and a part of the one before it.
              strip.current?.scrollTo({ x: (offsets.current[at] ?? 0) - TOUCH_TARGET });
              onChange(at);
            }}
            style={[
              styles.tab,
              isActive ? styles.active : { backgroundColor: look.backgroundColor },
            ]}
            textStyle={[
              styles.label,
              { color: isActive ? colors.black : legible(look.color, look.backgroundColor) },
            ]}
          >
            {title}
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const pale = { backgroundColor: colors.tags, color: colors.grey };

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  // Room for the shadow of the active tab.
  tabs: { gap: 10, paddingVertical: 12 },
  tab: {
    borderRadius: 15,
    justifyContent: 'center',
    minHeight: TOUCH_TARGET,
    paddingHorizontal: 20,
  },
  active: { backgroundColor: colors.white, boxShadow: theme.shadow },
  label: { fontFamily: fonts.gilroy.bold },
});
