/** The dashboard's name in the analytics. */
export const VIEW = 'dashmanager_view';
