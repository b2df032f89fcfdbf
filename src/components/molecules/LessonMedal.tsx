import { Image } from '@/components/common/Image';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';

const MEDALS = {
  GOLD: pictures.medals.gold,
  SILVER: pictures.medals.silver,
  BRONZE: pictures.medals.bronze,
};

type LessonMedalProps = {
  /** As the server names it. Only the three medals are drawn. */
  medal: string | null | undefined;
  size?: number;
  top?: number;
  right?: number;
  bottom?: number;
  left?: number;
};

/** The medal of a lesson, over the corner of its card. Nought counts as not given. */
export function LessonMedal({ medal, size, top, right, bottom, left }: LessonMedalProps) {
  const { t } = useTexts();
  if (!medal || !Object.hasOwn(MEDALS, medal)) return null;
  const side = size || 25;
  return (
    <Image
      source={MEDALS[medal as keyof typeof MEDALS]}
      label={t(`common_medal_${medal.toLowerCase()}`)}
      contentFit="contain"
      style={{
        bottom: bottom || undefined,
        height: side,
        left: left || undefined,
        position: 'absolute',
        right: right || 10,
        top: top || 10,
        width: side,
        zIndex: 1000,
      }}
    />
  );
}
