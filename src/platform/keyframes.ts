import Animated, { css } from 'react-native-reanimated';

/**
 * A view that moves as a browser's style sheet would say it, without a busy app holding it up:
 *
 *     const moves = keyframes({
 *       fall: { animationDuration: '1s', animationName: { from: { … }, to: { … } } },
 *     });
 *     <Moving style={!isStill && moves.fall} />
 */
export const AnimatedView = Animated.View;

export const keyframes = css.create;
