import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

/** Android may tell of the closed browser before it hands over the link that closed it. */
const GRACE = 500;

/**
 * Shows the page on which a company's members sign in. Gives the link that leads back to the app,
 * or null when the member has given up.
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
