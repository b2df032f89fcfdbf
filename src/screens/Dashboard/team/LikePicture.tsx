import { Icon } from '@/components/common/Icon';
import { Image } from '@/components/common/Image';
import { useLikePicture } from '@/components/Members/useManagerLike';
import type { ManagerLike } from '@/records/keyPoints';

/** The company's picture for a like, or a heart if it has none. */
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
