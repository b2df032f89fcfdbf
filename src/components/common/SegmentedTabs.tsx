import { useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fonts, theme } from '@/theme/theme';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { useBackground } from './background';
import { legible } from './legible';
import { Pressable } from './Pressable';
import { shades } from './shades';
import { Text } from './Text';

type SegmentedTabsProps<Key extends string | number> = {
  /** Two to four tabs. For more, use `Filters`, which scrolls. */
  tabs: readonly { key: Key; label: string }[];
  active: Key;
  onChange: (key: Key) => void;
  /** Colour of the active tab. */
  color?: string | undefined;
  style?: StyleProp<ViewStyle>;
};

/** Tabs side by side, with a highlight that slides to the active one. */
export function SegmentedTabs<Key extends string | number>(props: SegmentedTabsProps<Key>) {
  const { tabs, active, onChange, color = colors.white, style } = props;
  const background = useBackground();
  const isStill = useReducedMotion();
  const [width, setWidth] = useState(0);
  const [left] = useState(() => new Animated.Value(0));
  const at = tabs.findIndex(({ key }) => key === active);
  const target = Math.max(0, at) * width;

  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    const slide = Animated.timing(left, {
      duration: isStill ? 0 : 200,
      toValue: target,
      useNativeDriver,
    });
    slide.start();
    return () => slide.stop();
  }, [isStill, left, target]);

  return (
    <View
      role="tablist"
      onLayout={({ nativeEvent }) =>
        setWidth((nativeEvent.layout.width - 2 * EDGE) / Math.max(1, tabs.length))
      }
      style={[styles.track, style]}
    >
      {width > 0 && (
        <Animated.View
          style={[
            styles.slide,
            { backgroundColor: color, transform: [{ translateX: left }], width },
          ]}
        />
      )}
      {tabs.map(({ key, label }) => {
        const textColor = legible(colors.profil, key === active ? color : background, 4.5);
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={key === active}
            label={label}
            onPress={() => onChange(key)}
            // Colours the active tab until the highlight knows its width.
            style={[styles.tab, width <= 0 && key === active && { backgroundColor: color }]}
          >
            <Text
              numberOfLines={2}
              maxFontSizeMultiplier={1.2}
              style={[styles.label, { color: textColor }]}
            >
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const EDGE = 4;

const styles = StyleSheet.create({
  track: {
    backgroundColor: shades.bone,
    borderRadius: 15,
    flexDirection: 'row',
    padding: EDGE,
  },
  slide: {
    borderRadius: 12,
    bottom: EDGE,
    boxShadow: theme.shadow,
    left: EDGE,
    position: 'absolute',
    top: EDGE,
  },
  tab: {
    borderRadius: 12,
    flex: 1,
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: 4,
  },
  label: { fontFamily: fonts.gilroy.bold, fontSize: 14, textAlign: 'center' },
});
