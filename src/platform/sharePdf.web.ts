import { fileName } from '@/utils/fileName';
import type { sharePdf as native } from './sharePdf';

function download(file: File) {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  // Not at once: the browser still has to read the file.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

export const sharePdf: typeof native = async (address, name) => {
  const answer = await fetch(address);
  if (answer.status !== 200) throw new Error(`The file is missing: ${answer.status}`);
  const type = 'application/pdf';
  const file = new File([await answer.blob()], fileName(name, 'pdf'), { type });
  const files = [file];
  if (!navigator.canShare?.({ files })) {
    download(file);
    return;
  }
  await navigator.share({ files, title: name }).catch((error) => {
    // The member closed the share sheet: don't download the file instead.
    if (error.name !== 'AbortError') download(file);
  });
};
