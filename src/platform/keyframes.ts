import Animated, { css } from 'react-native-reanimated';

/**
 * A view with CSS animations, which run smoothly even while the app is busy:
 *
 *     const moves = keyframes({
 *       fall: { animationDuration: '1s', animationName: { from: { … }, to: { … } } },
 *     });
 *     <AnimatedView style={!isStill && moves.fall} />
 */
export const AnimatedView = Animated.View;

export const keyframes = css.create;
