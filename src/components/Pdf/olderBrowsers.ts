/*
 * What PDF.js takes for granted: no Safari below 27 can loop over a stream, none below 18 reads an
 * address without failing, and none below 17.4 hands a buffer over. On iPhones the pages of documents
 * run in a web view, which is Safari too.
 */

async function* read(this: ReadableStream) {
  const reader = this.getReader();
  try {
    for (;;) {
      const { done, value } = await reader.read();
      if (done) return;
      yield value;
    }
  } finally {
    reader.releaseLock();
  }
}

Object.assign(ReadableStream.prototype, {
  [Symbol.asyncIterator]: ReadableStream.prototype[Symbol.asyncIterator] ?? read,
});

ArrayBuffer.prototype.transferToFixedLength ??= function (this: ArrayBuffer, length) {
  return this.slice(0, length);
};

// Otherwise a page with a link loses its forms and notes.
URL.parse ??= (address, base) => {
  try {
    return new URL(address, base);
  } catch {
    return null;
  }
};

export {};
