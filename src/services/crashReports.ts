import { measurement } from './measurement';

const ADDRESS = /[^\s@"'<>=&]+@[^\s@"'<>&]+/g;
const SECRET = /((?:token|hash|password)["']?\s*[=:]\s*["']?)[^\s"'&,}]+/gi;

/** Error messages may quote a member's data: remove tokens, passwords and e-mail addresses. */
function withoutSecrets(text: string) {
  return text.replace(SECRET, '$1…').replace(ADDRESS, '…@…');
}

const recorded = new WeakSet<object>();

/**
 * Reports an error that the app survived, whatever was thrown. The same error object is only
 * reported once.
 */
export function recordError(error: unknown): void {
  if (typeof error === 'object' && error !== null) {
    if (recorded.has(error)) return;
    recorded.add(error);
  }
  const { name, message, stack } = error instanceof Error ? error : new Error(textOf(error));
  measurement.send({
    type: 'error',
    name,
    message: withoutSecrets(message),
    stack: stack && withoutSecrets(stack),
  });
}

/** Plain objects may hold private data: only report these three fields. */
function textOf(error: unknown): string {
  if (typeof error !== 'object' || error === null) return String(error);
  const { code, status, message } = error as Record<string, unknown>;
  return [code, status, message].filter(Boolean).join(' ') || 'unknown failure';
}

/** Says whose device the following crash reports come from. */
export function identifyCrashes(id: string, attributes: Record<string, string>): Promise<void> {
  return measurement.send({ type: 'crash_user', id, attributes });
}
