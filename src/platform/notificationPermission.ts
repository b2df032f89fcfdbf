import { getPermissionsAsync } from 'expo-notifications';

/** Whether the member lets the app show notifications. Doesn't ask for it. */
export async function hasNotificationPermission(): Promise<boolean> {
  const { granted, ios } = await getPermissionsAsync();
  // On iOS, quietly delivered notifications count too.
  return granted || Boolean(ios?.status && ios.status > 1);
}
