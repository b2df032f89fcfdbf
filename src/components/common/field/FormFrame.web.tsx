import type { FormFrame as Native } from './FormFrame';

/** Password managers look for a form element. The app sends what was typed, never the browser. */
export const FormFrame: typeof Native = ({ children }) => (
  <form style={{ display: 'contents' }} onSubmit={(event) => event.preventDefault()}>
    {children}
  </form>
);
