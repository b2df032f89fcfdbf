/*
 * Draws logos as SVG text. Companies come from a table of marks, and an unknown code gives
 * undefined; a brand needs no entry, because its logo is just its name and a bar. Both embed the
 * font with `lettering` and centre the name with `words`, which escapes the "&" in a name.
 */
import { lettering, svg, words } from './svg.ts';

/**
 * Keys are in lower case, as `companyLogo` writes them in addresses.
 */
const COMPANIES: Record<string, { name: string; mark: string }> = {
  voltane: {
    name: 'voltane',
    mark: `<circle cx="200" cy="136" r="92" fill="#ffc53d"/>
<path d="M214 62 148 152h42l-10 62 70-94h-44Z" fill="#1f1554" stroke="#1f1554" stroke-width="8" stroke-linejoin="round"/>`,
  },
  fougere: {
    name: 'fougère & fils',
    mark: `<path d="M200 226C120 190 112 110 200 44c88 66 80 146 0 182Z" fill="#8fd3a8"/>
<path d="M200 236V96M200 188l-38-34M200 188l38-34M200 146l-28-26M200 146l28-26" fill="none" stroke="#12372a" stroke-width="9" stroke-linecap="round"/>`,
  },
  altivo: {
    name: 'altivo',
    mark: `<path d="M84 220 172 76l44 70 26-38 74 112Z" fill="#37c6c0" stroke="#37c6c0" stroke-width="12" stroke-linejoin="round"/>
<path d="m172 76 27 43-27 20-27-20Z" fill="#fff"/><circle cx="274" cy="74" r="20" fill="#e2502b"/>`,
  },
};

/** White text, because companies show their logo on a dark background. */
export function drawCompanyLogo(code: string): string | undefined {
  const company = COMPANIES[code];
  if (!company) return undefined;
  // "voltane" has 7 characters and gets 78; "fougère & fils" has 14 and gets 50.
  const size = company.name.length > 8 ? 50 : 78;
  const middle = 'fill="#fff" text-anchor="middle" letter-spacing="-2"';
  return svg(
    400,
    400,
    `${lettering()}${company.mark}${words(company.name, 200, 322, size, middle)}`,
  );
}

export function drawBrandLogo(name: string, color: string): string {
  // Names of up to 10 characters keep size 60. Longer ones shrink to fit: 15 characters get 40.
  const size = Math.min(60, 600 / name.length);
  const look = `fill="#${color}" text-anchor="middle" letter-spacing="-1.5"`;
  const ground = `<rect width="384" height="216" fill="#fff"/>
<rect x="160" y="142" width="64" height="9" rx="4.5" fill="#${color}" opacity=".3"/>`;
  return svg(384, 216, `${lettering()}${ground}${words(name, 192, 118, size, look)}`);
}
