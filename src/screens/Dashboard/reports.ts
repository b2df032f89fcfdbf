/** The dashboard's name in the reports. */
export const VIEW = 'dashmanager_view';
