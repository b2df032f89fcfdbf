import { withTimeLimit } from '@/utils/timeLimit';

/**
 * Waits until the file is complete, however slowly it loads; fails after 30 seconds without data.
 */
async function arrive({ body }: Response) {
  const reader = body?.getReader();
  while (reader && !(await withTimeLimit(30, reader.read())).done);
}

/** Downloads a file as Base64 text. */
export async function readFile(address: string): Promise<string> {
  const response = await withTimeLimit(60, fetch(address));
  if (!response.ok) throw new Error(`The file is missing: ${response.status}`);
  const [, blob] = await Promise.all([arrive(response.clone()), response.blob()]);
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => {
      const text = String(reader.result);
      resolve(text.slice(text.indexOf(',') + 1));
    };
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
}
