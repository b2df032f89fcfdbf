import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { fileName } from '@/utils/fileName';

/**
 * Fetches a PDF and hands it to the other apps of the device. It stays among the app's documents,
 * where it replaces an earlier one only once it is whole. Fails when it can't be had.
 */
export async function sharePdf(address: string, name: string): Promise<void> {
  const plain = fileName(name, 'pdf');
  const fresh = await File.downloadFileAsync(address, new File(Paths.cache, plain), {
    idempotent: true,
  });
  await fresh.move(new File(Paths.document, plain), { overwrite: true });
  await shareAsync(fresh.uri, {
    dialogTitle: 'Share PDF',
    mimeType: 'application/pdf',
    UTI: 'com.adobe.pdf',
  });
}
