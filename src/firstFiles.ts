/** The code of what is drawn first. Home comes with its tabs: drawn after them it would stand later. */
export const firstFiles = (isMember: boolean): Promise<unknown> =>
  isMember
    ? Promise.all([import('@/navigation/AppNavigator'), import('@/screens/Home/HomeNewDashboard')])
    : import('@/navigation/AuthNavigator');
