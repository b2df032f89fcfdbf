/** Last part of the link that leads back from a company's sign-in page. */
export const RETURN_PATH = 'oauthredirect';
