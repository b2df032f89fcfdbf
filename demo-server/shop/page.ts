import { marked } from 'marked';
import type { RawPromoProduct } from '../../src/records/promo.ts';
import { shop, sticker, thing } from '../pictures/addresses.ts';
import { escaped } from '../pictures/svg.ts';
import { euros } from '../world/euros.ts';
import type { Company, Product, WebForm } from '../world/types.ts';

const STYLE = `
  * { box-sizing: border-box; margin: 0 }
  body { font: 16px/1.5 system-ui, sans-serif; color: var(--ink); background: #fff }
  header { background: var(--deep); padding: 14px 20px; display: flex; align-items: center; gap: 12px }
  header a { color: #fff; font-weight: 700; font-size: 20px; text-decoration: none }
  main { max-width: 880px; margin: auto; padding: 20px }
  main > img { width: 100%; max-width: 440px; border-radius: 20px; display: block }
  h1 { font-size: 26px; line-height: 1.2; margin: 18px 0 6px }
  ul { list-style: none; padding: 0; display: grid; gap: 14px;
    grid-template-columns: repeat(auto-fill, minmax(150px, 1fr)) }
  li a { color: inherit; text-decoration: none; display: block }
  li img { width: 100%; border-radius: 16px; display: block; margin-bottom: 6px }
  strong { color: var(--main) }
  li strong, .price { display: block }
  main p, main ol { margin: 12px 0 }
  ol { padding-left: 22px }
  p a { color: var(--main) }
  textarea { width: 100%; font: inherit; padding: 10px; border-radius: 10px }
  button { background: var(--main); color: #fff; font: inherit; font-weight: 700; border: 0;
    border-radius: 10px; padding: 12px 24px }
  .price { font-size: 22px; margin: 10px 0 }`;

function frame({ store, settings }: Company, title: string, content: string) {
  const { bt_1: main, connexion_bg_color: deep, home_notif_bell_color: ink } = settings;
  return `<!doctype html><html lang="en"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${escaped(title)}</title>
<style>:root { --main: #${main}; --deep: #${deep}; --ink: #${ink} }${STYLE}</style></head>
<body><header><img src="${sticker('🛒')}" width="32" alt=""><a href="${shop(store.code_store)}">${escaped(store.store)}</a></header>
<main>${content}</main></body></html>`;
}

/** What customers see in the company's online shop. */
export function shopPage(company: Company): string {
  const { store, products } = company;
  const sold = products.filter((product) => product.price !== null).slice(0, 60);
  const items = sold.map((product) => {
    const { idproduct, name, emoji, tone } = product;
    return `<li><a href="${shop(store.code_store, idproduct)}"><img src="${thing(emoji, tone)}"
loading="lazy" alt="">${escaped(name)}<strong>${euros(product.price ?? 0)}</strong></a></li>`;
  });
  return frame(company, store.store, `<h1>All products</h1><br><ul>${items.join('')}</ul>`);
}

export function productPage(company: Company, product: Product): string {
  const { name, emoji, tone, description } = product;
  return frame(
    company,
    name,
    `<img src="${thing(emoji, tone)}" alt=""><h1>${escaped(name)}</h1><p>${escaped(description)}</p>
<strong class="price">${euros(product.price ?? 0)}</strong><p>Collect it in your shop today, or have it sent home.</p>`,
  );
}

/** A form for colleagues. `isSent`: thanks them for their answer instead. */
export function webFormPage(company: Company, { name }: WebForm, isSent: boolean): string {
  const field = `<p><label>Your answer<br><textarea name="answer" rows="5"></textarea></label></p>
<p><button>Send</button></p>`;
  const content = isSent ? '<p>Thank you! Your answer has arrived.</p>' : `<form>${field}</form>`;
  return frame(company, name, `<h1>${escaped(name)}</h1>${content}`);
}

/** Tells customers how to claim a refund from the manufacturer. */
export function refundPage(company: Company, offer: RawPromoProduct): string {
  const { title, picture, odr, file_odr, idproduct } = offer;
  const form = file_odr && `<p><a href="${file_odr}">The form to print</a></p>`;
  return frame(
    company,
    title,
    `<img src="${picture}" alt=""><h1>${escaped(title)}: money back</h1>${marked.parse(odr)}
<ol><li>Buy it in one of our shops.</li><li>Send the form and a copy of the receipt within 30 days.</li>
<li>Find the money on your account after four weeks.</li></ol>${form ?? ''}
<p><a href="${shop(company.store.code_store, idproduct)}">${escaped(title)} in our shop</a></p>`,
  );
}
