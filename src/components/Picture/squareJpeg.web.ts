import type { squareJpeg as native } from './squareJpeg';

/** Browsers return any file, uncropped: cut out the centre. Fails if the file is no picture. */
export const squareJpeg: typeof native = async (uri, side) => {
  const picture = new Image();
  picture.src = uri;
  await picture.decode();
  const { naturalWidth: width, naturalHeight: height } = picture;
  const cut = Math.min(width, height);
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = Math.min(cut, side);
  const context = canvas.getContext('2d');
  if (!context || cut === 0) throw new Error('The picture cannot be drawn');
  // What is transparent would turn black in a JPEG.
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  const [x, y] = [(width - cut) / 2, (height - cut) / 2];
  context.drawImage(picture, x, y, cut, cut, 0, 0, canvas.width, canvas.height);
  const address = canvas.toDataURL('image/jpeg', 0.8);
  return { uri: address, base64: address.slice(address.indexOf(',') + 1) };
};
