/**
 * PDF.js needs these in older Safari, which also draws documents on iPhones: iterating streams
 * (missing below 27), `URL.parse` (below 18) and `transferToFixedLength` (below 17.4).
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
