/** What the docked button of the member's own pages says. */
export const saveWords = {
  send: 'profile_notifications_button',
  sent: 'profile_notifications_button_success',
  again: 'profile_notifications_button_error',
  told: 'common_saved',
} as const;
