import { type Page, test } from '@playwright/test';
import { testedPhone } from './phone.ts';

/** Runs in the page: removes what Safari gained after 16.4, or still lacks on an iPhone. */
function removeNewFeatures() {
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf([][Symbol.iterator]()));
  const newFeatures: [holder: object, names: string][] = [
    [
      window,
      'Iterator URLPattern cookieStore navigation scheduler requestIdleCallback cancelIdleCallback',
    ],
    [Document.prototype, 'caretPositionFromPoint startViewTransition'],
    [Element.prototype, 'checkVisibility getHTML moveBefore requestFullscreen setHTMLUnsafe'],
    [Element.prototype, 'webkitRequestFullScreen webkitRequestFullscreen'],
    [HTMLElement.prototype, 'hidePopover popover showPopover togglePopover'],
    [URL, 'canParse parse'],
    [AbortSignal, 'any'],
    [ReadableStream, 'from'],
    [ReadableStream.prototype, 'values'],
    [ArrayBuffer.prototype, 'detached transfer transferToFixedLength'],
    [Promise, 'try withResolvers'],
    [Object, 'groupBy'],
    [Map, 'groupBy'],
    [Map.prototype, 'getOrInsert getOrInsertComputed'],
    [Set.prototype, 'difference intersection symmetricDifference union'],
    [Set.prototype, 'isDisjointFrom isSubsetOf isSupersetOf'],
    [iterator, 'drop every filter find flatMap forEach map reduce some take toArray'],
    [RegExp, 'escape'],
    [Uint8Array, 'fromBase64 fromHex'],
    [Uint8Array.prototype, 'setFromBase64 setFromHex toBase64 toHex'],
  ];
  for (const [holder, names] of newFeatures) {
    for (const name of names.split(' ')) Reflect.deleteProperty(holder, name);
  }
  // In Safari `for await` can't read a stream.
  Reflect.deleteProperty(ReadableStream.prototype, Symbol.asyncIterator);
  for (const holder of [window, Document.prototype, HTMLElement.prototype])
    Reflect.deleteProperty(holder, 'onscrollend');
  window.addEventListener('scrollend', (event) => event.stopImmediatePropagation(), true);
}

/** Limits the browser to what Safari can do on iPhones that get no more updates. */
export function becomeOlderSafari(page: Page) {
  test.skip(Boolean(testedPhone), 'the app on a phone needs no browser');
  return page.addInitScript(removeNewFeatures);
}
