import '../likeHermes.ts';

/** Globals of the phones' engine, and those that React Native adds before the app starts. */
const OWN = `
  AggregateError Array ArrayBuffer BigInt BigInt64Array BigUint64Array Boolean DataView Date Error
  EvalError FinalizationRegistry Float16Array Float32Array Float64Array Function Infinity Int16Array
  Int32Array Int8Array Intl JSON Map Math NaN Number Object Promise Proxy RangeError ReferenceError
  Reflect RegExp Set String Symbol SyntaxError TextDecoder TextEncoder TypeError URIError Uint16Array
  Uint32Array Uint8Array Uint8ClampedArray WeakMap WeakRef WeakSet atob btoa cancelAnimationFrame clearInterval
  clearTimeout console decodeURI decodeURIComponent encodeURI encodeURIComponent escape eval
  globalThis isFinite isNaN parseFloat parseInt requestAnimationFrame setInterval setTimeout undefined
  unescape`.split(/\s+/);

/** Deletes all other globals, so that code which needs a browser fails as on a phone. */
for (let holder = globalThis; holder !== Object.prototype; holder = Object.getPrototypeOf(holder)) {
  for (const name of Object.getOwnPropertyNames(holder)) {
    if (!OWN.includes(name)) Reflect.deleteProperty(holder, name);
  }
}
