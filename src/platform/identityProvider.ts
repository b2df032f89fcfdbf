import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

/** In ms: Android may report the closed browser before the link that closed it. */
const GRACE = 500;

/**
 * Opens the company's sign-in page. Returns the link that leads back to the app, or null if the
 * member has given up.
 */
export async function visitIdentityProvider(
  address: string,
  returnAddress: string,
): Promise<string | null> {
  let link: string | null = null;
  const links = Linking.addEventListener('url', ({ url }) => {
    if (url.startsWith(returnAddress)) link = url;
  });
  try {
    const visit = await openAuthSessionAsync(address, returnAddress, {
      // Members share phones: the next one must not find the former one signed in.
      preferEphemeralSession: true,
    });
    if (visit.type === 'success') return visit.url;
    if (!link) await new Promise((resolve) => setTimeout(resolve, GRACE));
    return link;
  } finally {
    links.remove();
  }
}
