/**
 * What only CSS can do: focus ring, hyphenation, forced colours, reduced motion, the taps that a
 * `TapShield` ignores … A refused field scrolls into view with room for the error below it.
 */
const rules = `
@media (forced-colors: active) {
  button, [role="tab"], [role="checkbox"], [role="radio"], [role="switch"] { outline: 1px solid ButtonText; }
  [aria-selected="true"], [aria-checked="true"] { background: Highlight !important; forced-color-adjust: none; }
  [aria-selected="true"] *, [aria-checked="true"] * { background: none !important; color: HighlightText !important; }
  :has(> [data-frame="thick"]) { outline: 4px solid ButtonText; }
  [role="progressbar"] { forced-color-adjust: none; }
  :focus-visible:not([tabindex="-1"]) { outline: 4px solid Highlight !important; }
  [data-ring="inside"]:focus-visible::after { border: 4px solid Highlight !important; }
  button svg[stroke] * { stroke: ButtonText; }
  [aria-selected="true"] svg[stroke] *, [aria-checked="true"] svg[stroke] * { stroke: HighlightText; }
}
:focus-visible { outline: 2px solid #fff; outline-offset: 1px; box-shadow: 0 0 0 5px #1a1a1a !important; }
[tabindex="-1"]:focus-visible, [data-ring="inside"]:focus-visible { outline: none; box-shadow: none !important; }
[data-ring="inside"]:focus-visible::after {
  border: 2px solid #fff; border-radius: inherit; box-shadow: inset 0 0 0 3px #1a1a1a; content: "";
  inset: 0; pointer-events: none; position: absolute; z-index: 1;
}
input { text-overflow: ellipsis; }
[aria-invalid="true"] { scroll-margin-bottom: 130px; }
:lang(ja) { word-break: auto-phrase; }
html {
  -webkit-hyphens: auto; hyphens: auto; hyphenate-limit-chars: 12 4 4;
  -webkit-hyphenate-limit-before: 6; -webkit-hyphenate-limit-after: 6;
}
h1, h2, h3 {
  hyphenate-limit-chars: 16 5 5; text-wrap: balance;
  -webkit-hyphenate-limit-before: 8; -webkit-hyphenate-limit-after: 8;
}
textarea { -webkit-hyphens: manual; hyphens: manual; }
[role="dialog"] [dir="auto"], [aria-live] [dir="auto"] { text-wrap-style: pretty; }
::placeholder { font-size: 14px; }
@media (max-width: 380px) { ::placeholder { font-size: 13px; } }
input:focus-visible, textarea:focus-visible { outline: none; box-shadow: none !important; }
button, a, [role="link"], [role="tab"], [role="checkbox"], [role="radio"], [role="switch"] {
  transition: opacity 120ms, transform 120ms; scroll-margin: 10px 20px 24px;
}
[data-shield] :is(button, a, input, textarea, [tabindex]:not(main, [role="group"])),
[data-shield] :is(button, a, [tabindex]:not(main, [role="group"])) * {
  pointer-events: none !important;
}
[aria-hidden="true"] [role="progressbar"] * { animation-play-state: paused; }
@media (prefers-reduced-motion: reduce) {
  *, ::before, ::after {
    transition-duration: 0s !important; animation-duration: 0.01ms !important; animation-iteration-count: 1 !important;
  }
}`;

const sheet = document.createElement('style');
sheet.textContent = rules;
document.head.append(sheet);

export {};
