import { nonEmpty, oneOf, orEmpty, text } from './fields.ts';

/** What the app tells of the device with each lookup and launch. Empty until it knows. */
export const deviceFields = {
  notification_token: text,
  idfa: orEmpty(nonEmpty),
  os_name: text,
  device_language: text,
  state_notification: orEmpty(oneOf('enabled', 'disabled')),
};
