/** The last part of the address at which members come back from their company's sign-in page. */
export const RETURN_PATH = 'oauthredirect';
