import type { ManagerLike } from '@/records/keyPoints';
import { profileSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { useBrand } from '@/theme/useBrand';

const PICTURES = {
  like_1: 'DBManager_likeIconeOne',
  like_2: 'DBManager_likeIconeTwo',
  like_3: 'DBManager_likeIconeThree',
} as const;

/** Finds the company's picture of a manager's like. */
export function useLikePicture() {
  const brand = useBrand();
  return (like: ManagerLike) => brand((s) => s.profile.images[PICTURES[like]], null);
}

/** The picture of the latest like that the member's manager gave, for the edge of the avatar. */
export function useManagerLike(): string | null {
  const pictureOf = useLikePicture();
  const like = useAppSelector((state) => profileSelector(state)?.key_points?.like_manager);
  return like ? pictureOf(like) : null;
}
