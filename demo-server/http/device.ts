import { nonEmpty, oneOf, orEmpty, text } from './fields.ts';

/** Device data that the app sends with each company lookup and launch. Empty while unknown. */
export const deviceFields = {
  notification_token: text,
  idfa: orEmpty(nonEmpty),
  os_name: text,
  device_language: text,
  state_notification: orEmpty(oneOf('enabled', 'disabled')),
};
