import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useBackground } from '@/components/common/background';
import { Divider } from '@/components/common/Divider';
import { legible } from '@/components/common/legible';
import { Pressable, TOUCH_TARGET } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import type { KeyAfter, TextKey } from '@/localization/texts/types';
import type { Values } from '@/localization/translate';
import { useTexts } from '@/localization/useTexts';
import { fonts } from '@/theme/theme';

type FilterTab<Key extends string, Source extends string> = {
  isHidden?: boolean;
  payload?: Values;
} & (
  | { key: Key & KeyAfter<Source>; api?: undefined }
  /** `api`: the key is a name that the company gave, not one of ours to translate. */
  | { key: Key; api: boolean }
);

type FiltersProps<Key extends string, Source extends string> = {
  categories: readonly FilterTab<Key, Source>[];
  category: Key;
  setCategory: (key: Key) => void;
  /** Prefix of the text keys of the tabs. */
  source: Source;
  colors: { active: string; inactive: string; divider?: string | null };
  /** Called at each press. `index` counts hidden tabs too. */
  enableAnalytics?: (key: Key, index: number) => void;
  bounces?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A strip of tabs. */
export function Filters<Key extends string, Source extends string>(
  props: FiltersProps<Key, Source>,
) {
  const { categories, category, setCategory, source, colors, enableAnalytics } = props;
  const { t } = useTexts();
  const background = useBackground();
  const active = legible(colors.active, background);
  // A line needs less contrast than text.
  const divider = legible(colors.divider ?? colors.active, background, 1.2);
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  /** Where each tab begins. */
  const offsets = useRef<Partial<Record<Key, number>>>({});

  /** Shows the whole tab, and a part of the one before it. */
  function show(key: Key) {
    strip.current?.scrollTo({ x: (offsets.current[key] ?? 0) - TOUCH_TARGET });
  }

  // A link may open a tab that is off-screen.
  const showActive = useEffectEvent(show);
  useEffect(() => showActive(category), [category]);

  return (
    <View style={props.style}>
      <ScrollView
        ref={strip}
        horizontal
        // The first tap must count even while the keyboard is open.
        keyboardShouldPersistTaps="handled"
        role="tablist"
        bounces={props.bounces ?? false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={props.contentContainerStyle}
      >
        {categories.map(({ key, isHidden, api, payload }, index) => {
          if (isHidden) return null;
          const isActive = key === category;
          const label = api ? key : t(`${source}${key}` as TextKey, payload);
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isActive}
              label={label}
              onLayout={({ nativeEvent }) => {
                offsets.current[key] = nativeEvent.layout.x;
                if (isActive) show(key);
              }}
              onPress={() => {
                setCategory(key);
                enableAnalytics?.(key, index);
              }}
              style={styles.tab}
            >
              <Text style={[styles.label, { color: isActive ? active : colors.inactive }]}>
                {label}
              </Text>
              <Divider color={isActive ? divider : 'transparent'} />
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { justifyContent: 'center', marginHorizontal: 10, minHeight: TOUCH_TARGET },
  label: { fontFamily: fonts.gilroy.bold, marginBottom: 5 },
});
