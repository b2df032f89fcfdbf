import { ROUTES } from '@/constants/routes';
import { type Screens, toCome } from '@/navigation/screens';

export const catalogueScreens: Screens = {
  [ROUTES.APP.LEARNING.LESSONS]: { ...toCome, transition: 'none' },
  [ROUTES.APP.LEARNING.LESSONSV3]: { ...toCome, transition: 'none' },
  [ROUTES.APP.LEARNING.LESSONSV3COLLECTION]: { ...toCome, transition: 'none' },
  [ROUTES.APP.LEARNING.LEARNINGV3PARENTS]: { ...toCome, transition: 'none' },
  [ROUTES.APP.LEARNING.LEARNINGV3PARENTSCOLLECTION]: { ...toCome, transition: 'none' },
  [ROUTES.APP.LEARNING.LEARNINGV3COLLECTION]: { ...toCome, transition: 'none' },
  [ROUTES.APP.LEARNING.LEARNINGV2DETAILS]: { ...toCome, transition: 'none' },
  [ROUTES.APP.LEARNING.LEARNINGV3DETAILSPARENT]: { ...toCome, transition: 'none' },
  [ROUTES.APP.LEARNING.SEARCH]: toCome,
  [ROUTES.APP.LEARNING.SEARCHV2]: toCome,
};
