/** Code of the first screen, and which lessons Home leaves out. Home loads with its tabs. */
export const firstFiles = (isMember: boolean): Promise<unknown> =>
  isMember
    ? Promise.all([
        import('@/navigation/AppNavigator'),
        import('@/screens/Home/HomeNewDashboard').then(
          ({ lessonHistoryRead }) => lessonHistoryRead,
        ),
      ])
    : import('@/navigation/AuthNavigator');
