import { Icon } from '@/components/common/Icon';
import { Image } from '@/components/common/Image';
import { useLikePicture } from '@/components/Members/useManagerLike';
import type { ManagerLike } from '@/records/keyPoints';

/** A manager's like as the company draws it; a heart where it has no picture. */
export function LikePicture({ like, size }: { like: ManagerLike; size: number }) {
  const pictureOf = useLikePicture();
  return (
    <Image
      source={pictureOf(like)}
      contentFit="contain"
      fallback={<Icon name="heart" size={size} />}
      style={{ height: size, width: size }}
    />
  );
}
