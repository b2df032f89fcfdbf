import { useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { PulledContext } from './Grip';
import type { SlideUp as Native } from './SlideUp';

/** CSS animations stay smooth while the page is busy. React Native's types lack them. */
const move = (from: string, to: string, animationTimingFunction: string): object => ({
  animationDuration: '250ms',
  animationFillMode: 'forwards',
  animationKeyframes: { from: { transform: from }, to: { transform: to } },
  animationTimingFunction,
});

const [LOW, HIGH] = ['translateY(100%)', 'none'];

const styles = StyleSheet.create({
  rise: move(LOW, HIGH, 'cubic-bezier(0.2, 0.8, 0.2, 1)'),
  sink: move(HIGH, LOW, 'ease-in'),
});

export const SlideUp: typeof Native = ({ isVisible, style, children, ...props }) => {
  const ref = useRef<HostInstance>(null);
  const [pulled] = useState(() => {
    function shift(distance: number, transition: string) {
      // Not `transform`, which the animation sets.
      const { style: look } = ref.current as unknown as HTMLElement;
      look.transition = transition;
      look.translate = `0 ${distance}px`;
    }
    return {
      pull: (distance: number) => shift(distance, 'none'),
      release: (isClosing: boolean) => !isClosing && shift(0, 'translate 200ms'),
    };
  });
  return (
    <View {...props} ref={ref} style={[style, isVisible ? styles.rise : styles.sink]}>
      <PulledContext value={pulled}>{children}</PulledContext>
    </View>
  );
};
