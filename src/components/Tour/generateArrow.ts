import type { ViewStyle } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { colors } from '@/theme/theme';

const { HOME, LOADING, LEARNING, BATTLES, RANKING, TOOLBOX, PROFILE } = ROUTES.APP;

/** A triangle out of borders: the left and right ones give its slant, the bottom one its height. */
const triangle = (left: number, right: number, bottom: number): ViewStyle => ({
  borderLeftWidth: left,
  borderRightWidth: right,
  borderBottomWidth: bottom,
});

const home = { ...triangle(100, 0, 100), left: 0, bottom: -30 };
/** Distance of the second tab from the left edge of the card, and of the fourth from the right. */
const SECOND_TAB = '27.6%';

const learning = {
  ...triangle(30, 30, 50),
  left: SECOND_TAB,
  marginLeft: -30,
  bottom: -30,
} as const;

/** Position of the pointer by route: it points at the tab of the screen. */
const positions: Record<string, ViewStyle | undefined> = {
  [HOME.HOME]: home,
  [LOADING]: home,
  [LEARNING.LEARNINGV3PARENTS]: learning,
  [LEARNING.LEARNINGV3COLLECTION]: learning,
  [BATTLES.HOME]: { ...triangle(30, 30, 50), bottom: -30 },
  [RANKING.HOME]: { ...triangle(30, 30, 50), right: SECOND_TAB, marginRight: -30, bottom: -30 },
  [TOOLBOX.HOME]: { ...triangle(0, 100, 100), right: 0, bottom: -30 },
  [PROFILE.HOME]: { ...triangle(100, 0, 100), left: -30, top: -20 },
};

/** Style of the pointer on a tour card; invisible for routes without a position. */
export function generateArrow(route: string): ViewStyle {
  return {
    position: 'absolute',
    width: 0,
    height: 0,
    backgroundColor: 'transparent',
    borderStyle: 'solid',
    borderRadius: 5,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: colors.white,
    transform: [{ rotate: route === PROFILE.HOME ? '-45deg' : '180deg' }],
    ...positions[route],
  };
}
