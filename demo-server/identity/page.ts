/*
 * Builds the HTML pages of the demo's sign-in as plain strings. The account page is a form that
 * posts the picked member back together with the parameters of the original request, so nothing
 * about the sign-in has to be remembered between the two requests. The fault page has no form and
 * ends the sign-in with a message. Both share one frame with the styles inlined.
 */
import { HOST } from '../pictures/addresses.ts';
import { escaped } from '../pictures/svg.ts';
import type { Company, Member } from '../world/types.ts';

const STYLE = `
  * { box-sizing: border-box; margin: 0 }
  body { font: 16px/1.45 system-ui, sans-serif; color: #10243e; min-height: 100vh; padding: 20px;
    display: grid; place-content: center;
    grid-template-columns: minmax(0, 400px); background: linear-gradient(160deg, #10243e, #1d4a63) }
  main { background: #fff; border-radius: 24px; padding: 28px 24px;
    box-shadow: 0 24px 60px #0006 }
  .logo { display: block; width: 108px; height: 108px; margin: 0 auto 16px; border-radius: 22px;
    background: #10243e }
  h1 { font-size: 22px; text-align: center }
  p { color: #52637a; text-align: center; margin: 6px 0 20px }
  button { font: inherit; color: inherit; width: 100%; border: 1px solid #d8dfe8; cursor: pointer;
    background: #fff; border-radius: 16px; padding: 10px 14px; margin-bottom: 10px; display: flex;
    gap: 14px; align-items: center; text-align: left }
  button:hover, button:focus-visible { border-color: #e2502b; outline: none }
  button img { width: 44px; height: 44px; border-radius: 50% }
  button span { min-width: 0 }
  main, span { min-width: 0; overflow-wrap: anywhere }
  small { color: #52637a; display: block; overflow: hidden; text-overflow: ellipsis }
  .cancel { border: 0; justify-content: center; margin: 6px 0 0; color: #52637a }`;

/**
 * Each person is a submit button, so a click sends the form with just that member's id as
 * `idmember`.
 */
const person = (member: Member) => `
  <button name="idmember" value="${member.idmember}">
    <img src="${member.picture}" alt="">
    <span>${escaped(`${member.firstname} ${member.lastname}`)}<small>${escaped(member.email)}</small></span>
  </button>`;

/**
 * Escapes the title but inserts `content` as markup, so callers must escape the texts they put
 * into it.
 */
const page = (title: string, content: string) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escaped(title)}</title><style>${STYLE}</style></head><body><main>${content}</main></body></html>`;

/** The demo's identity provider asks for no password: its members are picked from a list. */
export function accountPage({ store, settings, members }: Company, asked: Record<string, string>) {
  // Carries each parameter of the request through the form as a hidden input. The value is escaped
  // because a quote in it would end the attribute early.
  const hidden = Object.entries(asked).map(
    ([name, value]) => `<input type="hidden" name="${name}" value="${escaped(value)}">`,
  );
  // Offers the first four members at most. Cancel submits the same form with an empty `idmember`,
  // which is how the receiver can tell it from a choice. The form's address starts with the HOST
  // placeholder, so the page has to pass through `withHost` before it is sent.
  return page(
    `${store.store} account`,
    `<img class="logo" src="${settings.enseigne_quorvel_logo}" alt="">
    <h1>Choose an account</h1><p>to continue to Quorvel</p>
    <form method="post" action="${HOST}/identity/authorize">${hidden.join('')}
    ${members.slice(0, 4).map(person).join('')}
    <button class="cancel" name="idmember" value="">Cancel</button></form>`,
  );
}

/**
 * The fault is escaped here, so callers pass plain text.
 */
export const faultPage = (fault: string) =>
  page('Sign-in', `<h1>This sign-in can’t go on</h1><p>${escaped(fault)}</p>`);
