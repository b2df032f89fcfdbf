/** What the docked button of the member's own pages says. */
export const saveWords = {
  send: 'profile_notifications_button',
  sent: 'profile_notifications_button_success',
  again: 'profile_notifications_button_error',
  about: 'profile_settings_title',
  told: 'common_saved',
} as const;
