import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { fileName } from '@/utils/fileName';

/**
 * Downloads a PDF and opens the share sheet. The file stays in the app's documents, and replaces an
 * older one only once it is complete. Fails if the download fails.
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
